#include "spelling/proxies/SpellingDataDecoder.h"

#include "common/RunningApp.h"
#include "common/records/UserVO.h"

namespace spelling {
namespace {

class SpellingDataDecoderTest : public common::RunningApp {
 protected:
  static std::vector<std::string> soundsOf(const SpellingDataDecoder::Questions& questions, int gameId) {
    std::vector<std::string> names;
    for (const auto& file : SpellingDataDecoder::parseSoundAssets(questions, gameId))
      names.push_back(file->key + " " + file->fileName);
    return names;
  }
};

using testing::ElementsAre;

TEST_F(SpellingDataDecoderTest, QuestionsComeOutAsTheyAreShown) {
  const auto questions = SpellingDataDecoder::parseQuestions(stage::Xml::parse(R"(
      <list><questions>
        <question><word> Cat </word><sentence>The  Cat said: &amp;quot;Don&amp;apos;t!&amp;quot;</sentence></question>
        <question><sentence>There is no word to spell.</sentence></question>
      </questions><questions><question><word>hat</word></question></questions></list>)"));
  ASSERT_EQ(questions.size(), 2u);
  EXPECT_EQ(questions[0].word, "Cat");
  EXPECT_EQ(questions[0].sentence, "The Cat said: \"Don't!\"");
  EXPECT_THAT(questions[0].sentenceArray, ElementsAre("the", "cat", "said", "don't"));
  EXPECT_EQ(questions[1].word, "hat");
}

TEST_F(SpellingDataDecoderTest, WordsCanBeTypedOnThePlainKeyboard) {
  const std::pair<const char*, const char*> WORDS[] = {{"don’t ", "don't"},
                                                       {"well–known", "well-known"},
                                                       {"ice\u00A0cream", "ice cream"},
                                                       {"wait…", "wait..."}};
  for (const auto& [written, asked] : WORDS)
    EXPECT_EQ(SpellingDataDecoder::parseQuestions({stage::make<common::CSWordObject>(written, "")})[0].word,
              asked);
  const auto questions = SpellingDataDecoder::parseQuestions(
      {stage::make<common::CSWordObject>("cat", " “Come—here”, she said – now.\u00A0"),
       stage::make<common::CSWordObject>("dog", "Newly created word")});
  EXPECT_EQ(questions[0].sentence, "\"Come - here\", she said - now.");
  EXPECT_EQ(questions[1].sentence, "");
}

TEST_F(SpellingDataDecoderTest, AGameNeedsTheSoundsOfItsWordsOrOfItsSentences) {
  common::UserVO::getInstance().populateVO(1, "Mia", "en", 1);
  const auto questions =
      SpellingDataDecoder::parseQuestions({stage::make<common::CSWordObject>("Cat", "A cat - the cat!"),
                                           stage::make<common::CSWordObject>("a/../../b", "")});
  // The voice may know the word though its sentence lacks it.
  const auto mouse =
      SpellingDataDecoder::parseQuestions({stage::make<common::CSWordObject>("mouse", "Two mice.")});
  EXPECT_EQ(soundsOf(mouse, 111)[0], "mouse mouse.mp3");
  EXPECT_THAT(soundsOf(questions, 101),
              ElementsAre("cat cat.mp3", "soundAssetInstruction s-alphabetical-word-monster-instr.mp3",
                          "soundAssetInfo s-alphabetical-word-monster-info.mp3", "soundAsIn as-in.mp3"));
  EXPECT_THAT(
      soundsOf(questions, 103),
      ElementsAre("cat cat.mp3", "a a.mp3", "the the.mp3", "soundAssetInstruction s-spot-the-word-instr.mp3",
                  "soundAssetInfo s-spot-the-word-info.mp3", "soundAsIn as-in.mp3"));
}

}  // namespace
}  // namespace spelling
