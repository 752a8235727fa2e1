/*
 * Runs the tutorial from tables of pieces, each with a mask of the kinds of slide on which it is
 * visible. All pieces are made once, and show() then only hides or reveals them and moves the
 * monster and the cover. Buttons, dots and clicks on the pictures change slides through showSlide,
 * which keeps slide_ within its range and picks the kind. Closing either removes the whole
 * tutorial or, for a student without any list, leaves the panel that offers it again.
 */
#include "customspelling/view/tutorial/CSTutorialManager.h"

#include <algorithm>

#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "customspelling/records/CSModuleVO.h"
#include "stage/input/PointerEvent.h"

namespace customspelling {

using common::ButtonComponent;
using common::DarkCoverComponent;
using Me = CSTutorialManager;

namespace {

// In design units.
constexpr double MONSTER_SIZE = 0.632;
constexpr double PANEL_Y = 587;
constexpr double PANEL_RISE = 160;
constexpr double TWEEN_UP_DUR = 0.7;
constexpr stage::Point DOTS_PLACE = {443, 534};
constexpr double DOTS_SPACING = 9;
constexpr double DOTS_WIDTH = 138;

}  // namespace

const Me::Piece Me::BACKINGS[] = {
    {"CSTutorialManager.WelcomeBacking", "CSWelcomeBacking", {202, 64}, WELCOME},
    {"CSTutorialManager.FinishBacking", "CSFinishBacking", {186, 167}, FINISH},
    {"CSTutorialManager.RepeatBacking", "CSRepeatBacking", {297, 215}, REPEAT},
};

// The order matters: createPieces takes the first entry as picture_ and the second as panel_.
const Me::Piece Me::CLIPS[] = {
    {"CSTutorialManager.TutorialSlide", "CSTutorialSlide", {126, 50}, CONTENT},
    {"CSTutorialManager.TutorialPanel", "CSTutorialPanel", {203, PANEL_Y}, CONTENT},
};

// Entries with the same title must have the same handler, because onClick stops at the first title
// that matches. The three close buttons differ only in place and kind of slide.
const Me::Piece Me::BUTTONS[] = {
    {"CSTutorialManager.WelcomeBtn", "CSWelcomeBtn", {240, 527}, WELCOME, &Me::next},
    {"CSTutorialManager.FinishBtn", "CSFinishBtn", {297, 340}, FINISH, &Me::close},
    {"CSTutorialManager.WatchAgainBtn", "CSWatchAgainBtn", {453, 430}, FINISH, &Me::watchAgain},
    {"CSTutorialManager.RepeatBtn", "CSRepeatBtn", {408, 388}, REPEAT, &Me::next},
    // On the corner of each slide.
    {"CSTutorialManager.CloseBtn", "CSPopupCloseBtn", {812, 44}, WELCOME, &Me::close},
    {"CSTutorialManager.CloseBtn", "CSPopupCloseBtn", {876, 30}, CONTENT, &Me::close},
    {"CSTutorialManager.CloseBtn", "CSPopupCloseBtn", {848, 146}, FINISH, &Me::close},
    {"CSTutorialManager.BackBtn", "CSTutorialPrevBtn", {202, 520}, CONTENT | FINISH, &Me::back},
    {"CSTutorialManager.NextBtn", "CSTutorialNextBtn", {724, 520}, CONTENT, &Me::next},
};

void CSTutorialManager::setupCSTutorialManager(common::SpriteRipper* spriteRipper,
                                               double xOfCoverBesideLists) {
  isAnimated = true;
  drawFrom(spriteRipper);
  coverXBesideLists_ = xOfCoverBesideLists;
  // Has to come before show(), which uses the cover, the monster and the pieces.
  createPieces();
  addEventListener(ButtonComponent::CLICK, this, &CSTutorialManager::onClick);
  addEventListener(CSNavDotsComponent::NAV_DOT_SELECTED, this, &CSTutorialManager::onDotSelected);
  show(CSModuleVO::getInstance().alreadyShownTutorial ? REPEAT : WELCOME);
}

// From the back to the front.
void CSTutorialManager::createPieces() {
  pictures()->ripSprite(art("DarkCoverAsset"), DarkCoverComponent::DARK_COVER);
  cover_ = stage::make<DarkCoverComponent>();
  cover_->setupDarkCoverComponent(pictures());
  cover_->showMe();
  // Kept because show() moves the cover aside for the small panel and must be able to put it back.
  coverX_ = cover_->x();
  addComponent(cover_);

  for (const Piece& piece : BACKINGS)
    pieces_.emplace_back(
        createStaticSprite(piece.title, art(piece.libraryClass), piece.place.x, piece.place.y),
        piece.shownOn);
  for (const Piece& piece : CLIPS) {
    const auto clip =
        createAnimatedSprite(piece.title, art(piece.libraryClass), piece.place.x, piece.place.y);
    clip->freezeAnim();
    // The pictures show buttons that a child wants to press.
    clip->addEventListener(stage::PointerEvent::CLICK, this, &CSTutorialManager::next);
    pieces_.emplace_back(clip, piece.shownOn);
    (picture_ ? panel_ : picture_) = clip;
  }
  // showContent stops and restarts this tween, so it has to exist before the first content slide.
  panel_->enableTween(TWEEN_UP_DUR);
  panel_->tween()->setEasing(stage::easing::backOut);
  monster_ = stage::make<CSWordMonsterComponent>();
  monster_->setupWordMonsterComponent(pictures(), MONSTER_SIZE);
  addComponent(monster_);

  for (const Piece& piece : BUTTONS)
    pieces_.emplace_back(createButton(piece.title, art(piece.libraryClass), piece.place.x, piece.place.y),
                         piece.shownOn);
  dots_ = stage::make<CSNavDotsComponent>();
  // One dot for each content slide and one for the end, six in all; the welcome has none.
  dots_->setupCSNavDotsComponent(pictures(), NUM_CONTENT_SLIDES + 1, DOTS_SPACING, DOTS_WIDTH);
  dots_->setPosition(placeOnGround(DOTS_PLACE.x, DOTS_PLACE.y));
  addComponent(dots_);
  pieces_.emplace_back(dots_, CONTENT | FINISH);
}

void CSTutorialManager::onClick(stage::Event& event) {
  event.stopPropagation();
  const auto* clicked = dynamic_cast<const ButtonComponent*>(event.target());
  for (const Piece& button : BUTTONS)
    if (clicked && clicked->name() == button.title) return (this->*button.onClick)();
}

// Dot 0 stands for slide 1, as slide 0 has no dot, and dot 5 for slide 6, the end.
void CSTutorialManager::onDotSelected(const common::CustomEvent& event) {
  showSlide(event.eventBody().toInteger() + 1);
}

// Slides run from 0 to 6: 0 is the welcome, 1 to 5 are content and 6 is the end. Steps beyond that
// are held back, so next() on slide 6 stays there. Going back from slide 1 gives the welcome, even
// if the tutorial was started from the small panel.
void CSTutorialManager::showSlide(int slide) {
  slide_ = std::clamp(slide, 0, NUM_CONTENT_SLIDES + 1);
  if (slide_ == 0) return show(WELCOME);
  dots_->lockDot(slide_ - 1);
  if (slide_ > NUM_CONTENT_SLIDES) return show(FINISH);
  show(CONTENT);
  showContent();
}

// Sets both clips to the slide's picture, 0 for slide 1 up to 4 for slide 5, and lets the panel
// rise into place again.
void CSTutorialManager::showContent() {
  for (const auto& clip : {picture_, panel_}) clip->overrideCurAnimFrame(slide_ - 1);
  // Worked out from the constant and not from the panel's present y, which may be halfway through
  // a rise.
  const double restingY = translateY(PANEL_Y);
  // On quick clicks the last rise may still be running and would go on moving the panel.
  panel_->tween()->stop();
  panel_->setY(restingY + PANEL_RISE * scaleAmount());
  panel_->tweenYto(restingY);
}

// Each kind is a single bit, so a piece is visible if its mask has that bit. The dots have CONTENT
// | FINISH = 12: 12 & 4 is not zero on a content slide, while 12 & 1 is zero on the welcome. The
// monster and the cover are not among the pieces and stay for every kind. A new kind also needs a
// place for the monster, or at() throws.
void CSTutorialManager::show(Kind kind) {
  static const std::map<Kind, stage::Point> MONSTER_PLACES = {
      {WELCOME, {735, 470}}, {REPEAT, {851, 360}}, {CONTENT, {843, 562}}, {FINISH, {750, 340}}};
  for (const auto& [piece, shownOn] : pieces_) piece->setVisible(shownOn & kind);
  const stage::Point& place = MONSTER_PLACES.at(kind);
  monster_->setPosition(placeOnGround(place.x, place.y));
  cover_->setX(kind == REPEAT ? coverXBesideLists_ : coverX_);
}

// Without any list the tutorial stays, as its small panel, and the flag makes a tutorial set up
// later start with that panel too.
void CSTutorialManager::close() {
  if (CSModuleVO::getInstance().hasAtLeastOneSpellingList()) return sendEvent(REMOVE_ME);
  CSModuleVO::getInstance().alreadyShownTutorial = true;
  // The panel's button calls next(), so this makes it start at slide 1. If the student closed
  // slide 3 and this stayed at 3, it would go on with slide 4.
  slide_ = 0;
  show(REPEAT);
}

}  // namespace customspelling
