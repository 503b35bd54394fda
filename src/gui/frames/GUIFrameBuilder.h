#pragma once
#include <QString>
#include <map>

// Which layout belongs to which frame.
class GUIFrameBuilder
{
public:
    void RegisterGuiAsset(int id, const QString &asset);
    QString GetGuiAssetInfo(int id) const; // the layout's resource path; empty when there is none

private:
    std::map<int, QString> assetDic;
};
