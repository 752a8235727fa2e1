#include "common/tools/StringTool.h"

namespace common {
namespace {

TEST(StringToolTest, NormalForm) {
  const std::vector<std::pair<std::string, std::string>> cases = {
      {"Hello!", "hello"}, {"...cat's...", "cat's"},     {"?!", ""},         {"", ""},
      {"a\nb", "ab"},      {"Well-Known", "well-known"}, {"École.", "cole"}, {"4.\n", "4"},
  };
  for (const auto& [text, normal] : cases)
    EXPECT_EQ(StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(text), normal);
  EXPECT_EQ(StringTool::generateCleanWordsArray("The  cat."), (std::vector<std::string>{"the", "", "cat"}));
}

TEST(StringToolTest, TheWordIsHiddenOnceInItsSentence) {
  EXPECT_EQ(StringTool::censorWordFromSentence("The cat sat.", "SAT"), "The cat ___. ");
  EXPECT_EQ(StringTool::censorWordFromSentence("\"Cat's  eye\" and cat's", "cat's"),
            "\"___'_  eye\" and cat's ");
  EXPECT_EQ(StringTool::censorWordFromSentence("No such", "cat"), "No such ");
}

TEST(StringToolTest, Shortening) {
  EXPECT_EQ(StringTool::truncateWord(std::string(25, 'x'), 20), std::string(17, 'x') + "...");
  EXPECT_EQ(StringTool::truncateWord(std::string(20, 'x'), 20), std::string(20, 'x'));
  EXPECT_EQ(StringTool::truncateWord("éééé", 4), "éééé");
  EXPECT_EQ(StringTool::truncateWord("long", 2), "...");
}

TEST(StringToolTest, FoldingAndDecoding) {
  EXPECT_EQ(StringTool::replaceMultipleSpacesWithSingleSpace("a \t b\tc  "), "a b\tc ");
  EXPECT_EQ(StringTool::convertHTMLCodesBackToString("&amp;lt; &apos;&quot;"), "< '\"");
}

TEST(StringToolTest, EmailAddresses) {
  for (const char* valid : {"a@b.co", "mia.b-c_1@mail.school-x.edu.au", "1@2.museum"})
    EXPECT_TRUE(StringTool::isValidEmail(valid)) << valid;
  for (const char* invalid : {"", "a", "a@b", "A@b.co", "a@b.c", "a@b.abcdefg", "a@-b.co", "a@b..co",
                              ".a@b.co", "a@@b.co", "a@b.co ", "@b.co", "a.b@co"})
    EXPECT_FALSE(StringTool::isValidEmail(invalid)) << invalid;
  EXPECT_FALSE(StringTool::isValidEmail(std::string(1'000'000, 'a')));
}

TEST(StringToolTest, Digits) {
  EXPECT_TRUE(StringTool::containsOnlyDigits(std::string(45, '1')));
  EXPECT_FALSE(StringTool::containsOnlyDigits(std::string(46, '1')));
  EXPECT_FALSE(StringTool::containsOnlyDigits(""));
}

}  // namespace
}  // namespace common
