#pragma once
#include <QAbstractListModel>
#include <QQmlEngine>

// The rows of a long list, with a headline before any of them. ItemList shows it and makes only the rows in sight.
// A data index counts the caller's entries, a display index the headlines too.
class InfiniteListPopulator : public QAbstractListModel
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(InitAcimationType actionType MEMBER actionType NOTIFY filled)
    Q_PROPERTY(int startIndex MEMBER startIndex NOTIFY filled)
public:
    enum InitAcimationType { NONE, UP, DOWN }; // rows rise or drop into place
    Q_ENUM(InitAcimationType)

    using QAbstractListModel::QAbstractListModel;

    // A headline stands before the entry of each index; one past the end is dropped.
    Q_INVOKABLE void InitTableView(const QVariantList &inDataList, const QList<int> &inSectionsIndices = {},
                                   int inStartIndex = 0, InitAcimationType type = NONE);
    Q_INVOKABLE void RefreshTableView(); // the same data and headlines, without animation
    void SetStartIndex(int inStartIndex) { startIndex = GetJumpIndexForItem(inStartIndex); }

    void RemoveItemData(int dataNumber); // these two: of lists without headlines
    void UpdateDataList(const QVariant &data, int dataNumber);

    int GetJumpIndexForItem(int dataIndex) const;
    Q_INVOKABLE int GetRealIndexForItem(int displayIndex) const;

    int rowCount(const QModelIndex & = {}) const override { return int(dataList.size()); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override;

signals:
    void filled();

private:
    enum Role { Entry = Qt::UserRole, Title };

    QVariantList originalData;
    QList<int> originalSections;
    QVariantList dataList; // an empty entry for each headline
    QList<int> sectionsIndices; // where they stand in it
    int startIndex = 0;
    InitAcimationType actionType = NONE;
};
