#include "DataSysPlayBackData.h"
#include "SlotFiles.h"

void DataSysPlayBackData::InitRecordPath()
{
    localRecordPath = Files::root() + "record/";
    Files::makeFolder(localRecordPath);
}

void DataSysPlayBackData::SavePlayBackData(const PlaybackData &data, const QString &name) const
{
    const QString file = QString(name).replace(' ', '_').replace(':', '-') + "playback.dat";
    Files::replace(localRecordPath + file, RecordArchive::write(data));
}

std::unique_ptr<PlaybackData> DataSysPlayBackData::LoadPlayBackData() const
{
    return SlotFiles::read<PlaybackData>(localRecordPath + "replaydataplayback.dat");
}
