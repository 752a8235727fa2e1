/*
 * Holds the wording of popups as compile-time texts, grouped into alerts, errors, questions,
 * waiting messages and successes. Some constants are whole messages; others are pieces, to be
 * joined with a file name, a number or the name of an award before they are shown. Because an
 * answer is matched by its text, the asker of a joined question has to keep or rebuild exactly the
 * text that was shown. The constants are pointers, so such a match must compare characters, not
 * addresses. Changing a word here changes both what is read and what is matched.
 */
#pragma once

#include "common/tools/consts/WebDomain.h"

namespace common {

// The texts that popups show. Each is also the identity of its popup: an answer carries it, and whoever asked
// compares it. So two questions that need different answers have different texts, and no blank may change.
struct PopupConsts {
  // Shared beginnings and endings
  static constexpr const char* DEFAULT_QUERY = "Are you sure you want to ";
  // Starts with a line break because it is an ending: joined to "Saving." it puts the request to
  // wait on the second line.
  static constexpr const char* DEFAULT_PLEASE_WAIT_MSG = "\n Please wait.";

  // Alerts
  static constexpr const char* MIN_APP_VERSION_NOT_MET_ALERT =
      "An important update to Quillmoor has been released. \n \n Please download and install the latest "
      "version of this app to continue.";
  // This and the next text keep the two empty fields apart, so the student learns which one to
  // fill in.
  static constexpr const char* LOGIN_USERNAME_EMPTY_ALERT = "Please enter your username.";
  static constexpr const char* LOGIN_PASSWORD_EMPTY_ALERT = "Please enter your password.";
  static constexpr const char* NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT =
      "No Internet connection detected. \n \n Please check your Internet connection then try again.";
  // Separate from the text above because the remedy differs: here WIFI has to be checked as well
  // as the Internet connection.
  static constexpr const char* NETWORK_STATUS_NO_WIFI_CONNECTION_ALERT =
      "No WIFI connection detected. \n \n Please check both your WIFI and your Internet connection then try "
      "again.";
  static constexpr const char* LOBBY_REACTIVATE_ALERT = "Paused. \nClick OK to resume.";
  static constexpr const char* RESULT_NOT_SAVED_YET_ALERT =
      "Your result has not been saved yet. \n \n Please try again.";
  static constexpr const char* SPELLING_TOOLBAR_MAX_HINT_REACHED =
      "You have reached the maximum number of hints for this exercise.";
  static constexpr const char* FREE_LEARNING_SCORES_UNAVAILABLE = "Your scores are currently unavailable.";
  // Covers a code that was left empty; the next text is for one that was entered but not accepted.
  static constexpr const char* ARCADE_EMPTY_SECRET_CODE_ALERT = "Please enter a Secret Code.";
  static constexpr const char* ARCADE_INVALID_SECRET_CODE_ALERT =
      "Invalid Secret Code. \nPlease make sure it is typed correctly then try again.";
  static constexpr const char* ARCADE_INSUFFICIENT_CREDITS_ALERT =
      "Sorry, you don't have enough credits to play this game.";
  // Differs from the text for levels only in the word "worlds", so a comparison has to cover the
  // whole text.
  static constexpr const char* TURTLE_KNOCK_WORLD_IS_LOCKED_ALERT =
      "Complete all of the previous worlds to unlock this one.";
  static constexpr const char* TURTLE_KNOCK_LEVEL_IS_LOCKED_ALERT =
      "Complete all of the previous levels to unlock this one.";
  static constexpr const char* CS_EMAIL_ALREADY_ADDED_ALERT = "That email address has already been added.";
  static constexpr const char* CS_INVALID_EMAIL_ALERT = "That email address appears to be invalid.";
  static constexpr const char* CS_NO_MORE_ROOM_FOR_EMAIL_ALERT =
      "Not enough room. Please delete another email address before adding this one.";
  // None added and none selected are different states: the first needs a new address, the second
  // only a choice among those listed.
  static constexpr const char* CS_NO_EMAILS_ADDED_ALERT = "You have not added any email addresses.";
  static constexpr const char* CS_NO_EMAILS_SELECTED_ALERT =
      "You have not selected any email addresses to send your results to.";
  static constexpr const char* CS_NO_SCORES_ALERT =
      "You need to complete at least one game for this list before you can share your results.";
  static constexpr const char* SHOP_TIMEOUT_ALERT =
      "Could not connect to Quillmoor. \n \n Please check your Internet connection then try again.";
  // The same text as SHOP_TIMEOUT_ALERT, so an answer cannot tell the two apart by text; a
  // listener for one also matches the other.
  static constexpr const char* TASK_TIMEOUT_ALERT = SHOP_TIMEOUT_ALERT;
  static constexpr const char* TASK_ORDER_LOCKING_ALERT = "You must complete the tasks in order.";
  static constexpr const char* TASK_PROGRAM_LOCKING_ALERT =
      "Your teacher has locked you out of all areas until you complete your tasks.";

