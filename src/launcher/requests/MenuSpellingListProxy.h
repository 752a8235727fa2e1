#pragma once

#include "common/records/requests/APIProxy.h"

namespace launcher {

// Fetches the words of a spelling list, once a sign-in.
class MenuSpellingListProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "MenuSpellingListProxy";

  explicit MenuSpellingListProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  // MENU_SPELLING_LIST_LOADED brings them; that can be within this call.
  void download(int listId, const std::string& title, const std::string& parentTitle);
};

}  // namespace launcher
