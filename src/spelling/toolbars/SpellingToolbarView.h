#pragma once

#include "common/tools/TimeTool.h"
#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"

namespace spelling {

// The strip above every spelling exercise: what was right and wrong, how far it is, the clock, and the
// buttons for help. It reads the exercise record, and writes into it how long the exercise took.
class SpellingToolbarView : public common::QMView {
 public:
  static constexpr const char* EXIT_EXERCISE = "exitExercise";
  static constexpr const char* REPEAT_WORD = "repeatWord";
  static constexpr const char* HEAR_SENTENCE = "hearSentence";
  static constexpr const char* SHOW_INFO_POPUP = "showInfoPopup";
  // The clock has run for an hour without a break, and has stopped.
  static constexpr const char* SHOW_EXERCISE_TIMEOUT_QUERY = "showExerciseTimeoutQuery";

  SpellingToolbarView() { allowedToClearSoundManager = false; }

  std::string_view viewName() const override;
  void setupMe();

  // The clock counts from here on; before, the other two do nothing.
  void startExercise();
  void stopTimer();
  void resumeTimer();
  void exerciseCompleted();
  bool isCompleted() const { return isCompleted_; }

  void updateToolbar();
  // The buttons for word and sentence, as far as the game has them.
  void lockMe();
  void unlockMe();
  // Nothing is spoken any more.
  void soundFinished();

  void clearViewData() override;

 protected:
  // It stays at the top of every screen.
  Ground ground() override { return {this, {translateX(0), 0}}; }

 private:
  using Sprite = stage::Ref<common::StaticSpriteComponent>;
  using Text = stage::Ref<common::FteTextComponent>;

  stage::Ref<common::ButtonComponent> addButton(const char* title, double x, bool canBeDeactivated = false);
  Sprite addSprite(const char* title, const char* libraryClass, double x, double y);
  Sprite addHangingSprite(const char* title, const char* libraryClass);

  void onButtonClick(const stage::Event& event);
  void onAbcClick();
  void onSentenceClick();
  void writeSentence(const std::string& sentence);
  void hideHangingSprites();

  bool isCompleted_ = false;
  stage::Ref<common::ButtonComponent> wordBtn_;
  stage::Ref<common::ButtonComponent> sentenceBtn_;
  Sprite progressBar_;
  Sprite abcPopup_;
  Sprite sentencePopup_;
  Text sentenceText_;
  Text questionText_;
  Text correctText_;
  Text wrongText_;
  stage::Ref<common::TimeTool> timeTool_;
  bool sentencePopupIsAllowed_ = false;
  int shownQuestion_ = 0;
};

}  // namespace spelling
