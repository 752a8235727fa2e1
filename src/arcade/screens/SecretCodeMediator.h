#pragma once

#include "arcade/screens/ArcadeMenuMediator.h"

namespace arcade {

// Tells the student what became of a code, and counts its use.
class SecretCodeMediator : public ArcadeMenuMediator {
 public:
  static constexpr const char* NAME = "SecretCodeMediator";

  explicit SecretCodeMediator(common::QMView* view);

  void onRegister() override;

 private:
  void countCode(const common::CustomEvent& event);
};

}  // namespace arcade
