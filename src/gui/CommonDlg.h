#pragma once
#include <functional>

// What dialogs run when a button was pressed; either may be missing.
struct CommonDlg {
    using ProcessConfirm = std::function<void()>;
    using ProcessCancel = std::function<void()>;
};
