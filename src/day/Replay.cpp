#include "Replay.h"
#include "BattleMgr.h"
#include "data/saves/DataSysPlayBackData.h"
#include "shell/Logger.h"

IntRows Manipulation::GetData() const
{
    return {{int(type), frame}};
}

bool Manipulation::SetData(const IntRows &data, size_t &startIndex)
{
    if (startIndex >= data.size() || data[startIndex].size() < 2)
        return false;
    frame = data[startIndex++][1];
    return true;
}

ManipulationPtr Manipulation::Load(const IntRows &data, size_t &startIndex)
{
    const std::vector<int> &head = data[startIndex];
    if (head.empty() || head[0] != int(Type::Finish))
        return nullptr;
    auto m = std::make_shared<BattleFinishManipulation>();
    return m->SetData(data, startIndex) ? m : nullptr;
}

void BattleFinishManipulation::Execute(BattleMgr &mgr)
{
    mgr.Finish(false, localPlayerWin > 0 ? 1 : 0, false);
}

IntRows BattleFinishManipulation::GetData() const
{
    IntRows rows = Manipulation::GetData();
    rows.push_back({localPlayerWin});
    return rows;
}

bool BattleFinishManipulation::SetData(const IntRows &data, size_t &startIndex)
{
    if (!Manipulation::SetData(data, startIndex) || startIndex >= data.size() || data[startIndex].empty())
        return false;
    localPlayerWin = data[startIndex++][0];
    return true;
}

bool Replay::Decode(int version, int configVersion, int randomSeed, const IntRows &manipulationData)
{
    Version = version;
    ConfigVersion = configVersion;
    RandomSeed = randomSeed;
    Manipulations.clear();
    for (size_t i = 0; i < manipulationData.size();) {
        ManipulationPtr m = Manipulation::Load(manipulationData, i);
        if (!m)
            return false;
        Manipulations.push_back(std::move(m));
    }
    return true;
}

IntRows Replay::GetManipulationsData() const
{
    IntRows all;
    for (const ManipulationPtr &m : Manipulations)
        for (std::vector<int> &row : m->GetData())
            all.push_back(std::move(row));
    return all;
}

void ReplayRecorder::Start(int randomSeed)
{
    Logger::Log(QString("start record %1").arg(randomSeed));
    replay = std::make_shared<Replay>();
    replay->RandomSeed = randomSeed;
    manipulations.clear();
}

std::shared_ptr<Replay> ReplayRecorder::GetReplay()
{
    if (replay)
        replay->Manipulations = manipulations;
    return replay;
}

ReplayPlayer::ReplayPlayer(const Replay &replay, BattleMgr &mgr)
    : battleMgr(mgr)
{
    for (const ManipulationPtr &m : replay.Manipulations)
        manipulations.Add(m);
}

void ReplayPlayer::Update(int frame)
{
    int due = 0;
    for (; due < manipulations.Count() && manipulations.Get(due)->frame <= frame; ++due) {
        battleMgr.PostManipulationInternal(manipulations.Get(due));
        manipulations.SetNull(due);
    }
    if (due > 0)
        manipulations.Compact();
}

PlaybackData PlaybackUtils::Encode(const Replay &playback)
{
    PlaybackData data;
    data.versionId = playback.Version;
    data.configVersionId = playback.ConfigVersion;
    data.randomSeed = playback.RandomSeed;
    data.manipulationsData = ToInts(playback.GetManipulationsData());
    return data;
}

std::shared_ptr<Replay> PlaybackUtils::Decode(const PlaybackData &data)
{
    IntRows rows;
    auto replay = std::make_shared<Replay>();
    if (ToIntsInts(data.manipulationsData, rows)
        && replay->Decode(data.versionId, data.configVersionId, data.randomSeed, rows))
        return replay;
    Logger::LogError("the record of a day is damaged");
    return nullptr;
}

std::vector<int> PlaybackUtils::ToInts(const IntRows &rows)
{
    std::vector<int> flat;
    for (const std::vector<int> &row : rows) {
        flat.push_back(int(row.size()));
        flat.insert(flat.end(), row.begin(), row.end());
    }
    return flat;
}

bool PlaybackUtils::ToIntsInts(const std::vector<int> &data, IntRows &rows)
{
    for (auto at = data.begin(); at != data.end();) {
        const int length = *at++;
        if (length < 0 || length > data.end() - at)
            return false;
        rows.emplace_back(at, at + length);
        at += length;
    }
    return true;
}
