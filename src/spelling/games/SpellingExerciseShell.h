#pragma once

#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMTimer.h"
#include "common/widgets/PopupSlot.h"
#include "common/widgets/QMView.h"

namespace spelling {

// Base of every spelling exercise: its life from the instructions to the report. It keeps the score in the
// exercise record, where toolbar and report find it, and tells its mediator by ExerciseEvents what the
// toolbar is to do.
//
// A popup holds the exercise. Meanwhile components stand still, no key is taken, and no step of the game is
// made: games make them through whenRunning(), afterPause(), wait() and speak(). Tweens and the delays of
// afterPause() run on, so what follows a tween goes through whenRunning() too. When the exercise goes on,
// applyPhase() says what may be used. The launcher's popups hold it in the same way, until it is over.
class SpellingExerciseShell : public common::QMView {
 public:
  std::string_view viewName() const override;

  // The record holds the questions. Its report begins anew.
  void setupMe(common::SharedMasterExerciseVO& exercise);
  // Whether something is shown for a while only: it goes on by itself.
  bool isPlaying() const { return isRunning_ && wait_; }
  // Whether the toolbar's buttons for word and sentence are off.
  bool isToolbarLocked() const { return isToolbarLocked_; }
  // Tells the record which buttons of the toolbar the game has.
  virtual void configToolbar() = 0;

  // What is being asked, again.
  virtual void hearWord() = 0;
  virtual void hearSentence() = 0;
  void showInstructionPopup();
  void showInfoPopup();

  void enable() override;
  void disable() override;
  void deactivate() override;
  void reactivate() override;
  void precacheSoundEffects() override;
  void clearViewData() override;

  void appendCharacterToCurInputTextComponent(const std::string& character) override;
  void deleteLastCharacterFromCurInputTextComponent() override;
  void keyboardReturnPressed() override;

 protected:
  // The stage is built: the instructions come up, or the exercise begins at once when the student has turned
  // them off.
  void begin();
  virtual void nextQuestion() = 0;
  // All questions are answered. The results come once, when the game's end has been seen.
  void prepareReport();
  // The time for the score is over, whatever follows.
  void stopTimer();

  // Switches off what the present phase of the game doesn't allow; everything is on when it is called.
  virtual void applyPhase() {}
  bool isRunning() const { return isRunning_; }
  // At once, or when the exercise goes on.
  void whenRunning(const stage::Callback<>& step);
  // The same after so many ms.
  void afterPause(double milliseconds, const stage::Callback<>& step);
  // The one wait that can be ended: a new one replaces it. A popup holds it, and then it begins anew.
  void wait(double milliseconds, const stage::Callback<>& step);
  void endWait() { wait_ = nullptr; }

  int currentQuestionIndex() const { return exerciseVO->currentQuestionIndex; }
  int totalNumOfQuestions() const { return static_cast<int>(exerciseVO->number_of_questions); }
  bool isThereAnotherQuestion() const { return currentQuestionIndex() < totalNumOfQuestions() - 1; }
  // What the toolbar shows.
  void updateExerciseVO();
  // The game's description, and this text below it.
  void generateReportHeader(const std::string& additionalText);

  void lockToolbar();
  void unlockToolbar();

  // The recordings one after another, without those that are missing. The step follows when the voice has
  // ended, whatever has broken it off.
  void speak(const std::vector<stage::Ref<stage::Sound>>& recordings, const stage::Callback<>& then = {});
  static stage::Ref<stage::Sound> recording(std::string_view word);
  void hearCorrect();
  void hearWrong();

  common::SharedMasterExerciseVO* exerciseVO = nullptr;
  // There may be more than are asked.
  std::vector<common::SpellingQuestionObject> questionsArray;
  common::SpellingQuestionObject curQuestion;
  // Whether the student is given time to see the end of the last question.
  bool enableEndDelay = true;

 private:
  void showPopup(const std::string& text, const char* voice);
  void closePopup();
  void onPopupHeard();
  // The module's own top, below the messages of the launcher.
  stage::Container* popupLayer();
  void startExercise();
  void showResults();
  void watchLauncher();
  bool isBelowLaunchersPopup() const;
  void onVoiceEnd();

  common::PopupSlot popup_;
  std::vector<stage::Callback<>> heldSteps_;
  stage::Ref<common::QMTimer> wait_;
  stage::Callback<> afterVoice_;
  bool isRunning_ = false;
  bool isInBackground_ = false;
  bool isHeldByLauncher_ = false;
  bool isFirstRun_ = true;
  bool timeIsOver_ = false;
  bool isReported_ = false;
  bool isToolbarLocked_ = false;
};

}  // namespace spelling
