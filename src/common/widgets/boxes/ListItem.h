#pragma once

#include "common/tools/objects/ListItemObject.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/text/ComprehensionFonts.h"

namespace common {

// A text that can be tapped or dragged: a row of a list, or the tile of a word.
class ListItem : public HBox {
 public:
  // A CustomEvent at a tap, with the ListItemObject as body; also from a locked item.
  static constexpr const char* LISTITEM_SELECTED = "LISTITEM_SELECTED";
  static constexpr int DEFAULT_FONT_SIZE = 20;

  // A width of 0 is no limit; otherwise the words wrap.
  void setup(const stage::Ref<ListItemObject>& data, int fontSize = DEFAULT_FONT_SIZE,
             double unscaledWidth = 0, std::uint32_t colour = 0,
             const std::string& font = ComprehensionFonts::QUESTIONS);
  const ListItemObject& listItemData() const { return *data_; }

  // Gives it a size of its own, all of which can be tapped, with the text in the middle; in design units.
  void spread(double width, double height);
  // The same, with a picture below the text.
  void putOn(SpriteRipper* spriteRipper, const std::string& className, double width, double height);

  void enableMe() override;
  void disableMe() override;

 private:
  void onClick() { sendCustomEvent(LISTITEM_SELECTED, data_); }

  stage::Ref<ListItemObject> data_;
  stage::Ref<QMComponent> label_;
  int fontSize_ = DEFAULT_FONT_SIZE;
};

}  // namespace common
