#include "GUIFrameBuilder.h"

void GUIFrameBuilder::RegisterGuiAsset(int id, const QString &asset)
{
    if (!assetDic.emplace(id, asset).second)
        qCritical("duplicate id when RegisterGuiAsset, frame name: %d  asset name: %s", id, qPrintable(asset));
}

QString GUIFrameBuilder::GetGuiAssetInfo(int id) const
{
    const auto found = assetDic.find(id);
    if (found != assetDic.end())
        return found->second;
    qWarning("can not find GetGuiAssetInfo: %d", id);
    return {};
}
