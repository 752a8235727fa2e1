#include "spelling/exercises/SpellingShell.h"

#include "common/consts/LayoutConsts.h"
#include "common/consts/SoundConsts.h"
#include "common/core/views/QMComponent.h"
#include "common/render/ExerciseAssetBuilder.h"
#include "common/render/SpriteRipper.h"
#include "common/tools/FontSizeTool.h"
#include "common/tools/soundtools/SoundManager.h"
#include "stage/library/Library.h"
#include "stage/values/Text.h"

namespace spelling {

using common::SpellingQuestionObject;

namespace {

const std::vector<common::FontSizeObject> FONT_SIZES = {{4, 30},  {8, 25},  {12, 20},
                                                        {16, 18}, {20, 15}, {30, 12}};

}  // namespace

// ---- The stage

void SpellingShell::precacheSoundEffects() {
  SpellingExerciseShell::precacheSoundEffects();
  precache(game_.sounds);
}

void SpellingShell::setupAssetBuilder() {
  assetBuilder = stage::make<common::ExerciseAssetBuilder>(game_.assetBuilderName, game_.assets);
  SpellingExerciseShell::setupAssetBuilder();
}

void SpellingShell::onStoreClassDefsSuccessful() {
  configToolbar();
  setupStage();
  begin();
}

void SpellingShell::configToolbar() {
  exerciseVO->enableWordButton = game_.enableWordButton;
  exerciseVO->enableSentenceButton = game_.enableSentenceButton;
  exerciseVO->displaySentencePopup = game_.displaySentencePopup;
}

void SpellingShell::setupStage() {
  ripAssets(game_.assets);
  contentStage_ = stage::make<stage::Container>();
  contentStage_->setName("ContentStage");
  contentStage_->setY(std::trunc(common::LayoutConsts::DEFAULT_TOOLBAR_HEIGHT * scaleAmount()));
  addChild(contentStage_);
}

SpellingShell::Ground SpellingShell::ground() {
  return {contentStage_ ? contentStage_.get() : this, translatePoint(0, 0)};
}

void SpellingShell::lockInputFocus() {
  for (const auto& component : componentsAr) component->lockInputFocus();
}

void SpellingShell::unlockInputFocus() {
  for (const auto& component : componentsAr) component->unlockInputFocus();
}

// ---- Questions

void SpellingShell::nextQuestion() {
  if (!isThereAnotherQuestion()) return prepareReport();
  curQuestion = questionsArray[++exerciseVO->currentQuestionIndex];
  exerciseVO->addReportOb(askedFor());
  isAnswered_ = false;
  startQuestion();
  updateExerciseVO();
}

void SpellingShell::defaultWrongAnswer(const std::string& answer) {
  if (!std::exchange(wrongAnswerChosenFirst_, true)) ++exerciseVO->wrongCount;
  exerciseVO->wrongAnswer(answer);
  updateExerciseVO();
}

void SpellingShell::updateScore() {
  if (!std::exchange(wrongAnswerChosenFirst_, false)) ++exerciseVO->correctCount;
  isAnswered_ = true;
  updateExerciseVO();
}

void SpellingShell::questionCompleted() { whenRunning({this, &SpellingShell::nextQuestion}); }

void SpellingShell::buildReportHeader(const std::string& additionalText, bool responseOnly) {
  std::string text = additionalText;
  for (int i = 0; i < totalNumOfQuestions(); ++i) text += questionsArray[i].word + ", ";
  generateReportHeader(text);
  if (responseOnly) exerciseVO->setToResponseOnlyMode();
}

// ---- Sound

std::vector<stage::Ref<stage::Sound>> SpellingShell::sentenceRecordings() const {
  std::vector<stage::Ref<stage::Sound>> recordings;
  for (const std::string& word : curQuestion.sentenceArray)
    if (const auto found = recording(word)) recordings.push_back(found);
  return recordings;
}

void SpellingShell::hearSentence() { speak(sentenceRecordings()); }

void SpellingShell::hearWordPlusSentence() {
  std::vector<stage::Ref<stage::Sound>> recordings = sentenceRecordings();
  const stage::Ref<stage::Sound> word = recording(curQuestion.word);
  if (word && !recordings.empty())
    recordings.insert(recordings.begin(), recording(common::SoundConsts::SA_AS_IN));
  if (word) recordings.insert(recordings.begin(), word);
  speak(recordings);
}

// ---- Words

int SpellingShell::calcTextSize() const {
  return common::FontSizeTool::chooseFontSize(getLongestWord(), FONT_SIZES);
}

int SpellingShell::getLongestWord() const {
  std::size_t longest = 0;
  for (const SpellingQuestionObject& question : questionsArray)
    longest = std::max(longest, stage::text::length(question.word));
  return static_cast<int>(longest);
}

bool SpellingShell::sortOnWord(const SpellingQuestionObject& a, const SpellingQuestionObject& b) {
  return stage::text::before(stage::text::lowerCase(a.word), stage::text::lowerCase(b.word));
}

}  // namespace spelling
