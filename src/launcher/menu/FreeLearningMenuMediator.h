#pragma once

#include "common/frame/QMMediator.h"
#include "launcher/menu/FreeLearningMenuView.h"

namespace launcher {

// Follows the learning menu: fetches what its nodes ask for, starts what the student chooses, and takes the
// toolbar's back button while the menu is shown.
class FreeLearningMenuMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "FreeLearningMenuMediator";

  explicit FreeLearningMenuMediator(const stage::Ref<common::QMView>& menu);

  void onRegister() override;
  void clearMediatorData() override;

 private:
  FreeLearningMenuVO::Handlers requestHandlers();
  template <class Proxy>
  void requestData(const common::CustomEvent& event);
  void onSpellingListSelected(const common::CustomEvent& event);

  void onLaunchExercise(const common::CustomEvent& event);
  void onLoadArcadeGame(const common::CustomEvent& event);
  void onMenuBackBtn();
};

}  // namespace launcher
