#pragma once

#include "common/tools/Singleton.h"
#include "stage/values/Value.h"

namespace launcher {

// What the student has chosen of the picture books: records of MenuJson, or none. They stay when the shelf or
// a book is left.
class BooksMenuVO : public common::Singleton<BooksMenuVO> {
 public:
  explicit BooksMenuVO(Token) {}

  stage::Value currentCategory;
  stage::Value currentBook;

  void resetVO() { currentCategory = currentBook = {}; }
};

}  // namespace launcher
