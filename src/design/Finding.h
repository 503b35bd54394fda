#pragma once
#include "Dic.h"
#include <algorithm>
#include <vector>

// Searches of the design's tables: the first record that passes a test, or all that do.
namespace Finding
{
template <class T, class Test> const T *first(const std::vector<T> &records, Test &&test)
{
    const auto found = std::find_if(records.begin(), records.end(), test);
    return found == records.end() ? nullptr : &*found;
}

template <class T, class Test> const T *first(const std::vector<const T *> &records, Test &&test)
{
    const auto found = std::find_if(records.begin(), records.end(), [&](const T *record) { return test(*record); });
    return found == records.end() ? nullptr : *found;
}

template <class T, class Test> const T *first(const Dic<const T *> &dic, Test &&test)
{
    for (const auto &[id, record] : dic)
        if (test(*record))
            return record;
    return nullptr;
}

template <class T, class Test> const T *first(const Dic<std::vector<const T *>> &groups, Test &&test)
{
    for (const auto &[key, group] : groups)
        if (const T *record = first(group, test))
            return record;
    return nullptr;
}

template <class T, class Test> std::vector<const T *> all(const Dic<const T *> &dic, Test &&test)
{
    std::vector<const T *> found;
    for (const auto &[id, record] : dic)
        if (test(*record))
            found.push_back(record);
    return found;
}

template <class T> const std::vector<const T *> &groupOf(const Dic<std::vector<const T *>> &groups, int key)
{
    static const std::vector<const T *> none;
    const auto *group = groups.find(key);
    return group ? *group : none;
}

inline auto hasId(int id)
{
    return [id](const auto &record) { return record.id == id; };
}

inline auto hasLevel(int level)
{
    return [level](const auto &record) { return record.level == level; };
}
} // namespace Finding
