/*
 * Runs an exercise from its instructions to its results and holds it while a popup is up.
 * isRunning_ is the switch for everything: whenRunning() makes a step at once or stores it in
 * heldSteps_, and enable() makes the stored ones. Voices, delays and waits lead their steps
 * through it or stop with it. setupMe() must come before begin(), as popups and score work on the
 * record it stores. Subclasses supply the questions, and call prepareReport() at the end.
 */
#include "spelling/games/SpellingExerciseShell.h"

#include "common/frame/QMLobby.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/tools/events/ExerciseEvent.h"
#include "common/tools/events/PopupEvent.h"
#include "common/tools/sound/SoundManager.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/popups/NotificationPopupView.h"
#include "spelling/games/HelperCharacterBitmapComponent.h"
#include "stage/time/Timers.h"

namespace spelling {

using common::ExerciseEvent;
using common::NotificationPopupView;
using common::SoundConsts;
using common::SoundEffectConsts;

namespace {

constexpr double END_DELAY = 2000;

}  // namespace

std::string_view SpellingExerciseShell::viewName() const { return common::ViewNamesConsts::EXERCISE_VIEW; }

void SpellingExerciseShell::setupMe(common::SharedMasterExerciseVO& exercise) {
  exerciseVO = &exercise;
  exercise.beginReport();
  // Stands before the first question, so isThereAnotherQuestion() is true from the start if there
  // is at least one.
  exercise.currentQuestionIndex = -1;
  exercise.correctCount = exercise.wrongCount = 0;
  questionsArray = exercise.questionsArray;
}

void SpellingExerciseShell::precacheSoundEffects() {
  QMView::precacheSoundEffects();
  static constexpr common::ExerciseSound SOUNDS[] = {
      {"assets.soundeffectsexercise.SFX_ExerciseCorrectDing", SoundEffectConsts::FEEDBACK_CORRECT},
      {"assets.soundeffectsexercise.SFX_ExerciseWrongDing", SoundEffectConsts::FEEDBACK_WRONG}};
  soundManager().addToSFXLibrary(SOUNDS);
}

// ---- From the instructions to the report

void SpellingExerciseShell::begin() {
  addEventListener(HelperCharacterBitmapComponent::HELPER_CLICKED, this,
                   &SpellingExerciseShell::showInstructionPopup);
  addEventListener(stage::Event::ENTER_FRAME, this, &SpellingExerciseShell::watchLauncher);
  sendEvent(ExerciseEvent::ALL_EXERCISE_ASSETS_HAVE_BEEN_RIPPED_AND_CREATED);
  // Here the exercise isn't started yet: closePopup() does it, as isFirstRun_ is still set.
  if (common::QMStaticVars::autoShowExerciseInstructions()) return showInstructionPopup();
  enable();
  startExercise();
}

void SpellingExerciseShell::startExercise() {
  // Cleared first, so that closing a later popup goes on with the exercise and doesn't start it
  // again.
  isFirstRun_ = false;
  sendEvent(ExerciseEvent::START_EXERCISE);
  nextQuestion();
}

void SpellingExerciseShell::prepareReport() {
  // Further calls end here, so the results can't be asked for twice.
  if (std::exchange(isReported_, true)) return;
  updateExerciseVO();
  stopTimer();
  // On both ways the results pass through whenRunning(), so they don't appear while a popup holds
  // the exercise.
  const stage::Callback<> end{this, &SpellingExerciseShell::showResults};
  if (enableEndDelay)
    afterPause(END_DELAY, end);
  else
    whenRunning(end);
}

// From here on popups tell of the saving, and nothing is played that they could hold.
void SpellingExerciseShell::showResults() {
  removeEventListener(stage::Event::ENTER_FRAME, this, &SpellingExerciseShell::watchLauncher);
  sendEvent(ExerciseEvent::SHOW_RESULTS);
}

void SpellingExerciseShell::stopTimer() {
  // From now on enable() no longer sends ENABLE_TOOLBAR, so a popup closed after the end doesn't
  // bring the toolbar back.
  timeIsOver_ = true;
  sendEvent(ExerciseEvent::STOP_TIMER);
}

void SpellingExerciseShell::clearViewData() {
  // Steps that are held, waiting or due after a voice are dropped, not made.
  popup_.clear();
  heldSteps_.clear();
  endWait();
  afterVoice_ = nullptr;
  QMView::clearViewData();
}

// ---- Popups

void SpellingExerciseShell::showInstructionPopup() {
  showPopup(exerciseVO->instructions, SoundConsts::SA_INSTRUCTION);
}

void SpellingExerciseShell::showInfoPopup() { showPopup(exerciseVO->infoText, SoundConsts::SA_INFO); }

void SpellingExerciseShell::showPopup(const std::string& text, const char* voice) {
  // Comes first: with isRunning_ false, the step passed to whenRunning() below is held until the
  // popup closes.
  disable();
  hideKeyboard();
  popup_.open(stage::make<NotificationPopupView>(NotificationPopupView::TIP, text), popupLayer())
      ->addEventListener(common::PopupEvent::OK_CLICK, this, &SpellingExerciseShell::closePopup);
  // Takes the step of the voice that is being broken off out of afterVoice_. Left there, it would
  // be taken for the step of the popup's own recording.
  whenRunning(std::exchange(afterVoice_, {}));
  speak({recording(voice)});
  // Replaces the onVoiceEnd() that speak() has just set, so it must follow that call. If there is
  // no recording, nothing is played and the popup stays until OK.
  setVocalPlaylistCompleteFunc({this, &SpellingExerciseShell::onPopupHeard});
}

// Whoever was just about to press OK would hit what lies below it. Below a question it waits for OK.
void SpellingExerciseShell::onPopupHeard() {
  if (isHeldByLauncher_) return;
  if (popup_.popup()) common::SecondTap::ignoreEverywhere(stage());
  closePopup();
}

void SpellingExerciseShell::closePopup() {
  // OK and the end of the voice both lead here, and whichever comes second finds no popup.
  if (!popup_.popup()) return;
  stopPlayingVocalPlaylist();
  popup_.clear();
  // Runs the held steps, and must come before startExercise() so that the first question finds the
  // exercise running.
  enable();
  if (isFirstRun_) startExercise();
}

// Climbs to the nearest QMLobby above, or to the topmost container if there is none.
stage::Container* SpellingExerciseShell::popupLayer() {
  stage::Container* layer = this;
  while (layer->parent() && !dynamic_cast<common::QMLobby*>(layer)) layer = layer->parent();
  return layer;
}

// ---- Running and being held

void SpellingExerciseShell::enable() {
  // Set before the held steps are made, or whenRunning() would only store them again.
  isRunning_ = true;
  if (!timeIsOver_) sendEvent(ExerciseEvent::ENABLE_TOOLBAR);
  QMView::enable();
  // Follows QMView::enable(), since it switches off again what the phase doesn't allow.
  applyPhase();
  if (wait_ && !wait_->running()) wait_->start();
  // The list is emptied before the loop. If one step opens a popup, the steps after it go back
  // into the list in their old order and wait for the next enable().
  for (const auto& step : std::exchange(heldSteps_, {})) whenRunning(step);
}

void SpellingExerciseShell::disable() {
  isRunning_ = false;
  if (wait_) wait_->stop();
  sendEvent(ExerciseEvent::DISABLE_TOOLBAR);
  QMView::disable();
}

void SpellingExerciseShell::deactivate() {
  isInBackground_ = true;
  QMView::deactivate();
}

void SpellingExerciseShell::reactivate() {
  isInBackground_ = false;
  QMView::reactivate();
}

void SpellingExerciseShell::watchLauncher() {
  // Looked at on every frame, but acted on only when the state has changed. In the background the
  // last known state stands until the view is active again.
  if (isInBackground_ || isHeldByLauncher_ == isBelowLaunchersPopup()) return;
  isHeldByLauncher_ = !isHeldByLauncher_;
  // The exercise's own popup holds it already.
  if (!popup_.popup()) isHeldByLauncher_ ? disable() : enable();
}

// A module that runs alone shows them itself.
bool SpellingExerciseShell::isBelowLaunchersPopup() const {
  // Any lobby above counts, not just the nearest.
  for (const stage::Container* above = parent(); above; above = above->parent())
    if (const auto* lobby = dynamic_cast<const common::QMLobby*>(above); lobby && lobby->isPopupShown())
      return true;
  return false;
}

void SpellingExerciseShell::whenRunning(const stage::Callback<>& step) {
  if (isRunning_)
    step();
  else
    heldSteps_.push_back(step);
}

void SpellingExerciseShell::afterPause(double milliseconds, const stage::Callback<>& step) {
  // The delay itself isn't held. A popup open from 500 to 1500 ms doesn't change a delay of 2000
  // ms; one still open at 2000 ms keeps the step back until it closes.
  stage::Timers::instance().callLater(milliseconds, {this, [this, step] { whenRunning(step); }});
}

void SpellingExerciseShell::wait(double milliseconds, const stage::Callback<>& step) {
  const auto end = [this, step] {
    // Ended before the step is made, so that a step which calls wait() again keeps its new timer.
    endWait();
    step();
  };
  wait_ = stage::make<common::QMTimer>(milliseconds, 1, stage::Callback<>(), stage::Callback<>(this, end));
  // A wait made under a popup is started by enable().
  if (isRunning_) wait_->start();
}

void SpellingExerciseShell::appendCharacterToCurInputTextComponent(const std::string& character) {
  // Keys pressed while the exercise is held are dropped, not made up for later.
  if (isRunning_) QMView::appendCharacterToCurInputTextComponent(character);
}

void SpellingExerciseShell::deleteLastCharacterFromCurInputTextComponent() {
  if (isRunning_) QMView::deleteLastCharacterFromCurInputTextComponent();
}

void SpellingExerciseShell::keyboardReturnPressed() {
  if (isRunning_) QMView::keyboardReturnPressed();
}

// ---- Record and toolbar

void SpellingExerciseShell::updateExerciseVO() {
  // The record is filled before the event goes out, because the toolbar reads its texts there.
  exerciseVO->currentCorrectAnswer = curQuestion.word;
  exerciseVO->currentSentence = curQuestion.sentence;
  sendEvent(ExerciseEvent::UPDATE_TOOLBAR);
}

void SpellingExerciseShell::generateReportHeader(const std::string& additionalText) {
  exerciseVO->reportHeader = exerciseVO->description + "\n\n" + additionalText + "\n";
}

void SpellingExerciseShell::lockToolbar() {
  // Remembered as well as sent, so that the mediator can repeat it to a toolbar that is ready only
  // later.
  isToolbarLocked_ = true;
  sendEvent(ExerciseEvent::LOCK_TOOLBAR);
}

void SpellingExerciseShell::unlockToolbar() {
  isToolbarLocked_ = false;
  sendEvent(ExerciseEvent::UNLOCK_TOOLBAR);
}

// ---- Sound

void SpellingExerciseShell::speak(const std::vector<stage::Ref<stage::Sound>>& recordings,
                                  const stage::Callback<>& then) {
  stopPlayingVocalPlaylist();
  for (const auto& each : recordings) addToVocalPlaylist(each);
  setVocalPlaylistCompleteFunc({this, &SpellingExerciseShell::onVoiceEnd});
  // Without a new step, one that is still pending stays and follows this voice instead. A new step
  // takes its place.
  if (then) afterVoice_ = then;
  if (soundManager().vocalPlaylistLength() > 0) return startPlayingVocalPlaylist();
  // Nothing to play, so no end will be reported and the step is due now.
  whenRunning(std::exchange(afterVoice_, {}));
}

void SpellingExerciseShell::onVoiceEnd() {
  sendEvent(ExerciseEvent::PLAYLIST_COMPLETE);
  // afterVoice_ is emptied before the step is made, so a step that speaks again can leave its own
  // follower there.
  whenRunning(std::exchange(afterVoice_, {}));
}

stage::Ref<stage::Sound> SpellingExerciseShell::recording(std::string_view word) {
  return common::DownloadedAssetsVO::getInstance().retrieveSound(word);
}

void SpellingExerciseShell::hearCorrect() { soundManager().playSFX(SoundEffectConsts::FEEDBACK_CORRECT); }
void SpellingExerciseShell::hearWrong() { soundManager().playSFX(SoundEffectConsts::FEEDBACK_WRONG); }

}  // namespace spelling
