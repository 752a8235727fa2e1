/*
 * Joins a server, fixed pieces of path and the caller's ids into complete request addresses, and
 * names the folders of downloaded files. The strings for the servers and the resource type can be
 * changed and are shared by the whole program, so they have to be set before an address is built:
 * a string built earlier keeps the old server. The builders for the app server all come down to
 * app(), some by way of device() or quest(), which put their own path in front. Those for the
 * question server join their strings by hand and call segment() themselves. A builder only returns
 * text; it sends nothing.
 */
#pragma once

#include <string>

#include "common/tools/consts/BuildEnvironment.h"
#include "common/tools/consts/WebDomain.h"
#include "stage/values/Value.h"

namespace common {

// Every server address and every folder of files to download. The addresses begin with the servers in use at
// the moment of the call. What is given to a builder is percent-encoded there, and nowhere else.
class QMRequestConsts {
 public:
  // Neighbouring literals are joined by the compiler, so WEB_DOMAIN has to be a macro that expands
  // to a string literal. A variable in its place would not compile.
  static constexpr const char* QM_PROD_SERVER = "https://app." WEB_DOMAIN;
  static constexpr const char* QM_STAGING_SERVER = "https://app.staging." WEB_DOMAIN;
  static constexpr const char* QM_DEMO_SERVER = "https://app.demo." WEB_DOMAIN;
  // Unlike the app servers, these carry a base path. A replacement put into QUARTZ_CURRENT_SERVER
  // needs its path too, since the builders add only what follows it, such as "/records.json".
  static constexpr const char* QUARTZ_PROD_SERVER = "https://questions." WEB_DOMAIN "/fire/v1";
  static constexpr const char* QUARTZ_STAGING_SERVER = "https://questions.staging." WEB_DOMAIN "/fire/v1";
  static constexpr const char* QUARTZ_DEMO_SERVER = "https://questions.demo." WEB_DOMAIN "/fire/v1";
  static constexpr const char* QM_PROD_ASSET_BUCKET = "https://assets." WEB_DOMAIN;

  // The servers in use, without a slash at the end. The build chooses them; the start settings, or the start
  // data of a module that runs alone, may set others.
  static inline std::string QM_CURRENT_SERVER = ofBuild(QM_PROD_SERVER, QM_STAGING_SERVER, QM_DEMO_SERVER);
  static inline std::string QUARTZ_CURRENT_SERVER =
      ofBuild(QUARTZ_PROD_SERVER, QUARTZ_STAGING_SERVER, QUARTZ_DEMO_SERVER);
  // Not passed through ofBuild: it starts on the production host whatever the build is, and stays
  // there until it is set.
  static inline std::string QM_CURRENT_ASSET_BUCKET = QM_PROD_ASSET_BUCKET;

  // Kinds of resources on the question server
  static constexpr const char* RESOURCE_TYPE_EXERCISES = "exercises";
  // These texts go into the path as they stand, so their spelling matters: "exercises" is plural,
  // the other two are singular.
  static constexpr const char* RESOURCE_TYPE_EXTRACT = "extract";
  static constexpr const char* RESOURCE_TYPE_QUESTION = "question";
  static inline std::string QUARTZ_CURRENT_RESOURCE_TYPE = RESOURCE_TYPE_EXERCISES;

  // The small file by which the connection is tested. It stays on this host wherever else files come from.
  static inline std::string URL_MONITOR_TEST_HOST = QM_PROD_ASSET_BUCKET;
  static inline std::string URL_MONITOR_TEST_FILE = "online.txt";
  static std::string QM_URL_MONITOR_TEST();

  // The maker's other apps, and where a device gets them. Start settings; empty where there is no such app.
  static inline std::string GX_URI_SCHEME;
  static inline std::string GX_GOOGLE_PLAY;
  static inline std::string GX_APPLE_APP_STORE;
  static inline std::string BT_AU_URI_SCHEME;
  static inline std::string BT_AU_GOOGLE_PLAY;
  static inline std::string BT_AU_APP_STORE;

