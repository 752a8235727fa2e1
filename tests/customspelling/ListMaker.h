#pragma once

#include "common/ModuleAtSchool.h"
#include "common/records/requests/JWTRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "customspelling/module/CustomSpellingModule.h"
#include "customspelling/module/CustomSpellingModuleFacade.h"
#include "customspelling/records/CSModuleVO.h"
#include "customspelling/view/editor/CSEditListView.h"
#include "stage/input/Keys.h"
#include "stage/net/Network.h"

namespace customspelling {

// Mia with the lists of her own; she has none at first.
class ListMaker : public common::ModuleAtSchool<CustomSpellingModule> {
 protected:
  using F = CustomSpellingModuleFacade;

  ListMaker()
      : ModuleAtSchool(F::FACADE_KEY, {F::EXIT_MODULE, F::LAUNCH_CUSTOM_SPELLING_GAME, F::KEYBOARD_HIDE}) {
    steer("POST", "/reset");
  }

  void enter() {
    open();
    ASSERT_TRUE(await([this] { return sees(BACK); }));
    settle();
  }
  // Until all is answered and nothing moves.
  void settle() { user.wait(900); }
  void tap(std::string_view name) {
    ASSERT_TRUE(await([&] { return sees(name); })) << name;
    user.click(name);
    settle();
  }
  // From now on answers take so long.
  static void slowDown(double milliseconds) {
    stage::Network::instance().delayReplies([milliseconds](const stage::Request&) { return milliseconds; });
  }
  // Keys without any time for answers; "\n" is the return key.
  void typeAtOnce(std::string_view text) {
    for (const char character : text) {
      const int key = character == '\n' ? stage::keys::RETURN : std::toupper(character);
      runtime.input().keyboard.keyDown(key, character == '\n' ? 0 : character);
      runtime.input().keyboard.keyUp(key);
    }
  }

  // Out of the menu; the name popup stands over the editor then.
  void beginList() {
    tap(CREATE);
    ASSERT_TRUE(sees(NAME_FIELD));
  }
  void name(std::string_view listName) {
    user.type(listName);
    user.key(stage::keys::RETURN);
    settle();
  }
  void enterWord(std::string_view word) {
    user.type(word);
    user.key(stage::keys::RETURN);
    settle();
  }
  // From the menu to the menu.
  void makeList(std::string_view listName, const std::vector<std::string>& words) {
    beginList();
    name(listName);
    for (const std::string& word : words) enterWord(word);
    tap(SAVE);
    ASSERT_TRUE(reads(common::PopupConsts::CS_CREATE_LIST_SUCCESS));
    tap(OK);
  }

  void feedToMonster(std::string_view word) {
    user.drag(middle(word), middle(MONSTER));
    settle();
  }
  stage::Point middle(std::string_view object) {
    const stage::Rectangle box = user.find(object)->bounds(runtime.stage());
    return {box.x + box.width / 2, box.y + box.height / 2};
  }

  CSModuleVO& records() { return CSModuleVO::getInstance(); }
  std::vector<std::string> words() {
    std::vector<std::string> words;
    for (const auto& word : records().currentListObj->words()) words.push_back(word->word());
    return words;
  }
  std::string typed(std::string_view field) const {
    const auto* input = dynamic_cast<const common::FteInputTextWithPromptComponent*>(user.find(field));
    return input && !input->isEmpty() ? input->text() : "";
  }
  // Names of Mia's lists, as the school has them.
  std::vector<std::string> listsAtSchool() {
    const stage::Value lists = stage::json::parse(
        reply(stage::make<common::JWTRequest>(common::QMRequestConsts::getCS_LIST_NAMES())));
    std::vector<std::string> names;
    for (const stage::Value& list : lists.items()) names.push_back(list.get("name").text());
    return names;
  }

  static constexpr const char* BACK = "CSListSelectComponent.BackBtn";
  static constexpr const char* CREATE = "CSListSelectComponent.CreateBtn";
  static constexpr const char* EDIT = "CSMainMenuView.EditBtn";
  static constexpr const char* RESULTS = "CSMainMenuView.ResultsBtn";
  static constexpr const char* HELP = "CSMainMenuView.HelpBtn";
  static constexpr const char* NAME_FIELD = "CSEditListNamePopupView.InputText_SeqNameBase";
  static constexpr const char* NAME_OK = "CSEditListNamePopupView.CreateBtn";
  static constexpr const char* NAME_CLOSE = "CSEditListNamePopupView.CloseBtn";
  static constexpr const char* WORD_FIELD = "CSEditListView.InputText_SeqNameBase";
  static constexpr const char* ADD = "CSEditListView.AddWordBtn";
  static constexpr const char* SAVE = "CSEditListView.SaveBtn";
  static constexpr const char* LEAVE = "CSEditListView.BackBtn";
  static constexpr const char* RENAME = "CSEditListView.RenameBtn";
  static constexpr const char* DELETE = "CSEditListView.DeleteBtn";
  static constexpr const char* MONSTER = "CSWordMonsterComponent.WordMonster_Default";
  static constexpr const char* OK = "OkBtnAsset";
  static constexpr const char* YES = "YesBtnAsset";
  static constexpr const char* NO = "NoBtnAsset";
  static constexpr const char* CANCEL = "CancelBtnAsset";
  static constexpr const char* RETRY = "RetryBtnAsset";

  static constexpr const char* LISTS_POST = "POST /cs_api/spelling_lists";
  static constexpr const char* WORDS = "GET /cs_api/words/exists";
};

}  // namespace customspelling
