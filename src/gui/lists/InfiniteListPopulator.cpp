#include "InfiniteListPopulator.h"
#include "gui/pieces/Rows.h"
#include <algorithm>

void InfiniteListPopulator::InitTableView(const QVariantList &inDataList, const QList<int> &inSectionsIndices,
                                          int inStartIndex, InitAcimationType type, const QStringList &titles)
{
    dataList = inDataList;
    sections.clear();
    for (const int section : inSectionsIndices)
        if (section < dataList.size())
            sections.append(section);
        else
            qWarning("the list has no entry %d to put a headline before", section);
    sectionTitles = titles;
    startIndex = std::clamp(inStartIndex, 0, std::max(0, int(dataList.size()) - 1));
    actionType = type;
    emit filled();
}

void InfiniteListPopulator::RefreshTableView()
{
    actionType = NONE;
    emit filled();
}

void InfiniteListPopulator::RemoveItemData(int dataNumber)
{
    if (dataNumber < 0 || dataNumber >= dataList.size())
        return;
    dataList.removeAt(dataNumber);
    RefreshTableView();
}

void InfiniteListPopulator::UpdateDataList(const QVariant &data, int dataNumber)
{
    if (dataNumber < 0 || dataNumber >= dataList.size())
        return qCritical("InfiniteList dataNumber error: dataNumber:%d   dataCount:%d", dataNumber,
                         int(dataList.size()));
    dataList[dataNumber] = data;
    RefreshTableView();
}

int InfiniteListPopulator::GetJumpIndexForItem(int dataIndex) const
{
    return dataIndex
        + int(std::count_if(sections.begin(), sections.end(), [dataIndex](int s) { return s <= dataIndex; }));
}

int InfiniteListPopulator::GetRealIndexForItem(int displayIndex) const
{
    int at = displayIndex;
    for (int i = 0; i < sections.size(); ++i)
        at -= sections[i] + i < displayIndex;
    return at;
}

QVariantList InfiniteListPopulator::Groups() const
{
    QVariantList groups;
    const auto add = [this, &groups](const QString &title, int from, int to) {
        if (from < to || !title.isEmpty())
            groups << RowGroup{title, dataList.mid(from, to - from)};
    };
    add({}, 0, sections.value(0, int(dataList.size())));
    for (int i = 0; i < sections.size(); ++i)
        add(sectionTitles.value(i), sections[i], sections.value(i + 1, int(dataList.size())));
    return groups;
}

#include "moc_InfiniteListPopulator.cpp"
