#pragma once
#include <QString>
#include <stdexcept>

// A design table that the game can't start with: says which file, which row and why.
class DesignError : public std::runtime_error
{
public:
    explicit DesignError(const QString &what)
        : std::runtime_error(what.toStdString())
    {
    }
};
