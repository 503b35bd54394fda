#include "CloudMgr.h"
#include "engine/Random.h"
#include "engine/device/TimeSource.h"
#include "engine/scene/Template.h"
#include <algorithm>

void CloudMgr::componentComplete()
{
    SceneItem::componentComplete();
    auto *group = new QQuickItem(this);
    group->setObjectName("cloud_group");
    const QPointF middle = cloud_spawn_area.topLeft();
    const QSizeF half = cloud_spawn_area.size();
    const auto around = [](double centre, double reach) {
        return float(centre) + Random::drawFloat(float(-reach), float(reach));
    };
    for (int i = 1; i <= max_clouds; ++i) {
        auto *cloud = qobject_cast<Cloud *>(Template::instantiate(cloudPrefab, group));
        if (!cloud)
            return;
        cloud->setObjectName(QStringLiteral("cloud_%1").arg(i));
        const float x = around(middle.x(), half.width()), y = around(middle.y(), half.height());
        const float nearest = float(near_cloud_z + (far_cloud_z - near_cloud_z) / 20);
        cloud->place = {x, y, Random::drawFloat(nearest, float(far_cloud_z))};
        cloud->UpdateTexture(Random::draw(0, Cloud::max_cloud_type - 1));
        cloud->mgr = this;
        clouds.push_back(cloud);
        emit cloud->moved();
    }
}

void Cloud::UpdateTexture(int texID)
{
    cell = {texID % 2 * 0.5, texID / 2 * 0.25};
    initRGBChannel = Qt::white;
    emit textureChanged();
}

void Cloud::StartFade(int sign)
{
    bFade = true;
    fadeSign = sign;
}

void Cloud::StartLightingFlash()
{
    bLightingFlash = true;
    lightingSign = 1;
    timeOfLastLighting = TimeSource::real();
}

void Cloud::UpdateColorAndGrey(float r, float g, float b, float a)
{
    color = QColor::fromRgbF(r, g, b, a);
    emit fadeChanged();
}

void Cloud::onUpdate(double seconds)
{
    if (bFade)
        Fade(seconds);
    if (bLightingFlash)
        Lighten(seconds);
    Drift(seconds);
}

void Cloud::Fade(double seconds)
{
    const double alpha = color.alphaF() + seconds * fade_speed * fadeSign;
    bFade = alpha >= 0 && alpha <= 1;
    color.setAlphaF(float(std::clamp(alpha, 0., 1.)));
    emit fadeChanged();
}

void Cloud::Lighten(double seconds)
{
    constexpr double brightest = 2;
    red = std::min(brightest, red + seconds * lightingSpeed * lightingSign);
    if (red >= brightest)
        lightingSign = -1;
    if (red < initRGBChannel.redF()) {
        bLightingFlash = false;
        red = initRGBChannel.redF();
    }
    emit flashChanged();
}

void Cloud::Drift(double seconds)
{
    constexpr float fadesBefore = 3;
    if (!mgr)
        return;
    const auto nearest = float(mgr->Near());
    place.setZ(place.z() - float(speed_z * seconds));
    if (place.z() <= nearest) {
        place.setZ(float(mgr->Far()));
        StartFadeIn();
    } else if (place.z() <= nearest + fadesBefore && !bFade && color.alphaF() > 0) {
        StartFadeOut();
    }
    emit moved();
}

void Cloud::onFixedStep()
{
    if (mgr && mgr->HasLightning() && !bFade && !bLightingFlash
        && TimeSource::real() - timeOfLastLighting > minTimeIntervalOfLighting && Random::draw(0, 1000) >= 901)
        StartLightingFlash();
}

#include "moc_CloudMgr.cpp"
