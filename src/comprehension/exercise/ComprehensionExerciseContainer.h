#pragma once

#include "common/pages/VerticalDropTabs.h"
#include "comprehension/exercise/ExtractTab.h"
#include "comprehension/exercise/QuestionManager.h"

namespace comprehension {

// The two tabs of an exercise: the reading text drops over the questions, if there is one. Its own events
// bubble.
class ComprehensionExerciseContainer : public common::VerticalDropTabs {
 public:
  // The text begins to drop, or to go up.
  static constexpr const char* EVENT_SHOW_EXTRACT = "ComprehensionExerciseContainer.SHOW_EXTRACT";
  static constexpr const char* EVENT_HIDE_EXTRACT = "ComprehensionExerciseContainer.HIDE_EXTRACT";
  static constexpr const char* EVENT_EXIT_BUTTON = ExtractTab::EVENT_EXIT_BUTTON;

  // The exercise is that of CompreModuleVO.
  void setupComponent(common::SpriteRipper* spriteRipper);
  QuestionManager& questions() const { return *questions_; }

 private:
  void createExtractTab();
  void createExitButton();
  void onTransitionStart();

  stage::Ref<QuestionManager> questions_;
  stage::Ref<ExtractTab> extractTab_;
};

}  // namespace comprehension
