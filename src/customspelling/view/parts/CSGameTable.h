#pragma once

#include "common/tools/objects/SpellingGameObject.h"
#include "common/widgets/boxes/VBox.h"

namespace customspelling {

// The spelling games in rows, by their ids, each with a piece of its own. The last row is filled up with
// room, so that the columns stay in line. Sizes are in design units.
class CSGameTable : public common::VBox {
 protected:
  struct Form {
    std::size_t columns;
    double spacing;
    stage::Point pieceSize;
  };

  explicit CSGameTable(const Form& form) : VBox(form.spacing), form_(form) {}

  void fill(common::SpriteRipper* spriteRipper, double rowWidth);
  virtual stage::Ref<common::QMComponent> makePiece(const common::SpellingGameObject& game) = 0;

 private:
  Form form_;
};

}  // namespace customspelling
