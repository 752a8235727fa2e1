#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "customspelling/records/CSListObject.h"
#include "customspelling/view/editor/CSAddedWordsGridComponent.h"
#include "customspelling/view/editor/CSNoteComponent.h"
#include "customspelling/view/editor/CSWordMonsterPanelComponent.h"
#include "customspelling/view/parts/CSInputScreen.h"
#include "customspelling/view/parts/CSView.h"
#include "customspelling/view/parts/CSWordMonsterComponent.h"

namespace customspelling {

// The screen for one list. The words of a new one are typed here, looked up at school, and fed to the Word
// Monster when they are to go. Those of a saved one only show; it can be renamed and deleted.
//
// A word leaves the field when it is entered, and waits among the others until the school has been heard. So
// the field is free for the next one, and no letter is lost. A refused word comes back into the field, unless
// somebody types there already; then a tap fetches it.
class CSEditListView : public CSInputScreen<CSView> {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::CUSTOM_SPELLING_EDIT_LIST_VIEW;
  // Plain events
  static constexpr const char* SHOW_EDIT_LIST_NAME_POPUP = "CSEditListView.ShowEditListNamePopup";
  static constexpr const char* SHOW_DELETE_LIST_QUERY = "CSEditListView.ShowDeleteListQuery";
  static constexpr const char* SHOW_CANCEL_QUERY = "CSEditListView.ShowCancelQuery";
  static constexpr const char* LOAD_MAIN_MENU = "CSEditListView.LoadMainMenu";
  static constexpr const char* CREATE_LIST = "CSEditListView.CreateList";
  // Some words are still looked up, or the school has the list just now. They are known, or one was refused.
  static constexpr const char* SAVE_MUST_WAIT = "CSEditListView.SaveMustWait";
  static constexpr const char* SAVE_WAITS_NO_MORE = "CSEditListView.SaveWaitsNoMore";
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
  // The student doesn't want to save it yet.
  void giveUpSaving();
  void enable() override;

  void appendCharacterToCurInputTextComponent(const std::string& character) override;
  void deleteLastCharacterFromCurInputTextComponent() override;
  void keyboardReturnPressed() override;
  void centreOnText(double relativeYPosOfInputText) override;
  void closingKeyboard() override;

 protected:
  void submitInput() override;
  void defaultKeyboardReturnFunc() override;

 private:
  void createNewListPieces();
  void createWordMonster();
  void createGrid();
  void onClick(const stage::Event& event);

  // From the field to the other words. False when it is told at once why not.
  bool takeWord();
  // None for a word that may be looked up.
  const char* findFault(const std::string& word) const;
  void lookUpNext();
  void tellThatItWaits();
  bool isFieldFree() const;
  void giveBack(const std::string& word, const char* warning);
  // Puts a word of the others into the field.
  void correct(const std::string& word);
  // What the field holds.
  void refuse(const char* warning);
  // What has just been refused makes room for letters that were meant for the next word.
  void clearTheWay();
  void save();
  // What would be changed now would be lost.
  bool isUnderWay() const { return list_->saving == CSListObject::Saving::UNDER_WAY; }
  // Whether the school has this list by now.
  bool isSaved() const { return list_->saving == CSListObject::Saving::DONE; }

  void showWordMonsterHint();
  void slideUpPanel();
  void onWordEaten(const common::CustomEvent& event);

  stage::Ref<CSListObject> list_;
  stage::Ref<CSAddedWordsGridComponent> grid_;
  stage::Ref<CSNoteComponent> note_;
  stage::Ref<CSWordMonsterComponent> wordMonster_;
  stage::Ref<CSWordMonsterPanelComponent> panel_;
  stage::Ref<common::ButtonComponent> renameBtn_;
  stage::Ref<common::ButtonComponent> deleteBtn_;
  bool hasNotShownHintYet_ = true;

  // The word about which the school is being asked, or none.
  std::string lookedUp_;
  // What the field held when it was last refused, and when that was.
  std::string refused_;
  double refusedAt_ = 0;
  double enteredAt_ = 0;
  bool savesWhenAllIsKnown_ = false;
  // Typed while the return key was still down; a backspace among them deletes.
  std::string keysForNextWord_;
};

}  // namespace customspelling
