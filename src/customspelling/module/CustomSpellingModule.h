#pragma once

#include "common/frame/QMModule.h"
#include "customspelling/module/CSPopupManager.h"

namespace customspelling {

// The student's own spelling lists: made, played in all games, and their results sent home.
class CustomSpellingModule : public common::QMModule {
 public:
  static constexpr const char* NAME = "CustomSpellingModule";

  CustomSpellingModule() : QMModule(NAME) {}

  void startupDataProcessComplete() override;

  void createMainMenuView();
  void createResultsView();
  void createEditListView();

  // None before the start.
  CSPopupManager* popupManager() const { return popupManager_; }

 protected:
  void setupFacade() override;
  void readStartData(const stage::Value& pageParameters) override;

 private:
  stage::Ref<CSPopupManager> popupManager_;
};

}  // namespace customspelling
