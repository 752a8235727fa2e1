#pragma once

#include "common/widgets/text/FteTextComponent.h"
#include "spelling/games/SpellingShell.h"
#include "spelling/games/wordbuilder2/STotemSpriteComponent.h"

namespace spelling {

// Word Builder 2: stone statues rise out of a river, one for each letter of the heard word, which is typed
// onto them. Its letters are scattered above.
class SWordBuilder2View : public SpellingShell {
 public:
  SWordBuilder2View();

 protected:
  double ripScale(const common::ExerciseAsset& asset) const override;
  void setupStage() override;
  void startQuestion() override;
  // A popup has closed the keyboard.
  void applyPhase() override;
  // Each press is an answer.
  bool takesRepeatedLetters() const override { return false; }

 private:
  using Totem = STotemSpriteComponent;
  using Tile = common::FteTextComponent;

  double totemScale() const;
  void createTotems();

  void raiseTotems();
  void scatterLetters();
  bool isOrderUnwanted() const;
  void placeFreely(Tile& tile);

  // The first one without its letter; none when the word is complete.
  Totem* nextTotem() const;
  void askForNextLetter();
  void onCorrectAnswer(const stage::Event& event);
  void onWrongAnswer(const stage::Event& event);
  void onWordComplete();

  std::vector<stage::Ref<Totem>> totems_;
  std::vector<stage::Ref<Tile>> tiles_;
};

}  // namespace spelling
