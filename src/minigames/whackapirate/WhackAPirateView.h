#pragma once

#include "minigames/shell/Chances.h"
#include "minigames/shell/MinigameShell.h"
#include "minigames/whackapirate/MalletComponent.h"
#include "minigames/whackapirate/PirateComponent.h"
#include "minigames/whackapirate/ThrownItemsComponent.h"

namespace minigames {

// Pirates look out from behind three rows of bushes, and the player whacks them before they throw something.
// More and more of them come, until the player has lost all lives.
class WhackAPirateView : public MinigameShell {
 public:
  static constexpr int TOTAL_LIVES = 5;

  WhackAPirateView();

 protected:
  void buildGame() override;
  void gameLoop() override;
  // Taps anywhere count, by finger or mouse.
  void createMultiTouchInputController() override;

 private:
  void createForegroundLayers();

  void whack();
  void createMallet(stage::Point place);
  void createPirates();
  void createPirate();
  stage::Point choosePiratePos() const;
  void checkForOverlappingPirates(PirateComponent& pirate);
  void stopWhenAllAreGone();

  void createItem(const stage::Event& event);
  void loseLives(const stage::Event& event);

  Chances pirates_;
  Chances items_;
  std::vector<stage::Ref<PirateComponent>> pirateAr_;
  std::vector<stage::Ref<ThrownItemsComponent>> itemsAr_;
  std::vector<stage::Ref<MalletComponent>> malletsAr_;
  // From the back to the front; the pirates of each stand behind its bushes.
  std::vector<stage::Ref<stage::Container>> rows_;
  int previousSecond_ = 0;
};

}  // namespace minigames
