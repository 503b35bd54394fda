#include "WWWFileMgr.h"
#include "engine/device/TimeSource.h"
#include "engine/files/Files.h"
#include <QCryptographicHash>
#include <QNetworkReply>
#include <QUrl>
#include <algorithm>

namespace
{
constexpr double deadLinkTime = 60;
constexpr double longestPause = 60;
} // namespace

DownloadTask::DownloadTask(const QString &address, const QString &md5, WWWListener whenDone)
    : url(address)
    , digest(md5)
    , listener(std::move(whenDone))
{
}

DownloadTask::~DownloadTask()
{
    if (www) {
        www->abort();
        www->deleteLater();
    }
}

void DownloadTask::Begin(QNetworkAccessManager &manager)
{
    network = &manager;
    www = network->get(QNetworkRequest(QUrl(url)));
    received = 0;
    timer = 0;
}

void DownloadTask::retry(const QString &why)
{
    qWarning("www error when download: %s:%s", qPrintable(url), qPrintable(why));
    www->abort();
    www->deleteLater();
    www = nullptr;
    pause = nextPause;
    nextPause = std::min(2 * nextPause, longestPause);
}

void DownloadTask::Update()
{
    if (!www) {
        if ((pause -= TimeSource::delta()) <= 0)
            Begin(*network);
        return;
    }
    if (const qint64 available = www->bytesAvailable(); available > received) {
        received = available;
        timer = 0;
    }
    if (!www->isFinished()) {
        if ((timer += TimeSource::delta()) >= deadLinkTime)
            retry("dead link");
        return;
    }
    if (www->error() != QNetworkReply::NoError)
        return retry(www->errorString());
    const QByteArray bytes = www->readAll();
    if (!digest.isEmpty() && digest != QCryptographicHash::hash(bytes, QCryptographicHash::Md5).toHex())
        return retry("wrong digest");
    const QString fileName = GetFileNameFromUrl(url);
    Files::replace(Files::root() + fileName, bytes);
    std::exchange(listener, nullptr)(fileName, bytes);
}

QString DownloadTask::GetFileNameFromUrl(const QString &url)
{
    const QString name = QUrl(url).path(QUrl::FullyDecoded).section('/', -1);
    return name.isEmpty() || name == "." || name == ".." || name.contains('\\') ? QString() : name;
}

void WWWFileMgr::LoadWWWFile(const QString &url, DownloadTask::WWWListener listener, const QString &md5)
{
    qInfo("load www file: %s", qPrintable(url));
    if (url.isEmpty())
        return qWarning("Url is null");
    if (!listener)
        return qWarning("listener is null: ");
    if (DownloadTask::GetFileNameFromUrl(url).isNull())
        return qWarning("%s names no file", qPrintable(url));
    if (std::none_of(tasks.begin(), tasks.end(), [&](const DownloadTask &task) { return task.GetUrl() == url; }))
        tasks.emplace_back(url, md5, std::move(listener));
}

bool WWWFileMgr::IsDownloading(const QString &url) const
{
    return std::any_of(tasks.begin(), tasks.end(),
                       [&](const DownloadTask &task) { return task.IsRunning() && task.GetUrl() == url; });
}

void WWWFileMgr::Update()
{
    int running = 0;
    for (auto task = tasks.begin(); task != tasks.end();) {
        if (task->IsRunning())
            task->Update();
        else if (running < MAX_WWW_COUNT)
            task->Begin(network);
        running += task->IsRunning();
        task = task->IsDone() ? tasks.erase(task) : std::next(task);
    }
}