  // Errors, and the pieces that are joined with the name of a file
  static constexpr const char* LOAD_MIN_APP_VERSION_NUM_ERROR =
      "Could not connect to Quillmoor.\nCheck your Internet connection or ask your school network "
      "administrator for help.";
  // Differs from JSON_WEB_TOKEN_LOAD_ERROR only in the name of the token, which is what tells the
  // two failures apart in a popup.
  static constexpr const char* AUTH_TOKEN_LOAD_ERROR =
      "Could not load the Auth Token.\nCheck your Internet connection or ask your school network "
      "administrator for help.";
  static constexpr const char* LOGIN_ERROR = "Login failed! \n Please try again...";
  static constexpr const char* LOGOUT_ERROR = "Could not log you out.\n \n Please try again later.";
  static constexpr const char* JSON_WEB_TOKEN_LOAD_ERROR =
      "Could not load the JWT.\nCheck your Internet connection or ask your school network administrator for "
      "help.";
  static constexpr const char* UNAUTHORIZED_REQUEST_ERROR =
      "You are no longer logged in. \n Please log in again.";
  static constexpr const char* LOBBY_URL_MONITOR_TIMEOUT_ERROR =
      "Timed out while trying to detect an Internet connection. \nPlease check your Internet connection "
      "then restart this app.";
  static constexpr const char* SPEND_CREDITS_ERROR =
      "Could not deduct your credits.\n \n Please try again later.";
  static constexpr const char* ACCOMPLISHMENT_DATA_SEND_ERROR =
      "Could not save accomplishment data.\n \n Please try again later.";
  static constexpr const char* EARLIER_PROGRESS_ERROR = "Something you did before could not be saved.";
  static constexpr const char* REQUEST_USER_DATA_ERROR =
      "Could not load user data.\n \n Please try again later.";
  static constexpr const char* SAVE_USER_DATA_ERROR = "Could not save user data\n \n Please try again later.";
  static constexpr const char* EXERCISE_MENU_LOAD_DATA_ERROR =
      "Could not load important menu data. Please log back in and try again later.";
  static constexpr const char* EXERCISE_MENU_LOAD_SCORES_DATA_ERROR =
      "Could not load score data.\n \n Please try again later.";
  // QM_WHITELIST is joined by the compiler as a neighbouring literal, so it has to stay a macro
  // that expands to a quoted text; a constexpr pointer would not compile here.
  static constexpr const char* EXERCISE_MENU_LOAD_QUARTZ_METADATA_ERROR =
      "Could not load exercise data." QM_WHITELIST;
  static constexpr const char* EXERCISE_MENU_LOAD_QUESTIONS_DATA_ERROR =
      "Could not load the questions for this exercise.\n \n Please try again later.";
  static constexpr const char* EXERCISE_MENU_LOAD_SPELLING_LIST_DATA_ERROR =
      "Could not load the words for this Spelling List.\n \n Please try again later.";
  static constexpr const char* TASK_MENU_LOAD_TASK_DATA_ERROR =
      "Could not load your Tasks.\n \n Please try again later.";
  static constexpr const char* TASK_MENU_LOAD_EXERCISE_DATA_ERROR =
      "Could not load the exercise data for this task.\n \n Please try again later.";
  static constexpr const char* EXERCISE_RECORD_SEND_ERROR =
      "Could not load important exercise data." QM_WHITELIST;
  static constexpr const char* COMPRE_QUESTION_DATA_LOAD_ERROR =
      "Could not load important Comprehension data." QM_WHITELIST;
  static constexpr const char* COMPRE_MARK_QUESTION_ERROR = "Could not mark that question." QM_WHITELIST;
  static constexpr const char* CUSTOM_SPELLING_SAVE_SCORE_ERROR =
      "Could not save your score.\n \n Please try again later.";
  // A beginning: the file name follows after the blank line. The shown text is therefore longer
  // than this constant, and an answer that carries it does not equal MISSING_FILE_ERROR.
  static constexpr const char* MISSING_FILE_ERROR = "Could not load: \n \n";
  // Goes before the file name, and PART2 after it. With a.mp3 the text reads "It appears the
  // following file is being blocked.", then a.mp3 on its own line, then the advice with the
  // domains.
  static constexpr const char* BLOCKED_FILE_ERROR_PART1 =
      "It appears the following file is being blocked. \n";
  static constexpr const char* BLOCKED_FILE_ERROR_PART2 =
      "\n \n Please make sure that you are able to access files, including mp3s, from " ALL_WEB_DOMAINS;
  // Joined in the same way around a file name, but for a file on the device, so the ending asks
  // for no change of network access.
  static constexpr const char* CORRUPT_LOCAL_FILE_ERROR_PART_1 =
      "It appears the following local file is corrupt. \n";
  static constexpr const char* CORRUPT_LOCAL_FILE_ERROR_PART_2 =
      "\n \n You may experience unexpected behaviour. \n We have been informed of this error.";
  static constexpr const char* ASSET_LOAD_FROM_LOCAL_STORAGE_ERROR =
      "Could not load the required assets from local storage.\n \n Please try again later.";
  static constexpr const char* ARCADE_GAME_LEADERBOARD_LOAD_ERROR =
      "Could not load this Arcade game's leaderboard.\n \n Please try again later.";
  static constexpr const char* ARCADE_GAME_SAVE_SCORE_ERROR =
      "Could not save your high score.\n \n Please try again later.";
  // Ends in a blank line for the file name to follow, unlike ASSET_BUILDER_DEFAULT_ERROR, which is
  // complete as it stands.
  static constexpr const char* ASSET_BUILDER_MISSING_SWF_ERROR =
      "Could not load the Asset Builder file: \n \n";
  static constexpr const char* ASSET_BUILDER_DEFAULT_ERROR = "Could not create assets for this screen.";
  static constexpr const char* CS_LIST_INFO_LOAD_ERROR =
      "Could not load important My Spelling data.\n \n Please try again later.";
  static constexpr const char* CS_LIST_NAMES_LOAD_ERROR =
      "Could not load the names of your spelling lists.\n \n Please try again later.";
  static constexpr const char* CS_VALIDATE_WORD_ERROR =
      "Could not add that word to the list.\n \n Please try again later.";
  static constexpr const char* CS_CREATE_LIST_ERROR =
      "Could not create this spelling list.\n \n Please try again later.";
  static constexpr const char* CS_UPDATE_LIST_ERROR =
      "Could not update this spelling list.\n \n Please try again later.";
  static constexpr const char* CS_DELETE_LIST_ERROR =
      "Could not delete this spelling list.\n \n Please try again later.";
  static constexpr const char* CS_PREVIOUS_EMAILS_LOAD_ERROR =
      "Could not load previously used emails.\n \n Please try again later.";
  static constexpr const char* CS_ADD_EMAIL_ADDRESS_ERROR =
      "Could not add that email address.\n \n Please try again later.";
  static constexpr const char* CS_REMOVE_EMAIL_ADDRESS_ERROR =
      "Could not delete that email address.\n \n Please try again later.";
  static constexpr const char* CS_SEND_RESULTS_EMAIL_ERROR =
      "Could not share your results.\n \n Please try again later.";
  static constexpr const char* SHOP_MERCHANDISE_LOAD_ERROR =
      "Could not load Shop data.\n \n Please try again later.";
  static constexpr const char* SHOP_PURCHASE_SAVE_ERROR =
      "Could not buy that item.\n \n Please try again later.";
  static constexpr const char* SHOP_APPEARANCE_SAVE_ERROR =
      "Could not save your appearance.\n \n Please try again later.";

