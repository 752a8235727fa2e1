/*
 * Lists the gallery's pages as titles with functions that make them. Only function pointers are
 * stored, so no page is built until the gallery shows it, and showing it again calls the function
 * again. The position in the list gives the page its number, both in the title line and in the
 * names of the written pictures.
 */
#include "gallery/Pages.h"

#include "gallery/pages/AnswersToTypePage.h"
#include "gallery/pages/ArcadeGamePage.h"
#include "gallery/pages/ArcadeMenusPage.h"
#include "gallery/pages/ArticlePage.h"
#include "gallery/pages/BookPage.h"
#include "gallery/pages/BoxesPage.h"
#include "gallery/pages/ChoicesPage.h"
#include "gallery/pages/ClipsPage.h"
#include "gallery/pages/CounterPage.h"
#include "gallery/pages/DraggingPage.h"
#include "gallery/pages/DropDownsPage.h"
#include "gallery/pages/FacesPage.h"
#include "gallery/pages/InputPage.h"
#include "gallery/pages/LearningMenuPage.h"
#include "gallery/pages/ListPage.h"
#include "gallery/pages/LoadingPage.h"
#include "gallery/pages/MasksPage.h"
#include "gallery/pages/MenusPage.h"
#include "gallery/pages/MessagesPage.h"
#include "gallery/pages/MotionPage.h"
#include "gallery/pages/ResultsPage.h"
#include "gallery/pages/ScorePage.h"
#include "gallery/pages/SentencePage.h"
#include "gallery/pages/ShapesPage.h"
#include "gallery/pages/SoundPage.h"
#include "gallery/pages/SpritesPage.h"
#include "gallery/pages/TextPage.h"
#include "gallery/pages/TypingPage.h"

namespace gallery {

namespace {

// Gives each page class a function of the one type that PageEntry holds. The reference to T
// becomes one to Page on return, so a T that is no Page does not compile.
template <class T>
stage::Ref<Page> page() {
  return stage::make<T>();
}

}  // namespace

// Titles also become file names, such as 1-Clips.png, so a slash in one would point into another
// folder. The order decides the turning: from the last entry the gallery goes on to the first.
const std::vector<PageEntry> PAGES = {
    {"Clips", page<ClipsPage>},
    {"Faces", page<FacesPage>},
    {"Shapes", page<ShapesPage>},
    {"Masks", page<MasksPage>},
    {"Motion", page<MotionPage>},
    {"Input", page<InputPage>},
    {"Text", page<TextPage>},
    {"Boxes", page<BoxesPage>},
    {"Sound", page<SoundPage>},
    {"Typing", page<TypingPage>},
    {"List", page<ListPage>},
    {"Gesture menus", page<MenusPage>},
    {"Sprites and buttons", page<SpritesPage>},
    {"Messages", page<MessagesPage>},
    {"Loading popups", page<LoadingPage>},
    {"Counter", page<CounterPage>},
    {"Learning menu", page<LearningMenuPage>},
    {"Results", page<ResultsPage>},
    {"Choices", page<ChoicesPage>},
    {"Sentences to change", page<SentencePage>},
    {"Words to drag", page<DraggingPage>},
    {"Letters to type", page<LettersToTypePage>},
    {"Answers to type", page<AnswersToTypePage>},
    {"Drop-downs", page<DropDownsPage>},
    {"Counted answers", page<ScorePage>},
    {"Open book", page<BookPage>},
    {"Turning sheets", page<ArticlePage>},
    {"Arcade menus", page<ArcadeMenusPage>},
    {"Arcade game", page<ArcadeGamePage>},
};

}  // namespace gallery
