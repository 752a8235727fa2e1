/*
 * Checks how sound files are decoded and how channels keep time, end and tell of their end. Most
 * tests use a silent mixer, whose channels follow the clock that the test drives. The last two
 * open a real mixer on SDL's disk driver, once writing to a file that is read back and once to a
 * blocked pipe.
 */
#include "stage/sound/Sound.h"

#include <SDL.h>
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <cstring>
#include <thread>

#include "stage/files/TemporaryFolder.h"
#include "stage/files/WholeFile.h"
#include "stage/sound/Mixer.h"
#include "stage/time/DrivenTime.h"

namespace stage {
namespace {

// The path is relative, so the tests have to run from the root of the source tree.
std::string fixture(const std::string& name) { return wholefile::read("tests/stage/sound/" + name); }

TEST(SamplesTest, ReadsEveryKindOfFile) {
  for (const char* name : {"tone.mp3", "tone.wav"}) {
    const auto samples = Samples::read(fixture(name));
    EXPECT_NEAR(samples->milliseconds(), 250, 1) << name;
    const auto [lowest, highest] = std::minmax_element(samples->values.begin(), samples->values.end());
    // The tone peaks at half of the 16-bit range. The margin leaves room for the losses of MP3.
    EXPECT_NEAR(*highest, 16384, 2500) << name;
    EXPECT_NEAR(*lowest, -16384, 2500) << name;
  }
}

TEST(SamplesTest, DamagedFilesAreErrorsOrShorter) {
  // Nothing at all, a web page in place of the sound, a bare tag, and a WAV file cut off within
  // its header.
  for (const std::string& file : {std::string(), std::string("<html>blocked</html>"), std::string("ID3"),
                                  fixture("tone.wav").substr(0, 30)})
    EXPECT_THROW(Samples::read(file), std::runtime_error) << file.substr(0, 4);
  // A cut MP3 still yields the frames that are there.
  EXPECT_LT(Samples::read(fixture("tone.mp3").substr(0, 1000))->milliseconds(), 250);
}

class Hearer : public Object {
 public:
  void hear() { ++ends; }
  int ends = 0;
};

class SoundTest : public testing::Test {
 protected:
  // Returns the channel, so that it can be wrapped around a call to play.
  Ref<SoundChannel> heard(const Ref<SoundChannel>& channel) {
    channel->addEventListener(Event::SOUND_COMPLETE, hearer.get(), &Hearer::hear);
    return channel;
  }

