#include "common/questions/TaskPictures.h"

#include "stage/library/Library.h"

namespace common {

namespace {

// Those that bear the names of their classes.
constexpr const char* SPRITES[] = {TaskPictures::MARK_CORRECT, TaskPictures::MARK_INCORRECT};
constexpr const char* CLIPS[] = {TaskPictures::FLIP_CARD_FRONT, TaskPictures::FLIP_CARD_BACK,
                                 TaskPictures::FLIP_BOOK_COVER, TaskPictures::FLIP_BOOK_BACKGROUND,
                                 TaskPictures::ACTION_TOGGLE};

// Each stands for "action" and this, its class for "Action" and this.
constexpr const char* ACTIONS[] = {"Aa",
                                   "Colon",
                                   "SemiColon",
                                   "Comma",
                                   "Exclamation",
                                   "LeftQuotation",
                                   "Period",
                                   "Question",
                                   "RightQuotation",
                                   "DarkBlueBrush",
                                   "DarkRedBrush",
                                   "GreenBrush",
                                   "LightBlueBrush",
                                   "OrangeBrush",
                                   "PinkBrush",
                                   "PurpleBrush",
                                   "RedBrush"};

}  // namespace

void TaskPictures::rip(SpriteRipper* ripper) {
  const auto art = [](const std::string& name) { return stage::Library::instance().find(name); };
  for (const char* name : SPRITES) ripper->ripSprite(art(name), name);
  for (const char* name : CLIPS) ripper->ripMovieClip(art(name), name);
  for (const char* name : ACTIONS)
    ripper->ripSprite(art(std::string("Action") + name), std::string("action") + name);
}

}  // namespace common
