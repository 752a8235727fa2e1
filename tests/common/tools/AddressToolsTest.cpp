/*
 * Checks the helpers for addresses: cutting a path down to its last parts, the time stamp, and
 * records written as form text. The form text is also parsed back.
 */
#include "common/Running.h"
#include "common/tools/QMURLEncoder.h"
#include "common/tools/URLTimeStamper.h"
#include "common/tools/URLTrimmer.h"
#include "stage/values/Variables.h"

namespace common {
namespace {

class AddressToolsTest : public Running {};

TEST_F(AddressToolsTest, Trimming) {
  // The number counts slashes from the end. With 5, more than there are, or 0, the cut falls after
  // the first slash.
  const std::pair<int, const char*> cases[] = {
      {1, "d.mp3"}, {2, "c/d.mp3"}, {3, "b/c/d.mp3"}, {5, "b/c/d.mp3"}, {0, "b/c/d.mp3"}};
  for (const auto& [slashes, trimmed] : cases)
    EXPECT_EQ(URLTrimmer::trimURL("a/b/c/d.mp3", slashes), trimmed);
  EXPECT_EQ(URLTrimmer::trimURL("d.mp3"), "d.mp3");
}

TEST_F(AddressToolsTest, TimeStamp) { EXPECT_EQ(URLTimeStamper::getTimeStamp(), "?timestamp=1772701620000"); }

TEST_F(AddressToolsTest, RecordsBecomeFormTextThatReadsBack) {
  const stage::Value record =
      stage::json::parse(R"({"a":1,"b":["x","y",{"c":3}],"c":{"d":true},"e":[],"f":null})");
  // The empty list and the null leave no pair at all.
  EXPECT_EQ(QMURLEncoder::urlEncodeObject(record, "o"),
            "o[a]=1&o[b][0]=x&o[b][1]=y&o[b][2][c]=3&o[c][d]=true");
  EXPECT_EQ(QMURLEncoder::urlEncodeObject(stage::Value(), "o"), "");
  const std::string tricky = QMURLEncoder::urlEncodeObject(stage::Record{{"t", "a&b=c+d#e?f"}}, "o");
  // Getting back one pair shows that the & and = inside the value were escaped.
  const auto variables = stage::Variables::parse(tricky);
  EXPECT_EQ(variables.pairs().size(), 1u);
  EXPECT_EQ(variables.get("o[t]"), "a&b=c+d#e?f");
}

}  // namespace
}  // namespace common
