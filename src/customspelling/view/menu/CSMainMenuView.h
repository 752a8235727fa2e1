#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "customspelling/view/menu/CSGameGridComponent.h"
#include "customspelling/view/menu/CSListSelectComponent.h"
#include "customspelling/view/parts/CSView.h"
#include "customspelling/view/tutorial/CSTutorialManager.h"

namespace customspelling {

// The module's first screen: the student's lists, and the games to play on the chosen one. Who has no list
// sees the tutorial instead.
class CSMainMenuView : public CSView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::CUSTOM_SPELLING_MAIN_MENU_VIEW;
  // Plain events; they come only while a list is on show.
  static constexpr const char* LOAD_RESULTS = "CSMainMenuView.LoadResults";
  static constexpr const char* VIEW_LIST = "CSMainMenuView.ViewList";

  std::string_view viewName() const override { return VIEW_NAME; }

  void setupMe();
  // The names of the lists are there.
  void populateListNames();
  // The chosen list is there.
  void showList();
  // False while another list is on its way, too: nothing of the one before counts then.
  bool isListShown() const { return isListShown_; }

 private:
  void createTopRow(double x, double width);
  void createTutorial();
  void removeTutorial();
  void onClick(const stage::Event& event);
  void onListWanted() { isListShown_ = false; }

  stage::Ref<CSListSelectComponent> listSelect_;
  stage::Ref<CSGameGridComponent> gameGrid_;
  stage::Ref<common::ButtonComponent> editBtn_;
  stage::Ref<CSTutorialManager> tutorial_;
  bool isListShown_ = false;
};

}  // namespace customspelling
