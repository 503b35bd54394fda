#include "EventMgr.h"
#include "engine/device/TimeSource.h"

EventMgr::EventMgr()
{
    RegisterHandler("AutoRun", [](GameEvent &event) {
        if (const auto *run = dynamic_cast<AutoRunEvent *>(&event); run && run->Handler)
            run->Handler();
    });
}

int EventMgr::RegisterHandler(const QString &name, EventHandler handler)
{
    if (!handler || name.isEmpty())
        return 0;
    handlerDic[name].push_back({++lastNumber, std::move(handler)});
    return lastNumber;
}

void EventMgr::UnRegisterHandler(const QString &name, int handler)
{
    const auto found = handlerDic.find(name);
    if (found == handlerDic.end())
        return;
    std::erase_if(found->second, [handler](const Entry &entry) { return entry.number == handler; });
    if (found->second.empty())
        handlerDic.erase(found);
}

void EventMgr::SendEvent(EventPtr event)
{
    if (!event || !IsEventExist(*event))
        return;
    if (event->delay > 0)
        delayedEvents.Add(std::move(event));
    else
        events.push_back(std::move(event));
}

void EventMgr::HandleEvent(GameEvent &event)
{
    const auto found = handlerDic.find(event.Name());
    if (found == handlerDic.end())
        return;
    const std::vector<Entry> handlers = found->second; // they may change the list
    for (const Entry &entry : handlers)
        entry.handler(event);
}

void EventMgr::Update()
{
    while (!events.empty()) {
        const EventPtr event = events.front();
        events.pop_front();
        HandleEvent(*event);
    }
    for (int i = 0; i < delayedEvents.Count(); ++i) {
        const EventPtr &event = delayedEvents.Get(i);
        event->delay -= float(TimeSource::delta());
        if (event->delay > 0)
            continue;
        events.push_back(event);
        delayedEvents.SetNull(i);
    }
    delayedEvents.Compact();
}

void EventMgr::Shutdown()
{
    events.clear();
    handlerDic.clear();
}
