#include "common/layout/questionTaskComponents/TaskPictures.h"

#include "common/text/inputtext/InputTextBackingComponent.h"
#include "stage/library/Library.h"

namespace common {

namespace {

// Those that bear the names of their classes.
constexpr const char* SPRITES[] = {TaskPictures::MARK_CORRECT, TaskPictures::MARK_INCORRECT,
                                   TaskPictures::MIXED_LETTERS_BACKGROUND};
constexpr const char* CLIPS[] = {TaskPictures::MIXED_LETTERS_ANSWER_BACKGROUND,
                                 TaskPictures::FLIP_CARD_FRONT,
                                 TaskPictures::FLIP_CARD_BACK,
                                 TaskPictures::FLIP_BOOK_COVER,
                                 TaskPictures::FLIP_BOOK_BACKGROUND,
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

using Backing = InputTextBackingComponent;
constexpr const char* INPUT_BACKINGS[][3] = {
    {TaskPictures::MIXED_LETTERS_BACKGROUND, Backing::INPUT_TEXT_BACKING_DEFAULT, "InputFieldBackground"},
    {TaskPictures::MIXED_LETTERS_BACKGROUND, Backing::INPUT_TEXT_BACKING_FOCUS,
     "InputFieldBackgroundSelected"},
    {TaskPictures::MIXED_LETTERS_ANSWER_BACKGROUND, Backing::INPUT_TEXT_BACKING_DEFAULT,
     "MixedLettersAnswerBackground"},
    {TaskPictures::MIXED_LETTERS_ANSWER_BACKGROUND, Backing::INPUT_TEXT_BACKING_FOCUS,
     "MixedLettersAnswerBackground"},
};

}  // namespace

void TaskPictures::rip(SpriteRipper* ripper) {
  const auto art = [](const std::string& name) { return stage::Library::instance().find(name); };
  for (const char* name : SPRITES) ripper->ripSprite(art(name), name);
  for (const char* name : CLIPS) ripper->ripMovieClip(art(name), name);
  for (const char* name : ACTIONS)
    ripper->ripSprite(art(std::string("Action") + name), std::string("action") + name);
  for (const auto& [name, ending, className] : INPUT_BACKINGS)
    ripper->ripMovieClip(art(className), std::string(name) + ending);
}

}  // namespace common
