#pragma once
#include <QElapsedTimer>
#include <algorithm>
#include <functional>
#include <vector>

// Add a measure by a file in this folder:
//     static const Bench::Row row("read_tables", "ms", 50, [] { return Bench::median(20, readTables); });
// Each row runs in a process of its own. Where a machine's speed would show, measure a ratio.
namespace Bench
{
struct Row {
    Row(const char *rowName, const char *rowUnit, double most, std::function<double()> measureIt);

    const char *name;
    const char *unit;
    double goal; // the value is to be no greater
    std::function<double()> measure;
};

inline double median(std::vector<double> values)
{
    const auto middle = values.begin() + qsizetype(values.size() / 2);
    std::nth_element(values.begin(), middle, values.end());
    return *middle;
}

// The median time of a run, in milliseconds.
template <class Run> double median(int times, Run run)
{
    std::vector<double> values;
    for (int i = 0; i < times; ++i) {
        QElapsedTimer clock;
        clock.start();
        run();
        values.push_back(double(clock.nsecsElapsed()) / 1e6);
    }
    return median(std::move(values));
}
} // namespace Bench