  // Questions, and the pieces of the purchase questions
  static constexpr const char* QUIT_APP_QUERY = "Are you sure you want to quit?";
  // DEFAULT_QUERY joined with "logout?" gives exactly this text, and with "quit?" exactly
  // QUIT_APP_QUERY; a question built that way would share its identity and its answers.
  static constexpr const char* LOGOUT_USER_QUERY = "Are you sure you want to logout?";
  // Has its own text, so that a Yes here can be told from a Yes to LOGOUT_USER_QUERY and is known
  // to be given in spite of unsaved data.
  static constexpr const char* LOGOUT_UNSAVED_QUERY =
      "Something is not saved yet! \n Do you still want to log out?";
  static constexpr const char* QUIT_EXERCISE_QUERY =
      "Current progress will not be saved! \n Are you sure you want to leave the exercise?";
  static constexpr const char* EXERCISE_TIMEOUT_QUERY =
      "This exercise has been paused. Would you like to continue playing?";
  static constexpr const char* PRIZE_WHEEL_PRIZE_MINI_GAME_PLAY_QUERY =
      "Congratulations! \nYou get to play a Mini Game! \n Would you like to play?";
  // Begins with the same words as QUIT_APP_QUERY, so a match on the beginning alone would confuse
  // leaving a game with quitting the app.
  static constexpr const char* QUIT_ARCADE_QUERY =
      "Are you sure you want to quit?\n Any credits spent will be lost.";
  static constexpr const char* ARCADE_CONTINUE_PLAYING_FOR_FREE_QUERY = "Continue playing for free?";
  // Stands before the price, and the next piece after it: 50 gives "This will cost you 50
  // credits,", then "do you want to continue?" on a new line. Each price makes a different
  // question, so an answer has to be compared with the text for the same price.
  static constexpr const char* ARCADE_PURCHASE_GAME_01 = "This will cost you ";
  static constexpr const char* ARCADE_PURCHASE_GAME_02 = " credits,\ndo you want to continue?";
  // Three pieces around two numbers, attempts first and price second: 3 and 20 give "Would you
  // like 3 attempts for 20 credits?". Swapped numbers would still read well but state the wrong
  // offer.
  static constexpr const char* ARCADE_TK_PURCHASE_TOKENS_01 = "Would you like ";
  static constexpr const char* ARCADE_TK_PURCHASE_TOKENS_02 = " attempts for ";
  static constexpr const char* ARCADE_TK_PURCHASE_TOKENS_03 = " credits?";
  static constexpr const char* CS_DELETE_LIST_QUERY = "Are you sure you want to delete this list?";
  static constexpr const char* CS_CANCEL_LIST_QUERY =
      "Are you sure you want to leave?\nAll unsaved changes will be lost.";

