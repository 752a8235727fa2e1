#pragma once

#include "common/frame/QMMediator.h"

namespace common {

class KeyboardView;

// Opens and closes the on-screen keyboard when the app asks for it, and tells the app which keys are pressed.
// It stays until sign-out.
class KeyboardMediator : public QMMediator {
 public:
  static constexpr const char* NAME = "KeyboardMediator";

  explicit KeyboardMediator(const stage::Ref<KeyboardView>& keyboard);

  void onRegister() override;
};

}  // namespace common
