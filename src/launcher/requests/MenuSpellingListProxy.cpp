#include "launcher/requests/MenuSpellingListProxy.h"

#include "common/records/requests/MenuSpellingListRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/App1LauncherFacade.h"
#include "launcher/records/FreeLearningMenuVO.h"

namespace launcher {

using common::MenuSpellingListObject;
using common::PopupConsts;

namespace {

std::vector<std::string> wordsOf(const common::APIRequest& reply) {
  std::vector<std::string> words;
  const std::optional<stage::Xml> document = reply.responseXML();
  if (!document) throw std::runtime_error("it is empty");
  for (const stage::Xml* questions : document->children("questions"))
    for (const stage::Xml* question : questions->children("question"))
      words.push_back(question->text("word"));
  return words;
}

}  // namespace

void MenuSpellingListProxy::download(int listId, const std::string& title, const std::string& parentTitle) {
  if (MenuSpellingListObject* known = FreeLearningMenuVO::getInstance().findSpellingListObj(listId))
    return sendNotification(App1LauncherFacade::MENU_SPELLING_LIST_LOADED, known);

  const auto onReply = [=, this](const common::APIRequest& reply) {
    const auto list = stage::make<MenuSpellingListObject>();
    list->listId = listId;
    list->title = title;
    list->parentTitle = parentTitle;
    list->wordListAr = wordsOf(reply);
    FreeLearningMenuVO::getInstance().addSpellingListObj(list);
    sendNotification(App1LauncherFacade::HIDE_SAVING_POPUP);
    sendNotification(App1LauncherFacade::MENU_SPELLING_LIST_LOADED, list);
  };
  sendNotification(App1LauncherFacade::SHOW_SAVING_POPUP, PopupConsts::LOADING_DATA_MSG);
  send(stage::make<common::MenuSpellingListRequest>(std::to_string(listId)),
       {.onSuccess = {this, onReply},
        .error = common::QMError("Error loading Spelling Menu List"),
        .popupText = PopupConsts::EXERCISE_MENU_LOAD_SPELLING_LIST_DATA_ERROR});
}

}  // namespace launcher
