#include "common/ModuleInLauncher.h"
#include "common/frame/QMFacade.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/NetworkStatusVO.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/records/UserVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "common/tools/consts/ExerciseConsts.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/consts/SubjectConsts.h"
#include "common/tools/objects/ExerciseAnalyticsEvent.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/pictures/TrophySpriteComponent.h"
#include "common/widgets/text/FteTextComponent.h"
#include "common/widgets/text/Lines.h"
#include "exerciseresults/ExerciseResultsModule.h"
#include "exerciseresults/ExerciseResultsModuleFacade.h"
#include "server/visitor/SchoolProcess.h"

namespace exerciseresults {
namespace {

using common::SharedExerciseResultsVO;
using common::SharedMasterExerciseVO;
using common::SubjectConsts;
using common::TrophyAssignmentTool;
using testing::ElementsAre;
using testing::IsEmpty;
using P = common::PipeAwareModuleConsts;

constexpr const char* QUIT = "ExerciseResultsShell.ExitBtn";
constexpr const char* REPEAT = "ExerciseResultsShell.RepeatBtn";
constexpr const char* PRIZE_WHEEL = "ExerciseResultsShell.PrizeWheelBtn";

// What the core is told about the use of exercises.
class Listener : public mvc::Mediator {
 public:
  explicit Listener(std::vector<std::string>& heard) : Mediator("Listener"), heard_(heard) {}
  std::vector<std::string> listNotificationInterests() const override {
    return {common::QMFacade::SEND_EXERCISE_ANALYTICS_EVENT};
  }
  void handleNotification(const mvc::Notification& notification) override {
    const auto& event = *notification.body.as<common::ExerciseAnalyticsEvent>();
    heard_.push_back(event.subject() + " " + event.exerciseType().toText() + " " + event.exeId() + " " +
                     event.finishResult().toText() + " " + event.timestamp());
  }

 private:
  std::vector<std::string>& heard_;
};

// The module as the launcher starts it, after a list that went well.
class ExerciseResultsModuleTest
    : public common::ModuleInLauncher<ExerciseResultsModule, ExerciseResultsModuleFacade> {
 protected:
  ExerciseResultsModuleTest() {
    common::FlashVarsVO::getInstance().internetConnectionAllowed = false;
    core().registerMediator(stage::make<Listener>(usage));

    exercise.subject = SubjectConsts::SPELLING;
    exercise.scoreType = common::ExerciseConsts::FREE_LEARNING;
    exercise.spellingGameId = 103;
    exercise.spellingListId = 41;
    exercise.exerciseAnalyticsTimeStamp = "1772701620000";
    results.accuracy = 90;
    results.totalSeconds = 157;
    results.numOfHintsUsed = 2;
    results.creditsEarned = 5;
    results.pointsEarned = 120;
    results.trophyEarned = TrophyAssignmentTool::TROPHY_BRONZE_AWARD;
  }

  void start() {
    messages.clear();
    tell(P::S2M_EXERCISE_RESULTS_MODULE_SEND_STARTUP_DATA);
  }
  template <class T>
  std::vector<T*> shown() const {
    std::vector<T*> found;
    for (int i = 0; module->curView() && i < module->curView()->childCount(); ++i)
      if (auto* child = dynamic_cast<T*>(module->curView()->childAt(i))) found.push_back(child);
    return found;
  }
  std::vector<std::string> texts() const {
    std::vector<std::string> texts;
    for (const auto* text : shown<common::FteTextComponent>()) texts.push_back(text->text());
    return texts;
  }

  SharedMasterExerciseVO& exercise = SharedMasterExerciseVO::getInstance();
  SharedExerciseResultsVO& results = SharedExerciseResultsVO::getInstance();
  std::vector<std::string> usage;
};

TEST_F(ExerciseResultsModuleTest, ShowsWhatTheServerSaidOfTheExercise) {
  start();
  EXPECT_THAT(texts(), ElementsAre("90%", "02:37", "2", "Me!", "+5", "+120"));
  runtime.pass(1000);
  EXPECT_EQ(shown<common::TrophySpriteComponent>().at(0)->getCurAnimFrame(),
            TrophyAssignmentTool::TROPHY_BRONZE_FRAME);
  EXPECT_THAT(errors, IsEmpty());
}

TEST_F(ExerciseResultsModuleTest, OtherSubjectsTellWhatThereIsToTell) {
  exercise.subject = SubjectConsts::PHONICS;
  start();
  EXPECT_THAT(texts(), ElementsAre("Accuracy:", "90%", "Time:", "02:37", "Me!", "+5", "+120"));
  exercise.subject = SubjectConsts::READING;
  start();
  EXPECT_THAT(texts(), ElementsAre("Accuracy:", "90%", "Me!", "+5", "+120"));
  exercise.subject = SubjectConsts::GLIMMERLEX;
  results.accuracy = -1;
  results.totalSeconds = 0;
  start();
  EXPECT_THAT(texts(), ElementsAre("Me!", "+5", "+120"));
}

TEST_F(ExerciseResultsModuleTest, TheServerLearnsWhichExerciseWasFinished) {
  start();
  exercise.setCustom_spelling(stage::List{stage::Record{{"word", "otter"}}});
  exercise.customSpellingListId = "b7";
  start();
  exercise.setCustom_spelling({});
  exercise.subject = SubjectConsts::GRAMMAR_QUARTZ;
  exercise.compreResourceID = "r9";
  start();
  exercise.subject = SubjectConsts::BOOKS;
  errors.clear();
  start();
  EXPECT_THAT(usage, ElementsAre("spelling 103 41 90 1772701620000",
                                 "student_custom_spelling 103 b7 90 1772701620000",
                                 "quartz_grammar null r9 90 1772701620000"));
  EXPECT_THAT(errors, ElementsAre("Could not find subject for Exercise Analytics", "Switch not found"));
}

TEST_F(ExerciseResultsModuleTest, OnlyTheFirstButtonCounts) {
  struct Way {
    const char* button;
    const char* message;
  };
  results.showPrizeWheel = true;
  for (const Way& way : {Way{QUIT, P::M2S_EXIT_EXERCISE_RESULTS_MODULE},
                         {REPEAT, P::M2S_REPEAT_EXERCISE},
                         {PRIZE_WHEEL, P::M2S_LOAD_PRIZE_WHEEL_MODULE}}) {
    start();
    messages.clear();
    user.click(REPEAT);
    EXPECT_THAT(messages, IsEmpty()) << "this tap was still meant for the exercise";
    user.wait(500);
    for (const char* button : {way.button, QUIT, REPEAT, PRIZE_WHEEL}) user.click(button);
    EXPECT_THAT(messages, ElementsAre(way.message));
  }
}

TEST_F(ExerciseResultsModuleTest, ExercisesOfQuestionsHaveAScreenOfTheirOwn) {
  exercise.subject = SubjectConsts::WRITING_QUARTZ;
  results.showPrizeWheel = true;
  start();
  EXPECT_THAT(common::linesOf(*module->curView()), ElementsAre("Me!", "", "90%", "02:37", "120", "5"));
  user.wait(500);
  messages.clear();
  user.click(PRIZE_WHEEL);
  user.click(REPEAT);
  EXPECT_THAT(messages, ElementsAre(P::M2S_LOAD_PRIZE_WHEEL_MODULE));
}

TEST_F(ExerciseResultsModuleTest, TheWheelIsOfferedOnlyWhenItMayBeSpun) {
  start();
  EXPECT_NE(module->curView()->childNamed(REPEAT), nullptr);
  EXPECT_EQ(module->curView()->childNamed(PRIZE_WHEEL), nullptr);
}

TEST_F(ExerciseResultsModuleTest, AloneItIsGivenTheResults) {
  results.clearVO();
  exercise.subject.clear();
  module->initFromBrowserPreloader(stage::Record{{"id", "7"},
                                                 {"subject", "custom_spelling"},
                                                 {"trophyEarned", "trophyNotAttempted"},
                                                 {"showPrizeWheel", "yes"},
                                                 {"accuracy", "62.5"},
                                                 {"totalSeconds", "75"},
                                                 {"wpm", ""},
                                                 {"creditsEarned", "0"},
                                                 {"pointsEarned", "3"}});
  EXPECT_THAT(texts(), ElementsAre("62.5%", "01:15", "0", "Me!", "+0", "+3"));
  EXPECT_EQ(results.wpm, -1);
  EXPECT_NE(module->curView()->childNamed(PRIZE_WHEEL), nullptr);
  EXPECT_THAT(usage, IsEmpty());
}

// The same with a school, where the voices lie.
class TrophyVoiceTest : public ExerciseResultsModuleTest {
 protected:
  TrophyVoiceTest() {
    using Addresses = common::QMRequestConsts;
    Addresses::QM_CURRENT_SERVER = school.address();
    Addresses::QM_CURRENT_ASSET_BUCKET = Addresses::URL_MONITOR_TEST_HOST = school.address() + "/assets";
    common::FlashVarsVO::getInstance().internetConnectionAllowed = true;
    common::NetworkStatusVO::getInstance().setupURLMonitor();
    common::UserVO::getInstance().populateVO(7, "Mia", "en", 1);
    runtime.pass(100);
  }

