#include "customspelling/view/parts/CSGameTable.h"

#include "common/tools/consts/SpellingGameConsts.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"

namespace customspelling {

using Games = common::SpellingGameConsts;

const CSGameTable::Game CSGameTable::GAMES[] = {
    {Games::ID_ALPHABETICAL_WORD_MONSTER, "WordMonsterIcon"},
    {Games::ID_FLOATING_WORDS_MOVING_ALPHABETICAL, "WordOrderIcon"},
    {Games::ID_FLOATING_WORDS_STATIC, "StaticWordsIcon"},
    {Games::ID_MEMORY_GAME, "MemoryGameIcon"},
    {Games::ID_SNAP, "WordSnapIcon"},
    {Games::ID_FLOATING_WORDS_MOVING, "FloatingWordsIcon"},
    {Games::ID_WORD_FINDER, "WordFinderIcon"},
    {Games::ID_WORD_BUILDER_1, "WordBuilder1Icon"},
    {Games::ID_WORD_BUILDER_2, "WordBuilder2Icon"},
    {Games::ID_JIGSAW, "JigsawIcon"},
    {Games::ID_SPELL_THIS_WORD, "SpellThisWordIcon"},
    {Games::ID_SENTENCE_JUMBLE, "SentenceJumbleIcon"},
    {Games::ID_DICTATION, "DictationIcon"},
    {Games::ID_FLASH_CARD, "FlashCardsIcon"},
};

void CSGameTable::fill(common::SpriteRipper* spriteRipper, double rowWidth) {
  drawFrom(spriteRipper);
  const int count = std::size(GAMES);
  for (int first = 0; first < count; first += form_.columns) {
    const auto row = stage::make<common::HBox>(form_.spacing, rowWidth);
    for (int i = first; i < first + form_.columns; ++i) {
      if (i < count)
        row->addComponent(makePiece(GAMES[i], Games::getGameName(GAMES[i].id)));
      else
        row->addComponent(stage::make<common::EmptyBox>(form_.pieceSize.x, form_.pieceSize.y));
    }
    row->applyStyle(common::QMAlignment::JUSTIFY_LEFT);
    addComponent(row);
  }
}

}  // namespace customspelling
