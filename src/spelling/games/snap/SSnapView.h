#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "spelling/games/SpellingShell.h"
#include "spelling/games/snap/SpellingBaconSpriteComponent.h"
#include "spelling/games/snap/SpellingPegsSpriteComponent.h"
#include "spelling/games/snap/SpellingWantedPosterSpriteComponent.h"

namespace spelling {

// Word Snap: pairs of words come and go, and Snap is pressed when both are the same. A question lasts until
// such a pair was caught or has escaped.
class SSnapView : public SpellingShell {
 public:
  SSnapView();

  // Whether both words are the same.
  bool isMatch() const { return pair_.first == pair_.second; }

 protected:
  void setupStage() override;
  void startQuestion() override;

  void applyPhase() override { enableKeyboardManager(); }
  void defaultKeyboardReturnFunc() override { onSnap(); }

 private:
  void createCharacters();
  void createSnapButton();
  void layNet();

  void showPair();
  void choosePair();
  const std::string& randomWord() const;
  std::string pairText() const { return pair_.first + "/" + pair_.second; }

  void onSnap();
  void onNotSnapped();
  void leave(const char* baconsWay, void (SSnapView::*next)());

  stage::Ref<common::AnimatedSpriteComponent> net_;
  stage::Ref<SpellingBaconSpriteComponent> bacon_;
  stage::Ref<SpellingWantedPosterSpriteComponent> poster_;
  stage::Ref<SpellingPegsSpriteComponent> pegs_;
  // Shown as long as Snap may be pressed.
  stage::Ref<common::ButtonComponent> snapBtn_;
  // On the poster, and on Bacon's sign
  std::pair<std::string, std::string> pair_;
  int numOfPairsSinceLastMatch_ = 0;
};

}  // namespace spelling
