#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/QMView.h"
#include "common/widgets/popups/MenuSpellingWordListPopupView.h"
#include "launcher/menu/NodeMenuView.h"
#include "launcher/menu/mainmenu/GesturePrompt.h"
#include "launcher/records/FreeLearningMenuVO.h"

namespace launcher {

// The learning menu. It shows one node of the menu at a time and moves on when the student chooses one; what
// leads out of the menu it tells its mediator. Its ripper has the pictures of all that it shows. Where the
// student stands is kept in FreeLearningMenuVO, so a new menu opens where the last one was left.
class FreeLearningMenuView : public common::QMView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::FREE_LEARNING_VIEW;

  // CustomEvents: with the ExerciseNode; and with the title of the student's year.
  static constexpr const char* LAUNCH_EXERCISE = "FreeLearningMenuView.LaunchExerciseFromFreeLearning";
  static constexpr const char* GLIMMERLEX_BTN_CLICKED = "FreeLearningMenuView.GlimmerlexBtnClicked";
  // Plain
  static constexpr const char* LOAD_CUSTOM_SPELLING = "FreeLearningMenuView.LoadCustomSpelling";
  static constexpr const char* BRAINTIDE_GAME_CLICKED = "FreeLearningMenuView.LaunchBTGame";
  static constexpr const char* SHOP_BTN_CLICKED = "FreeLearningMenuView.ShopBtnClicked";
  static constexpr const char* TASK_MENU_BTN_CLICKED = "FreeLearningMenuView.TaskMenuBtnClicked";

  std::string_view viewName() const override { return VIEW_NAME; }

  // The root of FreeLearningMenuVO must be there.
  void setupMe();

  // Not while it closes for what was chosen there.
  bool isInRootMenu() const { return record().curNode->isRoot() && !nextNode_; }
  // Closes the popup that is open, or goes one step back. Does nothing in the root menu.
  void onMenuBackBtn();
  void showSpellingListPopupView(common::MenuSpellingListObject* list);

  void clearViewData() override;

 protected:
  void viewEnterFrameLoop(stage::Event& event) override;

 private:
  static FreeLearningMenuVO& record() { return FreeLearningMenuVO::getInstance(); }

  void restrictRoot();
  void createHandPrompt();

  void requestOwnScoresOfNode();
  void displayNode();
  void switchNodeView(const stage::Ref<NoDataMenuNode>& node, bool viewAll = false);
  void onNodeViewDestroyed();

  void onItemSelected(const common::CustomEvent& event);
  void selectNode(const stage::Ref<NoDataMenuNode>& node, int index);

  void openSpellingPopup(const stage::Ref<SpellingListFolderNode>& list, int index);
  void onQuitSpellingLaunchPopup();
  void clearSpellingListPopupView();

  stage::Ref<stage::Container> nodeViewLayer_;
  stage::Ref<NodeMenuView> curNodeView_;
  stage::Ref<NoDataMenuNode> nextNode_;
  stage::Ref<GesturePrompt> handAnimation_;
  stage::Ref<NodeMenuView> spellingLaunchPopup_;
  stage::Ref<common::MenuSpellingWordListPopupView> spellingListPopupView_;
  int frames_ = 0;
};

}  // namespace launcher
