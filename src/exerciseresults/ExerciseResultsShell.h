#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/text/FteTextComponent.h"

namespace exerciseresults {

// Base of the results screens: the trophy, the ways on and the texts that all of them show. The first button
// that is pressed counts, the others are dead from then on; it tells of itself by an ExerciseEvent.
class ExerciseResultsShell : public common::QMView {
 public:
  std::string_view viewName() const override { return common::ViewNamesConsts::EXERCISE_RESULTS_VIEW; }

  // Builds the screen and enables it. Its mediator calls it once.
  virtual void setup() = 0;
  // Silent when the voice could not be had.
  void playTrophyVocal();

 protected:
  static constexpr std::uint32_t DARK_GREY = 0x3E484F;

  using Button = stage::Ref<common::ButtonComponent>;

  // Each screen has its own pictures of these. Places are in design units.
  Button createExitBtn(stage::LibraryClass* asset, const stage::Point& place);
  Button createRepeatBtn(stage::LibraryClass* asset, const stage::Point& place);
  // None when the wheel may not be spun.
  Button createPrizeWheelBtn(stage::LibraryClass* asset, const stage::Point& place);
  void createTrophy(stage::LibraryClass* asset, const stage::Point& place);
  // With a plus before each.
  void createEarnings(const stage::Point& credits, const stage::Point& points);
  void createNameTag(const stage::Point& place, double fontSize, double maxWidth);

 private:
  Button createBtn(std::string_view name, stage::LibraryClass* asset, const stage::Point& place,
                   const char* event);

  bool aButtonHasBeenClicked_ = false;
};

}  // namespace exerciseresults
