#include "workshop/DataFolder.h"

#include <gtest/gtest.h>

#include <fstream>

#include "stage/files/FullDisk.h"
#include "stage/files/TemporaryFolder.h"

namespace workshop {

// It would count as made, and the app would be without its letters for good.
TEST(DataFolderTest, AFullDiskLeavesNoListOfFontsCutOff) {
  const stage::TemporaryFolder folder;
  const std::filesystem::path art = folder.path();
  std::ofstream(art / "facts.tsv") << "class\n";
  std::ofstream(art / "fonts.tsv") << "name weight posture package file\n";
  const auto make = [&] {
    const stage::FullDisk disk;
    DataFolder(art, art / "data").make();
  };
  EXPECT_THROW(make(), std::runtime_error);
}

}  // namespace workshop
