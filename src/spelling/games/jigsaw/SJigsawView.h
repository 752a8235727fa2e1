#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "spelling/games/SpellingShell.h"
#include "spelling/games/jigsaw/SJigsawComponent.h"

namespace spelling {

// Jigsaw: all words lie cut in two on wooden planks. The student joins two of them to the heard word.
class SJigsawView : public SpellingShell {
 public:
  SJigsawView();

 protected:
  void setupStage() override;
  void startQuestion() override;
  int calcTextSize() const override;
  void applyPhase() override { enableKeyboardManager(); }
  void defaultKeyboardReturnFunc() override { mark(); }

 private:
  using Plank = SJigsawComponent;
  using Halves = std::array<std::string, 2>;

  static Halves cut(const std::string& word);
  void createPlanks(Plank::Side side, std::vector<stage::Point> places);

  void onPlankClicked(const stage::Event& event);
  void onPlankArrived();
  void mark();
  void onJoined();
  void replaceBorrowed(const Plank& played);
  // Where the present word is written when it is solved.
  stage::Rectangle rowInColumn();
  void onStored();
  void onRefused();

  // As they were cut.
  std::vector<Halves> halves_;
  // Those of solved words are locked.
  std::vector<stage::Ref<Plank>> planks_;
  // One of each side, on its way to the meeting point or there.
  std::array<stage::Ref<Plank>, 2> chosen_;
  stage::Ref<common::ButtonComponent> markBtn_;
  bool isMarking_ = false;
};

}  // namespace spelling