  // Folders of files, both on the asset host and in the device's cache
  static constexpr const char* SUPPORT2_FOLDER = "support2/";
  // The folders begin without a slash and end with one. A file name can be added directly, while a
  // host, which has no slash at its end, needs one put between. Each path is written out in full,
  // so a change of SUPPORT2_FOLDER does not reach these constants, only the folders by language
  // below.
  static constexpr const char* BOOK_SWF_FOLDER = "support2/global/1point7/books/bookpages/";
  static constexpr const char* COMPRE_EXTRACT_SWF_FOLDER = "support2/global/1point7/compre/extracts/";
  static constexpr const char* COMPRE_THUMBS_PNG_FOLDER = "support2/global/1point7/compre/thumbs/";
  static constexpr const char* QUEST_SCENE_SWF_FOLDER = "support2/global/quest/questscenes/";
  static constexpr const char* QUEST_CARD_SWF_FOLDER = "support2/global/quest/questcards/";
  static constexpr const char* AVATAR_THUMB_FOLDER = "support2/global/avatar/thumbs/";
  // By the student's language. These are names on disk: not encoded.
  static std::string getMP3_FOLDER(const std::string& lang) { return SUPPORT2_FOLDER + lang + "/mp3/"; }
  // The language "en" gives "support2/en/1point7/feedback/". The sum works because lang is a
  // std::string; two const char* values cannot be added with +.
  static std::string getFEEDBACK_FOLDER(const std::string& lang) {
    return SUPPORT2_FOLDER + lang + "/1point7/feedback/";
  }
  static std::string getINFO_FOLDER(const std::string& lang) {
    return SUPPORT2_FOLDER + lang + "/1point7/instructions/";
  }
  // Instructions and infos share one folder, so their files have to differ by name.
  static std::string getINSTR_FOLDER(const std::string& lang) { return getINFO_FOLDER(lang); }
  static std::string getBOOK_MP3_FOLDER(const std::string& lang) {
    return SUPPORT2_FOLDER + lang + "/1point7/books/pageaudio/";
  }

  // App server: signing in and out
  static std::string APP1_AUTHENTICITY_TOKEN() { return device("/authtoken.json"); }
  static std::string APP1_MIN_APP_VERSION() { return device("/min_app_version.json"); }
  static std::string APP1_LOGIN() { return device("/sessions.json"); }
  // User 42 gives "/api/tablet/v1/logout/42.json" after the server. The ending is a piece of its
  // own, so it is added after the id has been encoded.
  static std::string getAPP1_LOGOUT(const stage::Value& userId) {
    return device("/logout/", userId, ".json");
  }
  // Goes straight through app(), so it lies outside the tablet path that the sign-in and sign-out
  // addresses above share.
  static std::string getJSON_WEB_TOKEN(const stage::Value& userId) {
    return app("/api/users/", userId, "/jwt");
  }

  // App server: the student's results and belongings
  static std::string ACCOMPLISHMENTS() { return device("/accomplishments.json"); }
  static std::string USER_DATA_STORE() { return device("/user_data_store"); }
  // The key comes before the user. Both are a stage::Value, so the compiler does not notice when
  // they are swapped.
  static std::string getUSER_DATA(const stage::Value& key, const stage::Value& userId) {
    return device("/user_data_store/", key, "/", userId);
  }
  static std::string SPEND_CREDITS() { return device("/spend"); }
  static std::string EXERCISE_ANALYTICS() { return app("/api/exercise_analytics"); }
  static std::string getARCADE_LEADERBOARD(const stage::Value& userId, const stage::Value& gameId) {
    return app("/arcade_leaderboard/", userId, "/", gameId);
  }
  static std::string ARCADE_SAVE_SCORE() { return app("/arcade_scores/"); }
  static std::string getAVATAR_APPEARANCE(const stage::Value& avatarID) {
    return app("/api/avatars/", avatarID);
  }
  // Ends like USER_DATA_STORE(), but without the tablet path in front. The two are different
  // addresses and cannot stand in for each other.
  static std::string getAVATAR_SAVE_APPEARANCE() { return app("/user_data_store"); }
  static std::string getAVATAR_MERCHANDISE(const stage::Value& avatarID) {
    return app("/merchandise/", avatarID, ".json");
  }
  static std::string getSHOP_PURCHASE() { return app("/purchase/"); }

  // App server: menus, tasks and spelling lists
  static std::string getAPP1_FOLDER_DATA(const stage::Value& nodeID) {
    return app("/nodeapi2/subject_menu/", nodeID, ".json");
  }
  // The menu's node comes first, then the user: node 5 and user 42 give
  // "/nodeapi2/menu_results/5/user/42.json".
  static std::string getAPP1_FOLDER_SCORES(const stage::Value& nodeID, const stage::Value& userID) {
    return app("/nodeapi2/menu_results/", nodeID, "/user/", userID, ".json");
  }
  // The exercise itself is under the tablet path, while its scores, in the next builder, are not.
  static std::string getAPP1_EXERCISE_DATA(const stage::Value& nodeID) {
    return device("/exercises/", nodeID, ".json");
  }
  static std::string getAPP1_EXERCISE_SCORES(const stage::Value& nodeID, const stage::Value& userID) {
    return app("/nodeapi2/exercise_results/", nodeID, "/user/", userID, ".json");
  }
  static std::string APP1_TASK_MENU_TASKS() { return device("/tasks.json"); }
  static std::string getAPP1_TASK_MENU_EXERCISE(const stage::Value& taskID) {
    return device("/tasks/", taskID, ".json");
  }
  static std::string getSPELLING_LISTS(const stage::Value& id) {
    return device("/spelling_lists/", id, ".xml");
  }
  static std::string getCUSTOM_SPELLING_LISTS(const stage::Value& id) {
    return device("/custom_spelling_lists/", id, ".xml");
  }

