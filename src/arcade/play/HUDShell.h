#pragma once

#include <span>

#include "arcade/play/HUDComponent.h"
#include "arcade/screens/ArcadeShell.h"

namespace arcade {

// One value of a HUD: its key in the game manager's records, and how it is shown.
struct HUDItem {
  const char* key;
  // An icon's name in the HUD's ripper, or a word. None for a value that is not shown.
  const char* iconOrLabel = nullptr;
  const char* delimiter = ":";
  double maxValueWidth = 60;
  double fontSize = 30;
  std::string (*format)(double value) = stage::numberText;
};

// Base of the row of values over a game. A game gives the table of its items, and rips its icons in
// ripSprites(). The pointer passes through it.
class HUDShell : public ArcadeShell {
 public:
  explicit HUDShell(std::span<const HUDItem> items);

  // With what the game manager has told in a step.
  void update(const stage::Value& values);

 protected:
  void buildStage() override;

 private:
  std::span<const HUDItem> items_;
  std::map<std::string, stage::Ref<HUDComponent>, std::less<>> components_;
};

}  // namespace arcade
