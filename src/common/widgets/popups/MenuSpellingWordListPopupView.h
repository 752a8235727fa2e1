#pragma once

#include "common/tools/objects/MenuSpellingListObject.h"
#include "common/widgets/popups/PopupShell.h"

namespace common {

// Shows the words of a spelling list in the learning menu. Its owner takes it away at SPELLING_LIST_CLOSED.
class MenuSpellingWordListPopupView : public PopupShell {
 public:
  static constexpr const char* SPELLING_LIST_CLOSED = "SPELLING_LIST_CLOSED";

  explicit MenuSpellingWordListPopupView(MenuSpellingListObject* menuSpellingListObject)
      : list_(menuSpellingListObject) {}

  // As a press of the close button.
  void closePopupFromOutside();

 protected:
  void buildStage() override;
  void createBacking(stage::LibraryClass* backingAssetClass) override;
  void onButtonClick(stage::Event&) override { closePopupFromOutside(); }

 private:
  void createHeader();
  void createWordList();

  stage::Ref<MenuSpellingListObject> list_;
  stage::Ref<QMComponent> headerHolder_;
};

}  // namespace common
