#pragma once
#include <functional>

// Callbacks that dialogs run when a button is pressed; either may be missing.
struct CommonDlg {
    using ProcessConfirm = std::function<void()>;
    using ProcessCancel = std::function<void()>;
};