  // Please-wait messages
  static constexpr const char* SAVING_SCORES_MSG = "Saving score.\n Please wait.";
  static constexpr const char* SAVING_DATA_MSG = "Saving data.\n Please wait.";
  // Same text as SAVING_DATA_MSG, so the wait for a purchase cannot be told by its text from other
  // saving of data.
  static constexpr const char* SAVING_PURCHASE = SAVING_DATA_MSG;
  static constexpr const char* LOADING_DATA_MSG = "Loading data.\n Please wait.";
  static constexpr const char* LOBBY_URL_MONITOR_CHECKING_INTERNET_CONNECTION =
      "Checking Internet connection...";
  static constexpr const char* LOADING_AUTH_TOKEN_MSG = "Loading Auth Token...";
  static constexpr const char* SIGNING_IN_MSG = "Signing in...";

  // Successes, the pieces of the award texts, and one tip
  static constexpr const char* LOBBY_CREDITS_SUCCESS_PART_1 = "You have earned ";
  // The leading blank separates it from the number: 25 gives "You have earned 25 credits!".
  static constexpr const char* LOBBY_CREDITS_SUCCESS_PART_2 = " credits!";
  static constexpr const char* LOBBY_BADGE_SUCCESS_PART_1 = "You have unlocked the \n";
  static constexpr const char* LOBBY_BADGE_SUCCESS_PART_2 = "\n badge!";
  static constexpr const char* LOBBY_UNLOCK_SUCCESS_PART_1 = "You have unlocked \n";
  // Equal to LOBBY_GIFT_SUCCESS_PART_2, so an ending alone identifies nothing; only the joined
  // text does.
  static constexpr const char* LOBBY_UNLOCK_SUCCESS_PART_2 = "!";
  static constexpr const char* LOBBY_GIFT_SUCCESS_PART_1 = "You have received the\n";
  static constexpr const char* LOBBY_GIFT_SUCCESS_PART_2 = "!";
  // Ends in a blank because the number follows directly: 100 gives "have earned 100 bonus
  // credits!".
  static constexpr const char* TASKS_MENU_BONUS_CREDITS_SUCCCESS_PART_1 =
      "Congratulations! \nYou have completed all of the exercises for this task and have earned ";
  static constexpr const char* TASKS_MENU_BONUS_CREDITS_SUCCCESS_PART_2 = " bonus credits!";
  static constexpr const char* CS_CREATE_LIST_SUCCESS = "Word list created!";
  static constexpr const char* CS_SEND_RESULTS_EMAIL_SUCCESS = "Email(s) sent successfully!";
  // Explains a request that is deliberately left out, so its wording is meant for developers and
  // not for students.
  static constexpr const char* DEVELOPMENT_HTML_ACCOMPLISHMENT_TIP =
      "Normally we'd make a call to /api/accomplishments.json here, but we won't because "
      "flashVarsVO.isDevelopmentHTML is TRUE.";
};

}  // namespace common
