#include "customspelling/view/parts/CSGameTable.h"

#include "common/tools/consts/SpellingGameConsts.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"

namespace customspelling {

void CSGameTable::fill(common::SpriteRipper* spriteRipper, double rowWidth) {
  drawFrom(spriteRipper);
  const auto& all = common::SpellingGameConsts::gameObjsAr;
  std::vector<common::SpellingGameObject> games(all.begin(), all.end());
  std::ranges::sort(games, {}, &common::SpellingGameObject::gameId);
  for (std::size_t first = 0; first < games.size(); first += form_.columns) {
    const auto row = stage::make<common::HBox>(form_.spacing, rowWidth);
    for (std::size_t i = first; i < first + form_.columns; ++i) {
      if (i < games.size())
        row->addComponent(makePiece(games[i]));
      else
        row->addComponent(stage::make<common::EmptyBox>(form_.pieceSize.x, form_.pieceSize.y));
    }
    row->applyStyle(common::QMAlignment::JUSTIFY_LEFT);
    addComponent(row);
  }
}

}  // namespace customspelling
