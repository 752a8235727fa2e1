#include "spelling/Ink.h"
#include "spelling/Lesson.h"
#include "spelling/WordSearch.h"

namespace spelling {
namespace {

class WordFinder : public Lesson {
 protected:
  void tap(int oneEnd, int otherEnd) {
    WordSearch::tap(user, oneEnd);
    WordSearch::tap(user, otherEnd);
  }
  stage::Point middleOf(int place) {
    const stage::Rectangle box = user.find(WordSearch::nameOf(place))->bounds(runtime.stage());
    return {box.x + box.width / 2, box.y + box.height / 2};
  }
};

TEST_F(WordFinder, WordsAreFoundFromEitherEndAndInAnyOrder) {
  begin(107, R"([{"word": "Sam"}, {"word": "cat"}, {"word": "x"}])");
  const WordSearch search(user);
  const auto [first, last] = search.find("cat");
  // These are no answers: neither a row nor a column, and a tap that is taken back.
  tap(0, 7);
  tap(first, first);
  EXPECT_EQ(exercise.wrongCount, 0);
  // The whole row is no word. Every error counts.
  tap(0, 4);
  tap(4, 0);
  EXPECT_EQ(exercise.wrongCount, 2);

  tap(last, first);
  search.tapOn("x");
  search.tapOn("Sam");
  EXPECT_EQ(exercise.correctCount, 3);
  tap(0, 4);
  EXPECT_EQ(exercise.wrongCount, 2);
  std::string row;
  for (int place = 0; place < 5; ++place)
    row += dynamic_cast<const WordFinderCellComponent*>(user.find(WordSearch::nameOf(place)))->letter();
  EXPECT_THAT(exercise.generateReportStr(), testing::EndsWith(", \n" + row + "\n" + row + "\n"));
}

TEST_F(WordFinder, WhoeverTapsEachLetterTwiceFindsTheWordToo) {
  begin(107, R"([{"word": "cat"}, {"word": "sun"}])");
  for (const char* word : {"cat", "sun"}) {
    const auto [first, last] = WordSearch(user).find(word);
    for (const int place : {first, first, last, last}) user.click(WordSearch::nameOf(place));
  }
  EXPECT_EQ(exercise.correctCount, 2);
  EXPECT_EQ(exercise.wrongCount, 0);
}

TEST_F(WordFinder, AWordIsFoundByPullingTheFingerAlongIt) {
  begin(107, R"([{"word": "cat"}, {"word": "at"}])");
  const WordSearch search(user);
  const auto pull = [this](int from, int to) {
    user.drag(middleOf(from), middleOf(to));
    user.wait(500);
  };
  const auto [first, last] = search.find("cat");
  // It slips to the next letter, and the second tap goes on from the first one.
  pull(first, first < 5 ? first + 5 : first - 5);
  EXPECT_TRUE(user.find("WordFinderSelection"));
  user.click(middleOf(last));
  EXPECT_EQ(exercise.correctCount, 1);
  user.wait(500);
  pull(0, 4);
  EXPECT_EQ(exercise.wrongCount, 1);
  const auto [a, t] = search.find("at");
  pull(t, a);
  EXPECT_EQ(exercise.correctCount, 2);
}

TEST_F(WordFinder, PullsThatWentAstrayDoNotSpoilTheNextOne) {
  begin(107, R"([{"word": "cat"}, {"word": "sun"}])");
  for (const char* word : {"cat", "sun"}) {
    const auto [first, last] = WordSearch(user).find(word);
    const bool isInRow = last - first < 5;
    const int besideIt = isInRow ? (first % 5 ? first - 1 : first + 4) : (first / 5 ? first - 5 : first + 20);
    for (const int from : {besideIt, first}) {
      user.drag(middleOf(from), middleOf((from / 5 + 2) % 5 * 5 + (from % 5 + 2) % 5));
      user.wait(500);
    }
    user.drag(middleOf(first), middleOf(last));
    user.wait(500);
  }
  EXPECT_EQ(exercise.correctCount, 2);
  EXPECT_EQ(exercise.wrongCount, 0);
}

TEST_F(WordFinder, SmallLettersMayBeTappedALittleBesideThem) {
  begin(107, R"([{"word": "extraordinary"}, {"word": "hat"}])");
  const WordSearch search(user);
  const auto beside = [&](int place) {
    return place < search.side() ? place + search.side() : place - search.side();
  };
  const auto [first, last] = search.find("extraordinary");
  tap(beside(first), last);
  EXPECT_EQ(exercise.correctCount, 1);
  EXPECT_EQ(exercise.wrongCount, 0);
}

TEST_F(WordFinder, ASmallGridHoldsFiveWords) {
  begin(
      107,
      R"([{"word": "a"}, {"word": "cat"}, {"word": "hat"}, {"word": "bag"}, {"word": "sun"}, {"word": "moon"},
                 {"word": "ten"}])");
  EXPECT_EQ(WordSearch(user).side(), 5);
  EXPECT_EQ(exercise.number_of_questions, 5u);
}

TEST_F(WordFinder, NoLetterTouchesTheOneBelow) {
  begin(107, R"([{"word": "hay"}, {"word": "hop"}])");
  const auto [h, y] = WordSearch(user).find("hay");
  const auto& upper = *user.find(WordSearch::nameOf(y));
  const auto& lower = *user.find(WordSearch::nameOf(h));
  EXPECT_LT(inkedRows(upper).second, inkedRows(lower).first + 120);
}

}  // namespace
}  // namespace spelling
