#pragma once

#include "common/tools/Singleton.h"
#include "stage/values/Value.h"

namespace books {

// The book that is read. Of its record the module needs:
//   swf      the file of its pages
//   audio    the folder of its voices
//   missing  the pages without words, counted from 1, ascending
class BooksModuleVO : public common::Singleton<BooksModuleVO> {
 public:
  explicit BooksModuleVO(Token) {}

  stage::Value book;
  // The book is one step of a longer task, outside the launcher.
  bool isQuest = false;
};

}  // namespace books
