#pragma once

#include "common/frame/QMModuleFacade.h"

namespace customspelling {

// The core of the student's own spelling lists. What has no comment has no body.
class CustomSpellingModuleFacade : public common::QMModuleFacade {
 public:
  static constexpr const char* FACADE_KEY = "CustomSpellingModuleFacade.CustomSpellingModule";

  static constexpr const char* STARTUP = "CustomSpellingModuleFacade.startup";  // the CustomSpellingModule
  static constexpr const char* STARTUP_DATA_RECEIVED = "CustomSpellingModuleFacade.startupDataReceived";

  // Requests; see CSRequest. They speak of the list on show.
  static constexpr const char* LOAD_LIST_NAMES_INFO = "CustomSpellingModuleFacade.loadListNamesInfo";
  static constexpr const char* LOAD_LIST_INFO = "CustomSpellingModuleFacade.loadListInfo";  // the list's id
  static constexpr const char* VALIDATE_WORD = "CustomSpellingModuleFacade.validateWord";   // the word
  static constexpr const char* CREATE_LIST = "CustomSpellingModuleFacade.createList";
  static constexpr const char* UPDATE_LIST = "CustomSpellingModuleFacade.updateList";  // its new name
  static constexpr const char* DELETE_LIST = "CustomSpellingModuleFacade.deleteList";
  static constexpr const char* LOAD_PREVIOUS_EMAILS = "CustomSpellingModuleFacade.loadPreviousEmails";
  static constexpr const char* ADD_EMAIL_ADDRESS = "CustomSpellingModuleFacade.addEmailAddress";  // a text
  static constexpr const char* REMOVE_EMAIL_ADDRESS =
      "CustomSpellingModuleFacade.removeEmailAddress";  // a text
  static constexpr const char* SEND_RESULTS_EMAILS =
      "CustomSpellingModuleFacade.sendResultsEmails";  // a list of texts

  // Their answers
  static constexpr const char* LOAD_LIST_NAMES_SUCCESS = "CustomSpellingModuleFacade.loadListNamesSuccess";
  static constexpr const char* LOAD_LIST_INFO_SUCCESS = "CustomSpellingModuleFacade.loadListInfoSuccess";
  // One was created or deleted when the student had gone on to something else.
  static constexpr const char* LISTS_CHANGED_BEHIND = "CustomSpellingModuleFacade.listsChangedBehind";
  // The word as the school spells it
  static constexpr const char* VALID_WORD_SUCCESS = "CustomSpellingModuleFacade.validateWordSuccess";
  static constexpr const char* WORD_IS_INVALID = "CustomSpellingModuleFacade.wordIsInvalid";
  static constexpr const char* HIDE_EDIT_LIST_NAME_POPUP = "CustomSpellingModuleFacade.hideEditListNamePopup";
  static constexpr const char* SAVE_LIST_NAME_SUCCESS = "CustomSpellingModuleFacade.saveListNameSuccess";
  static constexpr const char* LOAD_PREVIOUS_EMAILS_SUCCESS =
      "CustomSpellingModuleFacade.loadPreviousEmailsSuccess";
  static constexpr const char* ADD_EMAIL_ADDRESS_SUCCESS =
      "CustomSpellingModuleFacade.addEmailAddressSuccess";  // the CSEmailListObject
  // The request's own notification
  static constexpr const char* REQUEST_FAILED = "CustomSpellingModuleFacade.requestFailed";

  static constexpr const char* LOAD_MAIN_MENU = "CustomSpellingModuleFacade.loadMainMenu";
  static constexpr const char* LOAD_RESULTS_VIEW = "CustomSpellingModuleFacade.loadResultsView";
  static constexpr const char* LOAD_EDIT_LIST_VIEW = "CustomSpellingModuleFacade.loadEditListView";
  static constexpr const char* SHOW_EDIT_LIST_NAME_POPUP = "CustomSpellingModuleFacade.showEditListNamePopup";
  static constexpr const char* SHOW_SHARE_RESULTS_POPUP = "CustomSpellingModuleFacade.showShareResultsPopup";
  // Whether a popup of the module lies over the screen from now on.
  static constexpr const char* SCREEN_COVERED = "CustomSpellingModuleFacade.screenCovered";
  // {words, gameId, listId}
  static constexpr const char* LAUNCH_CUSTOM_SPELLING_GAME =
      "CustomSpellingModuleFacade.launchCustomSpellingGame";

  using QMModuleFacade::QMModuleFacade;

 protected:
  void initializeController() override;
};

}  // namespace customspelling