  // Where it was loaded from, "" when nothing is said.
  std::string voiceOf(const char* trophy) {
    common::DownloadedAssetsVO::getInstance().resetVO();
    results.trophyEarned = trophy;
    start();
    runtime.pass(100);
    const auto voice =
        common::DownloadedAssetsVO::getInstance().retrieveSound(common::SoundConsts::SA_TROPHY);
    EXPECT_EQ(common::SoundManager::getInstance().vocalPlaylistLength(), voice ? 1u : 0u);
    if (!voice) return "";
    EXPECT_GT(voice->length(), 500);
    return voice->address();
  }

  SchoolProcess school;
};

TEST_F(TrophyVoiceTest, EveryTrophyHasItsVoice) {
  std::set<std::string> voices;
  for (const char* trophy :
       {TrophyAssignmentTool::TROPHY_GOLD_AWARD, TrophyAssignmentTool::TROPHY_SILVER_AWARD,
        TrophyAssignmentTool::TROPHY_BRONZE_AWARD, TrophyAssignmentTool::TROPHY_NO_AWARD})
    voices.insert(voiceOf(trophy));
  EXPECT_EQ(voices.size(), 4u);
  EXPECT_EQ(voiceOf(TrophyAssignmentTool::TROPHY_NOT_ATTEMPTED), "");
}

TEST_F(TrophyVoiceTest, WithoutAConnectionTheResultsAreShownInSilence) {
  school.kill();
  runtime.pass(60'000);
  ASSERT_FALSE(common::NetworkStatusVO::getInstance().isConnectedToInternet());
  EXPECT_EQ(voiceOf(TrophyAssignmentTool::TROPHY_GOLD_AWARD), "");
  EXPECT_THAT(texts(), testing::SizeIs(6));
  EXPECT_THAT(messages, testing::Not(testing::Contains(P::M2S_SHOW_NO_CONNECTION_POPUP)));
}

}  // namespace
}  // namespace exerciseresults
