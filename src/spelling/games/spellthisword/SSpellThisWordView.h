#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "spelling/games/TypedAnswerView.h"
#include "spelling/games/spellthisword/SFloatingJellypusComponent.h"
#include "spelling/games/spellthisword/SFloatingPenguinComponent.h"
#include "spelling/games/spellthisword/SSTWInputBubbleComponent.h"

namespace spelling {

// Spell This Word: Jellypus pulls a penguin under, and the heard word is typed into its speech bubble. Each
// word has one try.
class SSpellThisWordView : public TypedAnswerView {
 public:
  SSpellThisWordView();

 protected:
  void createBackground(stage::LibraryClass* backgroundAssetClass) override;
  void setupStage() override;
  void startQuestion() override;

  void mark(const std::string& answer) override;
  void continueExercise() override;

 private:
  void createPenguins();
  void createBubble();
  int inputFontSize() const;

  void onPenguinDraggedUnder();
  void openBubble();

  stage::Ref<SFloatingJellypusComponent> jellypus_;
  // In the order in which they are taken, the last one first.
  std::vector<stage::Ref<SFloatingPenguinComponent>> unselectedPenguinsAr_;
  stage::Ref<SSTWInputBubbleComponent> bubble_;
  stage::Ref<common::ButtonComponent> continueBtn_;
};

}  // namespace spelling
