#include "common/RunningApp.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/QMView.h"
#include "stage/library/Library.h"
#include "stage/sound/SoundDevice.h"

namespace common {
namespace {

using SoundRef = stage::Ref<stage::Sound>;

SoundRef soundOf(double milliseconds) {
  return stage::make<stage::Sound>(stage::Samples::silence(milliseconds));
}

// How many sounds play: the places that are not free.
int playing() {
  std::vector<stage::Ref<stage::SoundChannel>> free;
  const SoundRef sound = soundOf(1000);
  while (const auto channel = sound->play()) free.push_back(channel);
  for (const auto& channel : free) channel->stop();
  return stage::SoundDevice::PLACES - static_cast<int>(free.size());
}

class SoundManagerTest : public RunningApp {
 protected:
  static constexpr const char* DING = "ding";

  SoundManagerTest() {
    manager.addEventListener(SoundManager::VOCAL_PLAYLIST_COMPLETE,
                             {ears_, [this] { ends.push_back(stage::Clock::instance().now()); }});
    QMLogger::setSendErrorReportCallback(
        {ears_, [this](const QMError& error, const stage::Value&) { reports.push_back(error.message); }});
    const auto sound = stage::Library::instance().find("SFX_ExerciseWrongDing");
    manager.addToSFXLibrary(sound, DING);
    ding = sound->makeSound()->length();
  }

  void say(const std::vector<double>& lengths) {
    for (const double length : lengths) manager.addToVocalPlaylist(soundOf(length));
    manager.startPlayingVocalPlaylist();
  }

  SoundManager& manager = SoundManager::getInstance();
  // In ms.
  double ding;
  std::vector<double> ends;
  std::vector<std::string> reports;

