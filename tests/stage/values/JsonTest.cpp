#include "stage/values/Json.h"

namespace stage {
namespace {

TEST(JsonTest, WritesWhatItReads) {
  const std::string text = R"({"flag":true,"list":[1,-2.5,"é\n",null,[]],"none":null,"record":{"a":1e2}})";
  const Value value = json::parse(text);
  EXPECT_EQ(value.get("record").get("a"), Value(100));
  EXPECT_TRUE(value.has("none"));
  EXPECT_EQ(json::write(value),
            R"({"flag":true,"list":[1,-2.5,"é\n",null,[]],"none":null,"record":{"a":100}})");
}

TEST(JsonTest, DamagedAndHostileTextsAreErrors) {
  const std::string deep(100'000, '[');
  for (const std::string& text : {std::string(), std::string("{\"a\":"), std::string("[1,]"),
                                  std::string("[1] 2"), std::string("\"\xff\""), std::string("1e999"), deep})
    EXPECT_THROW(json::parse(text), JsonError) << text.substr(0, 20);
}

TEST(JsonTest, AnErrorRepeatsNothingOfTheText) {
  try {
    json::parse(R"({"token":"s3cret)");
    FAIL();
  } catch (const JsonError& error) {
    EXPECT_THAT(error.what(), testing::Not(testing::HasSubstr("s3cret")));
  }
}

class Word : public Object, public JsonWritable {
 public:
  Value jsonValue() const override { return "cat"; }
};

TEST(JsonTest, WritesEveryValue) {
  Value list = List{Value(make<Word>()), std::nan(""), Function([](const List&) { return Value(); }), "\xff"};
  EXPECT_EQ(json::write(list), "[\"cat\",null,null,\"\xEF\xBF\xBD\"]");
  list.push(list);
  EXPECT_THROW(json::write(list), JsonError);
  list.items().clear();
  Graveyard::empty();
}

}  // namespace
}  // namespace stage
