/*
 * Turns a page of a book into the file of its voice, and finds the sound once it is loaded.
 * makeFile and find share the key from keyOf, which holds the page and not the file number, so
 * both must be given the same page.
 */
#include "books/PageVoices.h"

#include "common/records/DownloadedAssetsVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/UserVO.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/files/QMFileAssetGenerator.h"

namespace books {

namespace {

std::string keyOf(int page) { return common::SoundConsts::SA_BOOK_AUDIO + std::to_string(page); }

}  // namespace

std::optional<int> PageVoices::fileNumber(const stage::Value& book, int page, int numOfContentPages) {
  // Files are numbered over the pages with words only. With 2 and 5 missing, page 4 steps down
  // once to file 3, page 6 twice to file 4, and page 5 has none.
  if (page < 1 || page > numOfContentPages) return {};
  int number = page;
  for (const stage::Value& silent : book.get("missing").items()) {
    if (silent.toInteger() == page) return {};
    if (silent.toInteger() < page) --number;
  }
  return number;
}

stage::Ref<common::FileAsset> PageVoices::makeFile(const stage::Value& book, int page, int fileNumber) {
  return common::QMFileAssetGenerator::generateFileAsset(
      book.get("audio").text() + "/" + std::to_string(fileNumber) + ".mp3",
      common::FileConsts::FILE_GROUP_BOOK_MP3, common::UserVO::getInstance().lang(),
      common::FlashVarsVO::getInstance().appPath(), keyOf(page));
}

stage::Ref<stage::Sound> PageVoices::find(int page) {
  return common::DownloadedAssetsVO::getInstance().retrieveSound(keyOf(page));
}

}  // namespace books
