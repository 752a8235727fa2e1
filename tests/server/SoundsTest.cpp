#include "server/speech/Voice.h"
#include "tests/server/SchoolTest.h"

#include <algorithm>
#include <thread>

namespace {

class Sounds : public SchoolTest {
 protected:
  Answer sound(const std::string& name) {
    return Pupil(school_->address()).get("/assets/support2/en/" + name + ".mp3");
  }
};

TEST_F(Sounds, EveryWordHasOne) {
  for (const char* word : {"cat", "Cat", "don%27t", "twenty-six", "%27tis", "xyzzy", "a"}) {
    const Answer answer = sound(std::string("mp3/") + word);
    EXPECT_EQ(answer.status, 200) << word;
    EXPECT_EQ(answer.type, "audio/mpeg");
    EXPECT_GT(answer.body.size(), 1000u) << word;
    EXPECT_EQ(static_cast<unsigned char>(answer.body[0]), 0xff) << "starts with a frame";
  }
  EXPECT_EQ(sound("mp3/Cat").body, sound("mp3/cat").body);
  for (const std::string& word :
       {std::string("-"), std::string("caf%C3%A9s"), std::string("a%3Bb"), std::string(41, 'a')}) {
    EXPECT_EQ(sound("mp3/" + word).status, 404) << word;
  }
}

TEST_F(Sounds, OfGamesAndTrophiesAreThoseThatTheAppAsksFor) {
  for (const char* name : {"instructions/s-spot-the-word-info", "instructions/s-jigsaw-words-instr",
                           "instructions/s-spell-this-word2-instr", "instructions/as-in",
                           "instructions/books-instr", "feedback/feedback-good-effort-trophy"}) {
    EXPECT_EQ(sound(std::string("1point7/") + name).status, 200) << name;
  }
  EXPECT_EQ(sound("1point7/instructions/s-static-words-instr").status, 404);
}

TEST_F(Sounds, OfABookAreThoseOfItsPagesWithWords) {
  const std::string book = "1point7/books/pageaudio/where_is_octopus/";
  EXPECT_EQ(sound(book + "1").status, 200);
  EXPECT_NE(sound(book + "1").body, sound(book + "2").body);
  for (const char* page : {"0", "8", "-1", "one"}) EXPECT_EQ(sound(book + page).status, 404) << page;
  EXPECT_EQ(sound("1point7/books/pageaudio/where_is_the_whale/1").status, 404);
  EXPECT_EQ(Pupil(school_->address())
                .get("/assets/support2/global/1point7/books/bookpages/WhereIsOctopus.swf")
                .status,
            200);
}

TEST_F(Sounds, AreMadeOnceWhenManyAskAtTheSameTime) {
  std::vector<std::string> heard(20);
  std::vector<std::thread> devices;
  for (std::string& body : heard) devices.emplace_back([&] { body = sound("mp3/kangaroo").body; });
  for (std::thread& device : devices) device.join();
  EXPECT_GT(heard[0].size(), 1000u);
  EXPECT_THAT(heard, testing::Each(heard[0]));
}

// The longest silence in the sound, in seconds.
double longestBreath(const Samples& sound) {
  int longest = 0;
  int length = 0;
  for (const int value : sound.values) {
    length = std::abs(value) < 300 ? length + 1 : 0;
    longest = std::max(longest, length);
  }
  return double(longest) / sound.rate;
}

// Between its first and its last sound.
double longestStop(Samples sound) {
  const auto isHeard = [](int value) { return std::abs(value) >= 300; };
  auto& values = sound.values;
  values.erase(std::find_if(values.rbegin(), values.rend(), isHeard).base(), values.end());
  values.erase(values.begin(), std::find_if(values.begin(), values.end(), isHeard));
  return longestBreath(sound);
}

TEST(Voice, LetsGoOfATAtTheEnd) {
  const Voice voice;
  for (const char* word : {"cat", "gate", "eight"}) EXPECT_GT(longestStop(voice.speak(word)), 0.03) << word;
  EXPECT_LT(longestStop(voice.speak("man")), 0.02);
}

TEST(Voice, TakesABreathBetweenSentencesAndAShortOneAtCommas) {
  const Voice voice;
  const double sentences = longestBreath(voice.speak("Snail has a house. He loves rain."));
  const double comma = longestBreath(voice.speak("Snail has a house, and he loves rain."));
  EXPECT_GT(sentences, 0.4);
  EXPECT_GT(comma, 0.15);
  EXPECT_LT(comma, sentences);
  EXPECT_LT(longestBreath(voice.speak("\"Snail has a house!\" he said.")), sentences);
}

}  // namespace
