#include "server/state/NumberedFiles.h"

#include "tests/server/TrialFolder.h"

#include <gmock/gmock.h>

namespace {

TEST(NumberedFiles, OfTwoSchoolsThatAreOpenAtOnceKeepAllTexts) {
  const TrialFolder folder;
  NumberedFiles one(folder.path, ".json");
  NumberedFiles other(folder.path, ".json");
  EXPECT_EQ(one.add("first"), 1);
  EXPECT_EQ(other.add("second"), 2);
  EXPECT_THAT(one.all(), testing::ElementsAre("first", "second"));
}

}  // namespace
