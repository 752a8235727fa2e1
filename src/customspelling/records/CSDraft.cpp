#include "customspelling/records/CSDraft.h"

#include "common/records/UserVO.h"
#include "common/tools/EncryptedStorageTool.h"
#include "common/tools/QMJson.h"
#include "customspelling/records/CSModuleVO.h"

namespace customspelling {

using common::EncryptedStorageTool;
using common::QMJson;

namespace {

std::string storeKey() { return "list of " + common::UserVO::getInstance().schoolAndId(); }

}  // namespace

void CSDraft::keep(const CSListObject& list) {
  EncryptedStorageTool::storeJSON(storeKey(), QMJson::stringify(list.jsonValue()));
}

void CSDraft::forget(const CSListObject& list) {
  if (EncryptedStorageTool::retrieveJSON(storeKey()) == QMJson::stringify(list.jsonValue()))
    EncryptedStorageTool::remove(storeKey());
}

stage::Ref<CSListObject> CSDraft::resume() {
  const stage::Ref<CSListObject> list = CSListObject::generateEmptyList();
  if (CSModuleVO::getInstance().isCreatingList) return list;
  const stage::Value draft = EncryptedStorageTool::retrieveValue(storeKey());
  if (draft.has("name")) list->setName(draft.get("name").text());
  for (const stage::Value& word : draft.get("words").items()) list->addWord(word.text());
  return list;
}

}  // namespace customspelling
