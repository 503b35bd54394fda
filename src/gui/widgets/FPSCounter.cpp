#include "FPSCounter.h"
#include "engine/Later.h"
#include "engine/files/Settings.h"
#include "gui/UIToasts.h"
#include <QNetworkAccessManager>
#include <QNetworkReply>

void FPSCounter::step(int number)
{
    idx = number;
    UIUtil::ShowToast("step " + QString::number(number));
    if (number < 3)
        Later::call(this, 1, [this] { step(idx + 1); });
}

bool FPSCounter::DoUpload()
{
    QNetworkRequest request(QUrl(Settings::text("scoreServer") + "/server/pellorysubmit"));
    request.setHeader(QNetworkRequest::ContentTypeHeader, "application/x-www-form-urlencoded");
    auto *network = new QNetworkAccessManager(this);
    QNetworkReply *reply = network->post(request, "list=" + QUrl::toPercentEncoding("[1,2,3,4]"));
    connect(reply, &QNetworkReply::finished, network, [network, reply] {
        if (reply->error() == QNetworkReply::NoError)
            qInfo("***Form upload complete!");
        else
            qInfo("%s", qPrintable(reply->errorString()));
        network->deleteLater();
    });
    return true;
}

#include "moc_FPSCounter.cpp"
