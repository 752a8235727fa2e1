#pragma once

#include "common/widgets/popups/BooksProgressPopup.h"
#include "common/widgets/popups/ComprehensionMarkingQuestionPopup.h"
#include "common/widgets/popups/MenuSpellingWordListPopupView.h"
#include "common/widgets/popups/SpellingProgressPopup.h"
#include "gallery/pages/PopupsPage.h"

namespace gallery {

// What stands while something loads, and the words of a long spelling list.
class LoadingPage : public PopupsPage {
 public:
  LoadingPage() : PopupsPage(2, 0.8) {}

 protected:
  void created() override {
    const auto spelling = stage::make<common::SpellingProgressPopup>();
    show(spelling);
    spelling->updateProgress(0.6);
    show(stage::make<common::BooksProgressPopup>());
    show(stage::make<common::ComprehensionMarkingQuestionPopup>());

    const auto list = stage::make<common::MenuSpellingListObject>();
    list->title = "Year 3: Silent letters at the beginning, in the middle and at the end of a word";
    list->parentTitle = "Spelling patterns";
    for (int i = 0; i < 24; ++i) list->wordListAr.push_back(i % 5 ? "knight" : "extraordinarily");
    show(stage::make<common::MenuSpellingWordListPopupView>(list), 490);
  }
};

}  // namespace gallery