  // Declared before the mixer, so the clock is there when the mixer is made and outlives it.
  DrivenTime time;
  Mixer mixer{true};
  Ref<Hearer> hearer = make<Hearer>();
  Ref<Sound> second = make<Sound>(Samples::silence(1000));
};

TEST_F(SoundTest, KeepsTimeWithoutADevice) {
  EXPECT_EQ(second->length(), 1000);
  // Starts the sound off a whole millisecond, so the position has to be measured from the start of
  // play.
  time.pass(0.3);
  const auto channel = heard(second->play(1));
  EXPECT_EQ(channel->position(), 1);
  time.pass(998);
  EXPECT_NEAR(channel->position(), 999, 0.01);
  EXPECT_EQ(hearer->ends, 0);
  time.pass(1);
  EXPECT_EQ(hearer->ends, 1);
  EXPECT_EQ(channel->position(), 1000);
  time.pass(1000);
  EXPECT_EQ(hearer->ends, 1);
  EXPECT_EQ(channel->position(), 1000);
}

TEST_F(SoundTest, RepeatsFromItsStart) {
  const auto channel = heard(second->play(400, 3));
  time.pass(700);
  // The first run from 400 to 1000 takes 600 ms, and the second is then 100 ms past its start at
  // 400. Three runs take 1800 ms in all.
  EXPECT_NEAR(channel->position(), 500, 0.01);
  time.pass(1099);
  EXPECT_EQ(hearer->ends, 0);
  time.pass(1);
  EXPECT_EQ(hearer->ends, 1);
}

TEST_F(SoundTest, NothingIsHeardAfterAStopOrTheOwnersEnd) {
  const auto stopped = heard(second->play());
  auto owner = make<Hearer>();
  const auto bound = heard(second->play());
  bound->bindTo(owner.get());
  time.pass(500);
  stopped->stop();
  // The channel is still held here, but it ends with the owner it is bound to, without telling of
  // completion.
  owner = nullptr;
  time.pass(1);
  EXPECT_FALSE(bound->playing());
  time.pass(1000);
  EXPECT_EQ(hearer->ends, 0);
  EXPECT_NEAR(stopped->position(), 500, 0.01);
}

TEST_F(SoundTest, ManyPlayAtOnceUntilTheLimit) {
  // The handles are dropped at once, yet the channels go on counting against the limit until their
  // sounds end. At the limit play returns null.
  int playing = 0;
  while (second->play()) ++playing;
  EXPECT_GE(playing, 32);
  time.pass(1000);
  EXPECT_TRUE(second->play());
}

// A device that writes what it plays to a file, as fast as it can.
TEST(SoundDeviceTest, PlaysTheSamplesAndCountsThem) {
  TemporaryFolder folder;
  // SDL reads these variables when the device is opened, so they must be set before the mixer is
  // made.
  const std::string played = folder.resolve("played");
  ::setenv("SDL_AUDIODRIVER", "disk", 1);
  ::setenv("SDL_DISKAUDIOFILE", played.c_str(), 1);
  ::setenv("SDL_DISKAUDIODELAY", "0", 1);
  {
    DrivenTime time;
    Mixer mixer(false);
    ASSERT_FALSE(mixer.silent());
    auto hearer = make<Hearer>();
    auto tone = make<Sound>(Samples::read(fixture("tone.wav")));
    auto channel = tone->play(50, 2, 0.5);
    channel->addEventListener(Event::SOUND_COMPLETE, hearer.get(), &Hearer::hear);
    // The driven clock stands still in this loop, so the end can come only from what the device
    // has played. The real clock limits the wait.
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(10);
    while (!hearer->ends && std::chrono::steady_clock::now() < end) time.pass(0);
    EXPECT_EQ(hearer->ends, 1);
    EXPECT_EQ(channel->position(), tone->length());
  }
  ::unsetenv("SDL_AUDIODRIVER");

  // Read after the mixer is gone, when the file is complete.
  const std::string bytes = wholefile::read(played);
  std::vector<std::int16_t> values(bytes.size() / 2);
  std::memcpy(values.data(), bytes.data(), values.size() * 2);
  // Half the volume of a peak of 16384.
  EXPECT_NEAR(*std::max_element(values.begin(), values.end()), 8192, 300);
  const auto heard = values.size() - std::count(values.begin(), values.end(), 0);
  // Two runs of 250 - 50 = 200 ms give 0.4 seconds. Each moment has two values, one per ear, and
  // silence around the tone is left out by skipping zeros.
  EXPECT_NEAR(heard / 2.0 / Samples::RATE, 0.4, 0.02);
}

// A device that plays into a full pipe, and so stands still.
TEST(SoundDeviceTest, WhatStandsStillHoldsUpNobody) {
  TemporaryFolder folder;
  const std::string path = folder.resolve("pipe");
  ASSERT_EQ(::mkfifo(path.c_str(), 0600), 0);
  // Open for both reading and writing, it does not wait for another end. Without blocking, the
  // loop below stops with an error once the pipe is full.
  const int pipe = ::open(path.c_str(), O_RDWR | O_NONBLOCK);
  for (const char silence[4096] = {}; ::write(pipe, silence, sizeof silence) > 0;) {
  }
  ::setenv("SDL_AUDIODRIVER", "disk", 1);
  ::setenv("SDL_DISKAUDIOFILE", path.c_str(), 1);
  {
    DrivenTime time;
    Mixer mixer(false);
    ASSERT_FALSE(mixer.silent());
    auto hearer = make<Hearer>();
    auto channel = make<Sound>(Samples::silence(20'000))->play();
    channel->addEventListener(Event::SOUND_COMPLETE, hearer.get(), &Hearer::hear);
    // 21 seconds pass on the clock for a sound of 20, so its end must come although the device
    // takes nothing.
    for (int i = 0; i < 210; ++i) time.pass(100);
    EXPECT_EQ(hearer->ends, 1);
  }
  // It closes when it goes on.
  for (char bytes[65536]; SDL_WasInit(0);)
    if (::read(pipe, bytes, sizeof(bytes)) <= 0) std::this_thread::yield();
  ::close(pipe);
  ::unsetenv("SDL_AUDIODRIVER");
}

}  // namespace
}  // namespace stage
