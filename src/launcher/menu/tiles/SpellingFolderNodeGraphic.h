#pragma once

#include "common/widgets/QMComponent.h"
#include "launcher/menu/nodes/Places.h"
#include "stage/input/TapGesture.h"

namespace launcher {

// The tile of a folder of spelling lists, or of one list, with the student's progress and trophy. That of a
// list has a button for its words; the tile itself doesn't react to taps, the menu that it stands in reports
// them.
class SpellingFolderNodeGraphic : public common::QMComponent {
 public:
  static constexpr const char* SPELLING_FOLDER_PANEL_NAME = "SpellingFolderPanelName";
  static constexpr const char* SPELLING_LIST_POPUP_BTN_NAME = "SpellingListPopupBtnName";
  // The student wants to see the words of the list: a CustomEvent with {listId, title, parentTitle}.
  static constexpr const char* SPELLING_LIST_SELECTED = "SpellingFolderNodeGraphic.SpellingListSelected";

  // In design units: how far the button stands out above the tile, and the width of four tiles without a rim
  // of the next one.
  static constexpr double HEADROOM = 14;
  static constexpr double ROW_WIDTH = 836;

  SpellingFolderNodeGraphic(common::SpriteRipper* spriteRipper, DataMenuNode& node);

  // Those of the face.
  double width() const override { return face_->width(); }
  double height() const override { return face_->height(); }

 private:
  void addListPopupBtn(common::SpriteRipper* spriteRipper);
  void onLoadSpellingListPopupUp();

  stage::Ref<DataMenuNode> node_;
  stage::Ref<common::QMComponent> face_;
  stage::Ref<stage::TapGesture> listTap_;
};

}  // namespace launcher
