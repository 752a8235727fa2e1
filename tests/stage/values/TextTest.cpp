#include "stage/values/Text.h"

#include "stage/values/Dates.h"
#include "stage/values/Encoding.h"
#include "stage/values/Variables.h"

namespace stage {
namespace {

TEST(TextTest, CountsCutsAndOrdersByUnits) {
  EXPECT_EQ(text::length("é🐧a"), 4u);
  EXPECT_EQ(text::cut("é🐧a", 1, 3), "🐧");
  EXPECT_EQ(text::cut("é🐧a", 0, 2), "é");
  EXPECT_EQ(text::cut("é🐧a", 3), "a");
  EXPECT_EQ(text::cut("abc", 5), "");
  EXPECT_LT(text::compare("Z", "a"), 0);
  EXPECT_LT(text::compare("ab", "abc"), 0);
  EXPECT_LT(text::compare("🐧", "\uFF01"), 0);
  EXPECT_GT(text::compare("🐧", "\uD7FF"), 0);
  EXPECT_EQ(text::compare("é", "é"), 0);
  EXPECT_EQ(text::characters("aé🐧"), (std::vector<std::string>{"a", "é", "🐧"}));
}

TEST(TextTest, HandlesLettersOfEveryScriptAndBrokenBytes) {
  EXPECT_EQ(text::lowerCase("ÉCOLE ΔЖ"), "école δж");
  EXPECT_EQ(text::trim("\u00A0\n a b\t"), "a b");
  EXPECT_EQ(text::withoutWhiteSpace(" a\u2003b "), "ab");
  EXPECT_TRUE(text::isBlank(" \u00A0\r\n"));
  EXPECT_FALSE(text::hasLetterOrDigit("¿…!?"));
  EXPECT_TRUE(text::hasLetterOrDigit("¿é"));
  EXPECT_EQ(text::lowerCase("A\xC3"), "a\uFFFD");
  EXPECT_EQ(text::length("\xF0\x9F"), 2u);
}

TEST(TextTest, SplitsAndReplaces) {
  EXPECT_EQ(text::split("a  b", " "), (std::vector<std::string>{"a", "", "b"}));
  EXPECT_EQ(text::split("", ","), (std::vector<std::string>{""}));
  EXPECT_EQ(text::replaced("&amp;amp;", "&amp;", "&"), "&amp;");
}

TEST(EncodingTest, EscapesBothWays) {
  EXPECT_EQ(encoding::percentEncoded("it's 100% é#/"), "it%27s%20100%25%20%C3%A9%23%2F");
  EXPECT_EQ(encoding::percentDecoded("it%27s%20100%25%20%C3%a9%2"), "it's 100% é%2");
  EXPECT_EQ(encoding::escaped("{a+b} é…🐧"), "%7Ba+b%7D%20%E9%u2026%uD83D%uDC27");
  EXPECT_EQ(encoding::unescaped("%7Ba+b%7D%20%E9%u2026%uD83D%uDC27"), "{a+b} é…🐧");
  EXPECT_EQ(encoding::unescaped("100%, %u12, %uD83Dx%uD83D"), "100%, %u12, \uFFFDx\uFFFD");
}

TEST(VariablesTest, ReadsAndWritesQueries) {
  Variables variables = Variables::parse("https://a.b/c?options%5Bsubjects%5D[0]=a+b%26&empty=&bare");
  EXPECT_EQ(variables.get("options[subjects][0]"), "a b&");
  EXPECT_TRUE(variables.has("bare"));
  variables.remove("bare");
  variables.set("empty", 7);
  variables.set("timestamp", 1767225600000);
  EXPECT_EQ(variables.encoded(), "options%5Bsubjects%5D%5B0%5D=a%20b%26&empty=7&timestamp=1767225600000");
}

TEST(DatesTest, WritesDates) {
  constexpr std::int64_t NOON = 1772712420'000;
  EXPECT_EQ(dates::timestamp(NOON), "2026-03-05 12:07:00");
  EXPECT_EQ(dates::timestamp(-1), "1969-12-31 23:59:59");
  EXPECT_EQ(dates::longDate(NOON).substr(1), " March 2026");
}

}  // namespace
}  // namespace stage
