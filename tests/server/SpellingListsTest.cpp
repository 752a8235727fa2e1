#include "server/lessons/SpellingLists.h"

#include <gtest/gtest.h>

#include <set>

namespace {

TEST(SpellingLists, RefuseWordsAndSentencesThatAGameCouldNotPlay) {
  EXPECT_NO_THROW(checkQuestion({"don't", "Please don't wake the baby."}));
  EXPECT_NO_THROW(checkQuestion({"here", "Can you come here?"}));
  const SpellingQuestion faulty[] = {
      {"at", "We met at the gate."},
      {"'tis", "Oh, 'tis a fine day."},
      {"ice cream", "I like ice cream a lot."},
      {"cat", "The cat sat."},
      {"cat", "The cats sat on the mat."},
      {"cat", "The Cat sat on the mat."},
      {"cat", "The cat  sat on the mat."},
      {"cat", "The cat sat - on the mat."},
      {"cat", "The cat sat on 2 mats."},
      {"cat", "The cat sat on the mat"},
      {"cat", "The cat sat on the mat and then slept there."},
      {"cat", "Grandmother's extraordinary cat overslept yesterday."},
      {"cat", ""},
  };
  for (const SpellingQuestion& question : faulty) {
    EXPECT_THROW(checkQuestion(question), std::runtime_error) << question.word << ": " << question.sentence;
  }
}

TEST(SpellingLists, OfTheSchoolNeverSayASentenceTwice) {
  const SpellingLists lists("server/content/lists");
  std::set<std::string> sentences;
  for (const auto& [id, list] : lists.all()) {
    for (const SpellingQuestion& question : list.questions) {
      EXPECT_TRUE(sentences.insert(question.sentence).second) << question.sentence;
    }
  }
  EXPECT_EQ(lists.all().size(), 30u);
}

}  // namespace
