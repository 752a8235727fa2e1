#pragma once

#include <functional>
#include <string>
#include <string_view>

namespace stage {

// The last net: what becomes of an exception that leaves a listener, timer, command or callback. It ends only
// that call; its text is written to the debug stream and given to the hook.
using ErrorHook = std::function<void(const std::string& text)>;

void setErrorHook(ErrorHook hook);

// To be called inside a catch block.
void reportCaught(std::string_view where) noexcept;

// Runs a piece of app code; an exception that leaves it is reported and goes no further.
template <class Function>
void guarded(std::string_view where, Function&& function) noexcept {
  try {
    function();
  } catch (...) {
    reportCaught(where);
  }
}

}  // namespace stage
