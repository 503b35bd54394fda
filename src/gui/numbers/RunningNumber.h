#pragma once
#include <cmath>

// A number on display that runs towards the true one, the faster the further it has to go.
struct RunningNumber {
    double value = 0;
    int goal = 0;
    int perSecond = 0; // 0: it stands

    static int SpeedFor(double difference, int slowest)
    {
        const double size = std::abs(difference);
        const int speed = size < 100 ? slowest : size < 1000 ? 500 : 5000;
        return difference < 0 ? -speed : speed;
    }
    bool IsRunning() const { return perSecond != 0; }
    void Update(double seconds)
    {
        value += seconds * perSecond;
        if (perSecond > 0 ? value >= goal : value <= goal) {
            value = goal;
            perSecond = 0;
        }
    }
};