  // App server: the student's own spelling lists
  static std::string getCS_LIST_NAMES() { return app("/cs_api/spelling_lists"); }
  // Creating, updating and deleting share the address of the list names. Nothing in it tells the
  // three apart or says which list is meant, so both have to come from the request itself.
  static std::string getCS_CREATE_LIST() { return getCS_LIST_NAMES(); }
  static std::string getCS_UPDATE_LIST() { return getCS_LIST_NAMES(); }
  static std::string getCS_DELETE_LIST() { return getCS_LIST_NAMES(); }
  static std::string getCS_LIST_INFO(const stage::Value& listId) {
    return app("/cs_api/spelling_lists/", listId);
  }
  static std::string getCS_PREVIOUS_EMAILS() { return app("/cs_api/emails/"); }
  // As with the lists, adding and removing share the address for reading. This one ends with a
  // slash, the one for the lists does not.
  static std::string getCS_ADD_EMAIL_ADDRESS() { return getCS_PREVIOUS_EMAILS(); }
  static std::string getCS_REMOVE_EMAIL_ADDRESS() { return getCS_PREVIOUS_EMAILS(); }
  static std::string getCS_SEND_RESULTS_EMAILS() { return app("/cs_api/spelling_list_email_reports/"); }
  static std::string getCS_VALIDATE_WORD() { return app("/cs_api/words/exists"); }
  static std::string getCS_SAVE_SCORE() { return app("/cs_api/spelling_list_scores"); }

  // App server: weekly points, arena and quests
  static std::string OAUTH_TOKEN() { return app("/oauth/token"); }
  static std::string WEEKLY_LEADERBOARD() { return app("/api/orvanta_leaderboards"); }
  static std::string getMY_WEEKLY_POINTS(const stage::Value& userId) {
    return app("/api/orvanta_leaderboards/", userId, ".json");
  }
  static std::string getARENA_LEVELS(const stage::Value& userID) { return app("/arena_levels/", userID); }
  static std::string getARENA_LEADERS(const stage::Value& userID) {
    return app("/arena_leaderboard/", userID);
  }
  // Passes no further pieces, so the address ends with the user's id. The other quest builders
  // extend exactly this address.
  static std::string getQUEST_USER_INFO(const stage::Value& userId) { return quest(userId); }
  static std::string getLEVEL_PROGRESS(const stage::Value& userId) { return quest(userId, "/levelprogress"); }
  static std::string getQUEST_LEVEL_INFO(const stage::Value& userId, const stage::Value& levelIndex) {
    return quest(userId, "/levels/", levelIndex);
  }
  static std::string getREPORT_CARD(const stage::Value& userId, const stage::Value& levelIndex) {
    return quest(userId, "/levels/", levelIndex, "/reportcard");
  }
  static std::string getQUEST_SKIP_CHECK(const stage::Value& userId) { return quest(userId, "/skipCheck"); }
  static std::string getQUEST_SKIP_EXERCISE(const stage::Value& userId) {
    return quest(userId, "/skipExercise");
  }
  static std::string getCHANGE_LEVEL(const stage::Value& userId) {
    return quest(userId, "/changecurrentlevel");
  }
  static std::string getCHANGE_ZONE(const stage::Value& userId) {
    return quest(userId, "/changecurrentzone");
  }
  static std::string getQUEST_ZONE_INFO(const stage::Value& userId, const stage::Value& zoneKey) {
    return quest(userId, "/zones/", zoneKey);
  }
  // User 7, zone "ice" and stage 2 give "/quests_api/users/7/zones/ice/stages/2" after the server.
  // The three parameters have one type, so a wrong order compiles and yields another address.
  static std::string getQUEST_STAGE_INFO(const stage::Value& userId, const stage::Value& zoneKey,
                                         const stage::Value& stageIndex) {
    return quest(userId, "/zones/", zoneKey, "/stages/", stageIndex);
  }
  // The address of getQUEST_STAGE_INFO with one more part. The path is written out again here, so
  // a change to one has to be made in the other as well.
  static std::string getSTAGE_COMPLETED(const stage::Value& userId, const stage::Value& zoneKey,
                                        const stage::Value& stageIndex) {
    return quest(userId, "/zones/", zoneKey, "/stages/", stageIndex, "/confirmcompleted");
  }
  static std::string getROLL_CARDS(const stage::Value& userId, const stage::Value& zoneKey) {
    return quest(userId, "/zones/", zoneKey, "/rollcards");
  }
  static std::string getLOCK_CARDS(const stage::Value& userId, const stage::Value& zoneKey) {
    return quest(userId, "/zones/", zoneKey, "/lockcards");
  }
  static std::string getPLAY_CARD(const stage::Value& userId, const stage::Value& zoneKey,
                                  const stage::Value& cardIndex) {
    return quest(userId, "/zones/", zoneKey, "/cards/", cardIndex, "/play");
  }
  static std::string getANIMATION_PLAYED(const stage::Value& userId, const stage::Value& zoneKey) {
    return quest(userId, "/zones/", zoneKey, "/animationplayed");
  }
  // The counterpart of getSTAGE_COMPLETED for a whole zone: the same ending, without the part for
  // the stage.
  static std::string getZONE_COMPLETED(const stage::Value& userId, const stage::Value& zoneKey) {
    return quest(userId, "/zones/", zoneKey, "/confirmcompleted");
  }

