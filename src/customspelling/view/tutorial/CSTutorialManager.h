#pragma once

#include <map>

#include "common/tools/events/CustomEvent.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/popups/DarkCoverComponent.h"
#include "customspelling/view/parts/CSWordMonsterComponent.h"
#include "customspelling/view/tutorial/CSNavDotsComponent.h"

namespace customspelling {

// The slide show in which the Word Monster explains the module: a welcome, five slides and an end. Who closes
// it without having any list is left with a small panel that offers it again, beside the panel for a new
// list.
class CSTutorialManager : public common::QMComponent {
 public:
  static constexpr int NUM_CONTENT_SLIDES = 5;
  // A plain event, when the student has closed it.
  static constexpr const char* REMOVE_ME = "CSTutorialManager.RemoveMe";

  // The dark cover leaves what is left of that x free when the small panel shows; in stage pixels.
  void setupCSTutorialManager(common::SpriteRipper* spriteRipper, double xOfCoverBesideLists);

 private:
  // Slide 0 is one of the first two.
  enum Kind { WELCOME = 1, REPEAT = 2, CONTENT = 4, FINISH = 8 };
  struct Piece {
    const char* title;
    const char* libraryClass;
    stage::Point place;
    int shownOn;
    // Of a button
    void (CSTutorialManager::*onClick)() = nullptr;
  };
  static const Piece BACKINGS[];
  static const Piece CLIPS[];
  static const Piece BUTTONS[];

  Ground ground() override { return {this, translatePoint(0, 0)}; }
  void createPieces();
  void show(Kind kind);
  void showSlide(int slide);
  void showContent();
  void onClick(stage::Event& event);
  void onDotSelected(const common::CustomEvent& event);
  void next() { showSlide(slide_ + 1); }
  void back() { showSlide(slide_ - 1); }
  void watchAgain() { showSlide(0); }
  void close();

  int slide_ = 0;
  double coverX_ = 0;
  double coverXBesideLists_ = 0;
  stage::Ref<common::DarkCoverComponent> cover_;
  stage::Ref<CSWordMonsterComponent> monster_;
  stage::Ref<common::AnimatedSpriteComponent> picture_;
  stage::Ref<common::AnimatedSpriteComponent> panel_;
  stage::Ref<CSNavDotsComponent> dots_;
  // With the kinds of slides on which they stand.
  std::vector<std::pair<stage::Ref<common::QMComponent>, int>> pieces_;
};

}  // namespace customspelling
