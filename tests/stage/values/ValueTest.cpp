#include "stage/values/Value.h"

namespace stage {
namespace {

TEST(ValueTest, LooseReadings) {
  struct Case {
    Value value;
    bool flag;
    int integer;
    std::string text;
  };
  const std::vector<Case> cases = {
      {Value(), false, 0, "null"},
      {Value("12.9"), true, 12, "12.9"},
      {Value(" -7 "), true, -7, " -7 "},
      {Value("seven"), true, 0, "seven"},
      {Value(""), false, 0, ""},
      {Value(1.0), true, 1, "1"},
      {Value(0.1), true, 0, "0.1"},
      {Value(1e20), true, 1661992960, "100000000000000000000"},
      {Value(4294967297.0), true, 1, "4294967297"},
      {Value(std::nan("")), false, 0, "NaN"},
      {Value(true), true, 1, "true"},
      {Value(List{1, "a", Value()}), true, 0, "1,a,null"},
  };
  for (const Case& each : cases) {
    EXPECT_EQ(each.value.toFlag(), each.flag) << each.text;
    EXPECT_EQ(each.value.toInteger(), each.integer) << each.text;
    EXPECT_EQ(each.value.toText(), each.text);
  }
}

TEST(ValueTest, RecordsAreSharedUntilCopied) {
  Value record = Record{{"list", List{1}}};
  Value same = record;
  Value other = record.copy();
  same.set("name", "Mia");
  record.members()["list"].push(2);
  EXPECT_EQ(record.get("name"), Value("Mia"));
  EXPECT_FALSE(other.has("name"));
  EXPECT_EQ(other.get("list").size(), 1u);
  EXPECT_TRUE(other.get("absent").get("below").isNone());
}

}  // namespace
}  // namespace stage
