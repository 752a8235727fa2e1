#pragma once

#include "common/widgets/boxes/VBox.h"

namespace customspelling {

// The fourteen spelling games in rows, each with a piece of its own. The last row is filled up with room, so
// that the columns stay in line. Sizes are in design units.
class CSGameTable : public common::VBox {
 protected:
  struct Game {
    int id;
    const char* icon;
  };
  struct Form {
    int columns;
    double spacing;
    stage::Point pieceSize;
  };

  explicit CSGameTable(const Form& form) : VBox(form.spacing), form_(form) {}

  void fill(common::SpriteRipper* spriteRipper, double rowWidth);
  virtual stage::Ref<common::QMComponent> makePiece(const Game& game, const std::string& gameName) = 0;

 private:
  static const Game GAMES[14];

  Form form_;
};

}  // namespace customspelling
