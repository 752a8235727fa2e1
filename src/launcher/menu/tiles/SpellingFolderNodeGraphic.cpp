/*
 * Puts a tile together from a face, a title, a small progress bar and a trophy. The bar and the
 * trophy register at the node themselves and fill in when its scores come. A node that is a single
 * list also gets a button, whose tap is sent on as an event that carries what a popup of the words
 * needs.
 */
#include "launcher/menu/tiles/SpellingFolderNodeGraphic.h"

#include "common/widgets/buttons/ButtonComponent.h"
#include "launcher/menu/nodes/Folders.h"
#include "launcher/menu/tiles/AnimatedProgressBar.h"
#include "launcher/menu/tiles/TrophyComponent.h"

namespace launcher {

namespace {

// In design units, from the tile's corner
constexpr stage::Point TITLE = {12, 29};
constexpr stage::Point BAR = {12, 82};
constexpr stage::Point TROPHY = {146, 67};
// The negative y lifts the button 14 above the tile's top edge. The panes reserve the same
// HEADROOM, or their mask would cut it off.
constexpr stage::Point LIST_BUTTON = {161, -SpellingFolderNodeGraphic::HEADROOM};
constexpr double TITLE_MARGIN = 20;
constexpr int TITLE_LINES = 2;

}  // namespace

SpellingFolderNodeGraphic::SpellingFolderNodeGraphic(common::SpriteRipper* spriteRipper, DataMenuNode& node)
    : node_(&node) {
  const auto place = [](const stage::Point& at) { return translatePoint(at.x, at.y, false); };

  const auto face = stage::make<common::ButtonComponent>();
  face->setupButtonComponent(spriteRipper, SPELLING_FOLDER_PANEL_NAME);
  // Kept because the tile's width() and height() are those of the face; the button that stands out
  // doesn't count.
  face_ = face;
  addComponent(face);

  const auto title = stage::make<common::FteTextComponent>(0, 0, false, TITLE_LINES);
  title->setAutoTruncate(true);
  // The face is measured in stage pixels but maxWidth is in design units, so the scale is divided
  // out first: a face of 400 pixels at a scale of 2 gives 200 - 20 = 180.
  title->createTextFromString(node.title(), {.fontSize = 15,
                                             .maxWidth = face->width() / scaleAmount() - TITLE_MARGIN,
                                             .fontName = common::FontConsts::CFF_GOTHAM});
  title->setPosition(place(TITLE));
  addComponent(title);

  // Without the second argument the bar is the small one, 79 long, which ends well before the
  // trophy at 146.
  const auto progressBar = stage::make<AnimatedProgressBar>(spriteRipper);
  progressBar->setPosition(place(BAR));
  // Registered at the node before the bar is added; the bar stays empty until the scores come.
  progressBar->waitForScoresOf(node);
  addComponent(progressBar);

  const auto trophy = stage::make<TrophyComponent>();
  trophy->setupTrophyComponent(spriteRipper);
  trophy->setPosition(place(TROPHY));
  trophy->waitForScoresOf(node);
  addComponent(trophy);

  // A folder of lists has no single list of words to show, so it gets no button and listTap_ stays
  // null.
  if (dynamic_cast<SpellingListFolderNode*>(&node)) addListPopupBtn(spriteRipper);
}

void SpellingFolderNodeGraphic::addListPopupBtn(common::SpriteRipper* spriteRipper) {
  const auto button = stage::make<common::AnimatedSpriteComponent>();
  button->setupAnimatedSpriteComponent(spriteRipper, SPELLING_LIST_POPUP_BTN_NAME,
                                       translatePoint(LIST_BUTTON.x, LIST_BUTTON.y, false));
  button->setHandCursor(true);
  addComponent(button);
  // It takes the tap before the tile does.
  listTap_ = stage::make<stage::TapGesture>(button);
  // Recognising the tap only leads to an event; opening the popup is left to whoever listens for
  // it.
  listTap_->addEventListener(stage::GestureEvent::RECOGNISED, this,
                             &SpellingFolderNodeGraphic::onLoadSpellingListPopupUp);
}

void SpellingFolderNodeGraphic::onLoadSpellingListPopupUp() {
  // The cast holds because the button exists only when the constructor found this same node to be
  // a list.
  const auto& list = dynamic_cast<const SpellingListFolderNode&>(*node_);
  const DataMenuNode* parent = list.parent();
  // A list without a parent sends an empty parentTitle, so listeners find all three keys in either
  // case.
  sendCustomEvent(SPELLING_LIST_SELECTED, stage::Record{{"listId", list.spellingListId()},
                                                        {"title", list.title()},
                                                        {"parentTitle", parent ? parent->title() : ""}});
}

}  // namespace launcher
