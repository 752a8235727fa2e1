#include "common/Running.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/tools/files/QMFileAssetGenerator.h"

namespace common {
namespace {

using F = FileConsts;

stage::Ref<FileAsset> assetOf(const char* name, const char* group, const char* key = "",
                              bool toLowerCase = true) {
  return QMFileAssetGenerator::generateFileAsset(name, group, "en", "/cache", key, toLowerCase);
}

TEST(QMFileAssetGeneratorTest, AFileLiesUnderOnePathOnTheHostAndInTheCache) {
  QMRequestConsts::QM_CURRENT_ASSET_BUCKET = "https://host";
  const auto word = assetOf("'Ice Cream!.mp3", F::FILE_GROUP_MP3);
  EXPECT_EQ(word->key, "ice cream!");
  EXPECT_EQ(word->fileType, F::MP3);
  EXPECT_EQ(word->fileName, "ice cream!.mp3");
  EXPECT_EQ(word->remoteURL, "https://host/support2/en/mp3/ice%20cream%21.mp3");
  EXPECT_EQ(word->localURL, "file:///cache/support2/en/mp3/ice%20cream%21.mp3");
  EXPECT_EQ(word->missingFileShortURL, "mp3/ice cream!.mp3");
  EXPECT_EQ(word->fileWeighting, 12);

  const auto page = assetOf("BookOne.swf", F::FILE_GROUP_BOOK_SWF, "BookOne.swf", false);
  EXPECT_EQ(page->key, "BookOne.swf");
  EXPECT_EQ(page->fileType, F::SWF);
  EXPECT_EQ(page->remoteURL, "https://host/support2/global/1point7/books/bookpages/BookOne.swf");

  const auto thumb = assetOf("tops/red_thumb.swf", F::FILE_GROUP_AVATAR_THUMB_SWF);
  EXPECT_EQ(thumb->missingFileShortURL, "tops/red_thumb.swf");
}

class QMFileAssetGeneratorWarningsTest : public Running {};

TEST_F(QMFileAssetGeneratorWarningsTest, AFileOfNoKnownGroupIsNoneToLoad) {
  const auto lost = assetOf("cat.mp3", "fileGroupmp3");
  EXPECT_FALSE(lost->hasSafePath());
  EXPECT_EQ(reports, std::vector<std::string>{R"(Unexpected fileGroup {"fileGroup":"fileGroupmp3"})"});
  const std::string log = takeLog();
  for (const char* field : {"$fileType\n", "$folder\n", "$fileWeighting\n"})
    EXPECT_THAT(log, testing::HasSubstr(field));
}

}  // namespace
}  // namespace common
