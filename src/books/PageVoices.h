#pragma once

#include <string>

#include "common/tools/objects/FileAsset.h"
#include "stage/sound/Sound.h"
#include "stage/values/Value.h"

namespace books {

// Where the voices of a book's pages are found. Pages count from 1.
struct PageVoices {
  // None for a page without words, and for what is no page of the book.
  static std::optional<int> fileNumber(const stage::Value& book, int page, int numOfContentPages);

  static stage::Ref<common::FileAsset> makeFile(const stage::Value& book, int page, int fileNumber);
  // None before it has been loaded.
  static stage::Ref<stage::Sound> find(int page);
};

}  // namespace books