  // Question server
  static std::string QUARTZ_EXERCISES_SEARCH() { return QUARTZ_CURRENT_SERVER + "/exercises/search.json"; }
  static std::string QUARTZ_EXERCISE_RECORDS() { return QUARTZ_CURRENT_SERVER + "/records.json"; }
  // The kind of resource is not a parameter but is read from QUARTZ_CURRENT_RESOURCE_TYPE at the
  // call, so it has to be set first. With its starting value, id 9 gives "/exercises/9.json" after
  // the server.
  static std::string getQUARTZ_QUESTION_DATA(const stage::Value& resourceID) {
    return QUARTZ_CURRENT_SERVER + "/" + segment(QUARTZ_CURRENT_RESOURCE_TYPE) + "/" + segment(resourceID) +
           ".json";
  }
  // The part "/questions/" is fixed and does not follow QUARTZ_CURRENT_RESOURCE_TYPE.
  static std::string getQUARTZ_MARK_QUESTION(const stage::Value& questionId) {
    return QUARTZ_CURRENT_SERVER + "/questions/" + segment(questionId) + "/mark.json";
  }

  // Asset host
  // An item as type and name: "tops/red_shirt". Empty for one that would lead to another place.
  static std::string getAVATAR_MAIN_ASSET(const std::string& itemTypeAndName);

 private:
  // The fixed pieces are texts of this table; what stands between them is a segment.
  template <class... Pieces>
  static std::string app(const Pieces&... pieces) {
    // A left fold: ((server + first) + second) and so on, in the order of the arguments. The first
    // + makes a new string, so QM_CURRENT_SERVER itself stays as it is. No slash is put between
    // the pieces; the fixed ones have to bring their own.
    return (QM_CURRENT_SERVER + ... + segment(pieces));
  }
  // Puts the tablet path in front and hands the pieces on untouched, so that each is encoded once,
  // in app(). Calling segment() here as well would encode the given values twice.
  template <class... Pieces>
  static std::string device(const Pieces&... pieces) {
    return app("/api/tablet/v1", pieces...);
  }
  // The user is a parameter of its own and not part of the pack, so a quest address cannot be
  // built without one.
  template <class... Pieces>
  static std::string quest(const stage::Value& userId, const Pieces&... pieces) {
    return app("/quests_api/users/", userId, pieces...);
  }
  // String literals end up here: turning an array of characters into a const char* needs no
  // user-defined conversion, so this overload wins over stage::Value. Text from a caller must not
  // arrive as a const char*, or its slashes and question marks would enter the address as they
  // are.
  static std::string segment(const char* fixed) { return fixed; }
  // A std::string comes here too, by conversion to stage::Value. That is how the resource type
  // gets encoded.
  static std::string segment(const stage::Value& given);
};

// The server of a sibling product of the same maker.
struct BTRequestConsts {
  static constexpr const char* BT_PROD_SERVER = "https://braintide." WEB_DOMAIN;
  static constexpr const char* BT_STAGING_SERVER = "https://braintide.staging." WEB_DOMAIN;
  // Chosen between two servers only, by a function of its own. Setting QM_CURRENT_SERVER does not
  // change it.
  static inline std::string BT_CURRENT_SERVER = ofSiblingsBuild(BT_PROD_SERVER, BT_STAGING_SERVER);
};

}  // namespace common
