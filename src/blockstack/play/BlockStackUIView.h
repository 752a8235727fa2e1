#pragma once

#include "arcade/play/UIShell.h"
#include "blockstack/play/PowerupCountDownComponent.h"

namespace blockstack {

// The bar over the game, with buttons for fingers; on a computer a line names the keys instead.
class BlockStackUIView : public arcade::UIShell {
 protected:
  void buildStage() override;
  void onButtonClick(const std::string& buttonName) override;
  void onUpdate(const std::string& key, const stage::Value& value) override;

 private:
  void createGameButtons();
  void createKeyText();

  stage::Ref<PowerupCountDownComponent> powerupCountDown_;
};

}  // namespace blockstack
