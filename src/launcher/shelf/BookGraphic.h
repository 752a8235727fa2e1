#pragma once

#include "common/widgets/boxes/EmptyBox.h"

namespace launcher {

// A book on the shelf: its cover, with title and age beside it. Its qmMetaData is the book's record.
class BookGraphic : public common::EmptyBox {
 public:
  // Plain, for a tap while it isn't locked.
  static constexpr const char* CLICK = "BookGraphic.Click";

  BookGraphic(int unscaledWidth, int unscaledHeight, const stage::Ref<common::QMComponent>& cover,
              const stage::Value& book);

 private:
  void drawCard(double y, std::uint32_t colour);
  stage::Ref<common::QMComponent> addText(const std::string& text, double y);
  void onClick();
};

}  // namespace launcher
