#pragma once

#include "common/widgets/boxes/ListItem.h"
#include "common/widgets/lists/Scrollbar.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"

namespace common {

// A list of texts to choose from, with lines between them. When there are more than the frame holds, it has a
// scroll bar.
class ListComponent : public VerticalListComponentTablet {
 public:
  // Sizes are in design units. All rows are as high as the highest text and the room between rows.
  void setupListComponent(SpriteRipper* spriteRipper, const std::vector<stage::Ref<ListItemObject>>& options,
                          int fontSize, double unscaledWidth, double unscaledHeight, double unscaledRowHeight,
                          std::uint32_t colour);

 private:
  void addScrollBar(SpriteRipper* spriteRipper, double unscaledWidth);
  void placeScrollBar() override;
  void onItemSelected(stage::Event& event);

  stage::Ref<Scrollbar> bar_;
};

}  // namespace common
