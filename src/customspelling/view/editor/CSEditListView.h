#pragma once

#include <deque>

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "customspelling/records/CSListObject.h"
#include "customspelling/view/editor/CSAddedWordsGridComponent.h"
#include "customspelling/view/editor/CSWordMonsterPanelComponent.h"
#include "customspelling/view/parts/CSInputScreen.h"
#include "customspelling/view/parts/CSView.h"
#include "customspelling/view/parts/CSWordMonsterComponent.h"

namespace customspelling {

// The screen for one list. The words of a new one are typed here, looked up at school, and fed to the Word
// Monster when they are to go. Those of a saved one only show; it can be renamed and deleted.
//
// Keys that are pressed while a word is being looked up wait, and go into the field once the word has left
// it. When it is refused it stays, and they are dropped.
class CSEditListView : public CSInputScreen<CSView> {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::CUSTOM_SPELLING_EDIT_LIST_VIEW;
  // Plain events
  static constexpr const char* SHOW_EDIT_LIST_NAME_POPUP = "CSEditListView.ShowEditListNamePopup";
  static constexpr const char* SHOW_DELETE_LIST_QUERY = "CSEditListView.ShowDeleteListQuery";
  static constexpr const char* SHOW_CANCEL_QUERY = "CSEditListView.ShowCancelQuery";
  static constexpr const char* LOAD_MAIN_MENU = "CSEditListView.LoadMainMenu";
  static constexpr const char* CREATE_LIST = "CSEditListView.CreateList";
  // A CustomEvent with the word.
  static constexpr const char* VALIDATE_WORD = "CSEditListView.ValidateWord";

  static constexpr const char* ENTER_YOUR_WORD = "Enter your word";
  static constexpr const char* WARNING_PLEASE_ENTER_A_WORD = "Please enter a word.";
  static constexpr const char* WARNING_SPACES_NOT_ALLOWED = "Spaces are not allowed.";
  static constexpr const char* WARNING_DIGITS_NOT_ALLOWED = "Numbers are not allowed.";
  static constexpr const char* WARNING_ALREADY_IN_LIST = "That word is already in your list.";
  static constexpr const char* WARNING_TOO_MANY_WORDS =
      "You have reached the maximum number of words for this word list.";
  static constexpr const char* WARNING_TOO_FEW_WORDS =
      "You must have a minimum of 3 words to save this word list.";
  static constexpr const char* WARNING_INVALID_WORD = "That word is not available or is spelt incorrectly.";

  std::string_view viewName() const override { return VIEW_NAME; }
  void precacheSoundEffects() override;

  void setupMe();
  // The list has a new name.
  void updateLabel();
  // What came of the word that was sent with VALIDATE_WORD.
  void addValidatedWordToGrid(const std::string& word);
  void handleInvalidWord();
  void handleFailedCheck();
  // The student waits no longer for it.
  void cancelCheck();
  void enable() override;

  void appendCharacterToCurInputTextComponent(const std::string& character) override;
  void deleteLastCharacterFromCurInputTextComponent() override;
  void keyboardReturnPressed() override;
  void centreOnText(double relativeYPosOfInputText) override;

 protected:
  void submitInput() override;
  void defaultKeyboardReturnFunc() override;

 private:
  void createNewListPieces();
  void createWordMonster();
  void createGrid();
  void onClick(const stage::Event& event);

  void attemptToAddWord();
  // None for a word that may be looked up.
  const char* findFault(const std::string& word) const;
  // The word stays in the field; what was to follow it is forgotten.
  void refuse(const char* warning);
  void forgetPlans();
  void showWarning(const char* warning);
  void clearWarning();
  void save();
  // What would be changed now would be lost.
  bool isUnderWay() const { return list_->saving == CSListObject::Saving::UNDER_WAY; }
  // Whether the school has this list by now.
  bool isSaved() const { return list_->saving == CSListObject::Saving::DONE; }

  void beginCheck(const std::string& word);
  void endCheck();
  void onKeyDuringCheck(stage::Event& event);
  void takeKey(const std::string& key);
  void press(const std::string& key);
  void pressWaitingKeys();

  void showWordMonsterHint();
  void slideUpPanel();
  void onWordEaten(const common::CustomEvent& event);

  stage::Ref<CSListObject> list_;
  stage::Ref<CSAddedWordsGridComponent> grid_;
  stage::Ref<CSWordMonsterComponent> wordMonster_;
  stage::Ref<CSWordMonsterPanelComponent> panel_;
  stage::Ref<common::ButtonComponent> renameBtn_;
  stage::Ref<common::ButtonComponent> deleteBtn_;
  std::vector<stage::Ref<common::QMComponent>> warning_;
  // What the field held when the last try was refused.
  std::string refused_;
  bool hasNotShownHintYet_ = true;

  bool isChecking_ = false;
  // The student pressed Save with a word in the field, which comes first.
  bool savesAfterCheck_ = false;
  // Characters, and one of these two
  static constexpr const char* DELETE_KEY = "\b";
  static constexpr const char* RETURN_KEY = "\n";
  std::deque<std::string> waitingKeys_;
};

}  // namespace customspelling
