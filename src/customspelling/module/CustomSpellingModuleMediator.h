#pragma once

#include "common/frame/QMModuleMediator.h"
#include "customspelling/module/CustomSpellingModule.h"

namespace customspelling {

// Changes the module's screens, opens its popups, and does what follows when a failure has been read.
class CustomSpellingModuleMediator : public common::QMModuleMediator {
 public:
  static constexpr const char* NAME = "CustomSpellingModuleMediator";

  explicit CustomSpellingModuleMediator(const stage::Ref<CustomSpellingModule>& module);

 protected:
  std::vector<Screen> screens() const override;
  void onClearCurMediatorData() override;

 private:
  void changeScreens();
  void openPopups();
  void followFailures();
  template <class Mediator>
  void registerPopup(common::QMView* popup);
};

}  // namespace customspelling
