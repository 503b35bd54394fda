#include "InfiniteListPopulator.h"
#include <algorithm>

void InfiniteListPopulator::InitTableView(const QVariantList &inDataList, const QList<int> &inSectionsIndices,
                                          int inStartIndex, InitAcimationType type)
{
    beginResetModel();
    originalData = dataList = inDataList;
    originalSections = inSectionsIndices;
    sectionsIndices.clear();
    for (const int section : originalSections) {
        const int at = section + int(sectionsIndices.size()); // those before push it down
        if (at < dataList.size()) {
            dataList.insert(at, QVariant());
            sectionsIndices.append(at);
        } else {
            qWarning("the list has no entry %d to put a headline before", section);
        }
    }
    startIndex = std::clamp(inStartIndex, 0, std::max(0, int(dataList.size()) - 1));
    actionType = type;
    endResetModel();
    emit filled();
}

void InfiniteListPopulator::RefreshTableView()
{
    InitTableView(QVariantList(originalData), QList<int>(originalSections), startIndex, NONE);
}

void InfiniteListPopulator::RemoveItemData(int dataNumber)
{
    if (dataNumber < 0 || dataNumber >= dataList.size())
        return;
    beginRemoveRows({}, dataNumber, dataNumber);
    dataList.removeAt(dataNumber);
    originalData.removeAt(dataNumber);
    endRemoveRows();
}

void InfiniteListPopulator::UpdateDataList(const QVariant &data, int dataNumber)
{
    if (dataNumber < 0 || dataNumber >= dataList.size())
        return qCritical("InfiniteList dataNumber error: dataNumber:%d   dataCount:%d", dataNumber,
                         int(dataList.size()));
    dataList[dataNumber] = originalData[dataNumber] = data;
    emit dataChanged(index(dataNumber), index(dataNumber));
}

int InfiniteListPopulator::GetJumpIndexForItem(int dataIndex) const
{
    int at = dataIndex;
    for (const int section : sectionsIndices)
        at += section <= at;
    return at;
}

int InfiniteListPopulator::GetRealIndexForItem(int displayIndex) const
{
    return displayIndex
        - int(std::count_if(sectionsIndices.begin(), sectionsIndices.end(),
                            [displayIndex](int section) { return section < displayIndex; }));
}

QVariant InfiniteListPopulator::data(const QModelIndex &index, int role) const
{
    if (role == Entry)
        return dataList.value(index.row());
    const qsizetype section = sectionsIndices.indexOf(index.row());
    return section < 0 ? QString() : QStringLiteral("Section %1").arg(section);
}

QHash<int, QByteArray> InfiniteListPopulator::roleNames() const
{
    return {{Entry, "entry"}, {Title, "title"}};
}