 private:
  class Ears : public stage::Object {};
  stage::Ref<Ears> ears_ = stage::make<Ears>();
};

TEST_F(SoundManagerTest, VoicesFollowEachOtherWithoutAGapAndToTheirVeryEnd) {
  say({60, 1230, 2080});
  for (int i = 0; i < 33; ++i) {
    EXPECT_EQ(playing(), 1) << "after " << i * 100 << " ms";
    runtime.pass(100);
  }
  EXPECT_TRUE(ends.empty());
  runtime.pass(200);
  EXPECT_EQ(playing(), 0);
  ASSERT_EQ(ends.size(), 1u);
  EXPECT_NEAR(ends[0], 60 + 1230 + 2080, 60);
  EXPECT_EQ(manager.vocalPlaylistLength(), 0u);
}

TEST_F(SoundManagerTest, ANewVoiceTakesThePlaceOfTheOldOnes) {
  say({1000, 1000, 1000});
  runtime.pass(1500);
  manager.addToVocalPlaylist(soundOf(300));
  EXPECT_EQ(playing(), 0);
  runtime.pass(1000);
  EXPECT_EQ(manager.vocalPlaylistLength(), 1u);
  EXPECT_TRUE(ends.empty());
  manager.startPlayingVocalPlaylist();
  runtime.pass(400);
  EXPECT_EQ(ends.size(), 1u);

  say({1000});
  manager.clearSoundManager();
  runtime.pass(2000);
  EXPECT_EQ(ends.size(), 1u) << "a cleared playlist ends without a word";
}

TEST_F(SoundManagerTest, WhoeverWaitsForVoicesIsAlwaysReleased) {
  stage::Ref<SoundManager> listener = &manager;
  bool queued = false;
  manager.addEventListener(SoundManager::VOCAL_PLAYLIST_COMPLETE,
                           {listener, [&] {
                              if (!std::exchange(queued, true)) manager.addToVocalPlaylist(soundOf(100));
                            }});
  manager.startPlayingVocalPlaylist();
  EXPECT_EQ(ends.size(), 1u);
  EXPECT_EQ(reports, std::vector<std::string>{"Tried to play a sound but _playlistAr is NULL"});
  manager.addToVocalPlaylist(soundOf(100));
  EXPECT_EQ(manager.vocalPlaylistLength(), 2u) << "what was queued in answer to the end stays";

  std::vector<stage::Ref<stage::SoundChannel>> all;
  while (const auto channel = soundOf(5000)->play()) all.push_back(channel);
  manager.startPlayingVocalPlaylist();
  EXPECT_EQ(ends.size(), 2u) << "no place was free";
}

TEST_F(SoundManagerTest, TheAppsWayToTheBackgroundHoldsEachSoundOnce) {
  say({1000, 1000});
  manager.playSFX(DING, "loop", SoundEffectPlayer::INFINITE_LOOPS);
  runtime.pass(700);
  for (int screen = 0; screen < 3; ++screen) manager.deactivate();
  EXPECT_EQ(playing(), 0);
  runtime.pass(5000);
  EXPECT_EQ(playing(), 0);
  for (int screen = 0; screen < 3; ++screen) manager.reactivate();
  EXPECT_EQ(playing(), 2);
  runtime.pass(1900);
  ASSERT_EQ(ends.size(), 1u);
  EXPECT_NEAR(ends[0], 7250, 250);
  EXPECT_EQ(playing(), 1) << "the endless effect goes on";
}

TEST_F(SoundManagerTest, ThePausedManagerStaysSilentOverTheAppsWayToTheBackground) {
  say({1000});
  manager.playSFX(DING);
  runtime.pass(100);
  manager.pause();
  manager.deactivate();
  manager.reactivate();
  runtime.pass(3000);
  EXPECT_EQ(playing(), 0);
  manager.resume();
  EXPECT_EQ(playing(), 2);
}

TEST_F(SoundManagerTest, EffectsPlayAsOftenAsToldAndThenLeave) {
  struct Case {
    int numLoops;
    int times;
  };
  for (const Case& each : {Case{1, 1}, Case{3, 3}, Case{0, 1}, Case{-5, 1}}) {
    manager.playSFX(DING, "uid", each.numLoops);
    EXPECT_EQ(playing(), 0) << "never in the same call";
    runtime.pass(each.times * ding - 100);
    EXPECT_EQ(playing(), 1) << each.numLoops;
    runtime.pass(200);
    EXPECT_EQ(playing(), 0) << each.numLoops;
  }
}

TEST_F(SoundManagerTest, EffectsOfOneUidShareAPlayer) {
  manager.playSFX(DING, "uid");
  manager.playSFX(DING, "uid");
  manager.playSFX(DING);
  manager.playSFX(DING);
  runtime.pass(20);
  EXPECT_EQ(playing(), 3);
  manager.stopAndClearSFX("uid");
  EXPECT_EQ(playing(), 2);
  manager.playSFX("unknown");
  manager.clearAllSoundEffectPlayers();
  runtime.pass(20);
  EXPECT_EQ(playing(), 0);
}

TEST_F(SoundManagerTest, APausedEffectWaitsForItsOwnResume) {
  manager.playSFX(DING, "uid", 2);
  runtime.pass(300);
  manager.pauseSFX("uid");
  manager.deactivate();
  manager.reactivate();
  runtime.pass(1000);
  EXPECT_EQ(playing(), 0);
  manager.resumeSFX("uid");
  runtime.pass(ding);
  EXPECT_EQ(playing(), 1) << "the second time";
  runtime.pass(ding);
  EXPECT_EQ(playing(), 0);
}

TEST_F(SoundManagerTest, MutingIsForEffectsOnly) {
  manager.playSFX(DING, "loop", SoundEffectPlayer::INFINITE_LOOPS);
  say({5000});
  runtime.pass(100);
  manager.muteSoundEffects();
  manager.playSFX(DING);
  runtime.pass(1000);
  EXPECT_EQ(playing(), 1);
  manager.deactivate();
  manager.reactivate();
  EXPECT_EQ(playing(), 1);
  manager.toggleSoundEffects();
  runtime.pass(100);
  EXPECT_EQ(playing(), 2);
}

TEST_F(SoundManagerTest, AnEndlessEffectWithoutAFreePlaceTriesAgainNowAndThen) {
  std::vector<stage::Ref<stage::SoundChannel>> all;
  while (const auto channel = soundOf(60'000)->play()) all.push_back(channel);
  manager.playSFX(DING, {}, SoundEffectPlayer::INFINITE_LOOPS);
  runtime.pass(20);
  all.front()->stop();
  runtime.pass(400);
  EXPECT_EQ(playing(), stage::SoundDevice::PLACES - 1);
  runtime.pass(200);
  EXPECT_EQ(playing(), stage::SoundDevice::PLACES);
}

class Screen : public QMView {
 public:
  using QMView::addToVocalPlaylist, QMView::setVocalPlaylistCompleteFunc, QMView::startPlayingVocalPlaylist;
  using QMView::allowedToClearSoundManager;

  Screen() { setFlashVarsVO(FlashVarsVO::getInstance()); }
};

TEST_F(SoundManagerTest, AScreenKnowsTheDefaultEffectsAndWhatFollowsItsVoices) {
  const auto screen = stage::make<Screen>();
  screen->precacheSoundEffects();
  for (const char* key :
       {SoundEffectConsts::DEFAULT_BUTTON_ROLL_OVER, SoundEffectConsts::DEFAULT_BUTTON_CLICK,
        SoundEffectConsts::POPUP_ALERT, SoundEffectConsts::POPUP_ERROR, SoundEffectConsts::POPUP_SUCCESS})
    manager.playSFX(key);
  runtime.pass(20);
  EXPECT_EQ(playing(), 5);

  int calls = 0;
  const stage::Callback<> count(screen.get(), [&] { ++calls; });
  screen->setVocalPlaylistCompleteFunc(count);
  screen->addToVocalPlaylist(nullptr);
  screen->addToVocalPlaylist(soundOf(100));
  screen->startPlayingVocalPlaylist();
  runtime.pass(200);
  EXPECT_EQ(calls, 0) << "adding a sound forgets what was to follow";
  screen->addToVocalPlaylist(soundOf(100));
  screen->setVocalPlaylistCompleteFunc(count);
  screen->startPlayingVocalPlaylist();
  runtime.pass(200);
  EXPECT_EQ(calls, 1);
}

TEST_F(SoundManagerTest, TheSoundsOfAScreenEndWithIt) {
  say({5000});
  const auto toolbar = stage::make<Screen>();
  toolbar->allowedToClearSoundManager = false;
  toolbar->clearViewData();
  EXPECT_EQ(playing(), 1);
  stage::make<Screen>()->clearViewData();
  EXPECT_EQ(playing(), 0);
}

}  // namespace
}  // namespace common
