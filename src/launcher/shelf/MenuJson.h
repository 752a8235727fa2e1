#pragma once

#include "common/tools/Singleton.h"
#include "stage/library/LibraryClass.h"
#include "stage/values/Value.h"

namespace launcher {

// The catalogue of picture books, as the build has made it: {menu: [{category, books: [{title, cover, class,
// swf, age, missing, audio}, …]}, …]}. Nobody changes it.
class MenuJson : public common::Singleton<MenuJson> {
 public:
  explicit MenuJson(Token) : BOOK_MENU(read()) {}

  const stage::Value BOOK_MENU;

  // Whatever the case of its letters; none when there is no such category.
  stage::Value findCategory(std::string_view key) const;

 private:
  static stage::Value read();
};

}  // namespace launcher
