#pragma once
#include "engine/Event.h"
#include <QObject>
#include <QString>

class QSoundEffect;

// One voice that plays a WAV file. Whether it still sounds follows the game's time and the file's length, so the rules
// hold where there is no sound device.
class SoundSource : public QObject
{
    Q_OBJECT

public:
    explicit SoundSource(QObject *parent);
    ~SoundSource() override;

    static double length(const QString &file); // seconds; 0 when it is no readable WAV file
    static constexpr double silence = 0.5; // of them, at the end of each effect: Qt 6.4 leaves out up to as much

    void setFile(const QString &file);
    void play(bool loop = false); // from its beginning
    void stop();
    bool isPlaying() const;
    float volume() const { return m_volume; }
    void setVolume(float volume);
    static void muteAll(bool muted); // what plays goes on unheard, and so does what starts meanwhile
    QString file() const { return m_file; }

private:
    void applyVolume();

    inline static bool areMuted = false;
    inline static Event<> mutedChanged;
    QSoundEffect *m_effect = nullptr; // in a thread of its own
    QString m_file;
    double m_length = 0;
    double m_started = 0;
    float m_volume = 1;
    bool m_playing = false;
    bool m_loop = false;
};
