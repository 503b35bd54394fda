#pragma once
#include <QString>
#include <vector>

// Something to see to at home, as steps of a walk; empty: nothing to do.
using Errand = QString (*)();

const std::vector<Errand> &errands(); // what matters most comes first
