#pragma once
#include "Fields.h"
#include <QCborArray>
#include <QCborMap>
#include <QCborValue>
#include <QString>
#include <map>
#include <memory>
#include <optional>
#include <unordered_map>
#include <vector>

namespace RecordArchive
{
template <class T> constexpr bool isVector = false;
template <class T> constexpr bool isVector<std::vector<T>> = true;
template <class T> constexpr bool isMap = false;
template <class K, class V> constexpr bool isMap<std::map<K, V>> = true;
template <class T> constexpr bool isShared = false;
template <class T> constexpr bool isShared<std::shared_ptr<T>> = true;
template <class T> constexpr bool isOptional = false;
template <class T> constexpr bool isOptional<std::optional<T>> = true;
} // namespace RecordArchive

// Writes a tree of records as CBOR: fields by name, a record reached along two paths stored once.
class RecordWriter
{
public:
    template <class T> QCborValue write(const T &value)
    {
        using namespace RecordArchive;
        if constexpr (HasFields<T>) {
            QCborMap map;
            forEachField(value,
                         [&](const char *name, const auto &field) { map.insert(QLatin1String(name), write(field)); });
            return map;
        } else if constexpr (isVector<T>) {
            QCborArray array;
            for (const auto &item : value)
                array.append(write<typename T::value_type>(item));
            return array;
        } else if constexpr (isMap<T>) {
            QCborArray pairs;
            for (const auto &[key, item] : value) {
                pairs.append(write(key));
                pairs.append(write(item));
            }
            return pairs;
        } else if constexpr (isOptional<T>) {
            return value ? write(*value) : QCborValue(nullptr);
        } else if constexpr (isShared<T>) {
            return writeShared(value);
        } else if constexpr (std::is_enum_v<T> || (std::is_integral_v<T> && !std::is_same_v<T, bool>)) {
            return QCborValue(qint64(value));
        } else {
            return QCborValue(value);
        }
    }

private:
    template <class T> QCborValue writeShared(const std::shared_ptr<T> &record)
    {
        if (!record)
            return nullptr;
        const auto [known, isNew] = m_ids.try_emplace(record.get(), qint64(m_ids.size()));
        if (!isNew)
            return known->second;
        const qint64 id = known->second;
        return QCborArray{id, write(*record)};
    }

    std::unordered_map<const void *, qint64> m_ids;
};

// Reads such a tree back. Ask QCborParserError first: half a file still gives a half-filled map.
// A field that the file lacks keeps the value that an empty record has.
class RecordReader
{
public:
    template <class T> void read(const QCborValue &from, T &value)
    {
        using namespace RecordArchive;
        if constexpr (HasFields<T>) {
            const QCborMap map = from.toMap();
            forEachField(value, [&](const char *name, auto &field) {
                if (const QCborValue stored = map.value(QLatin1String(name)); !stored.isUndefined())
                    read(stored, field);
            });
        } else if constexpr (isVector<T>) {
            readVector(from, value);
        } else if constexpr (isMap<T>) {
            readMap(from, value);
        } else if constexpr (isOptional<T>) {
            value.reset();
            if (!from.isNull())
                read(from, value.emplace());
        } else if constexpr (isShared<T>) {
            readShared(from, value);
        } else if constexpr (std::is_same_v<T, bool>) {
            value = from.toBool();
        } else if constexpr (std::is_integral_v<T> || std::is_enum_v<T>) {
            value = T(from.toInteger());
        } else if constexpr (std::is_floating_point_v<T>) {
            value = T(from.toDouble());
        } else {
            value = from.toString();
        }
    }

private:
    template <class T> void readVector(const QCborValue &from, std::vector<T> &list)
    {
        list.clear();
        for (const QCborValue item : from.toArray()) {
            T element{};
            read(item, element);
            list.push_back(std::move(element));
        }
    }
    template <class K, class V> void readMap(const QCborValue &from, std::map<K, V> &map)
    {
        map.clear();
        const QCborArray pairs = from.toArray();
        for (qsizetype i = 0; i + 1 < pairs.size(); i += 2) {
            K key{};
            read(pairs[i], key);
            read(pairs[i + 1], map[key]);
        }
    }
    template <class T> void readShared(const QCborValue &from, std::shared_ptr<T> &record)
    {
        record.reset();
        if (from.isInteger()) {
            if (const auto known = m_records.find(from.toInteger()); known != m_records.end())
                record = std::static_pointer_cast<T>(known->second);
        } else if (const QCborArray pair = from.toArray(); pair.size() == 2) {
            record = std::make_shared<T>();
            m_records[pair[0].toInteger()] = record;
            read(pair[1], *record);
        }
    }

    std::unordered_map<qint64, std::shared_ptr<void>> m_records;
};
