#include "spelling/module/SpellingGameClassNameRetriever.h"

#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "spelling/games/dictation/SDictationView.h"
#include "spelling/games/flashcard/SFlashCardView.h"
#include "spelling/games/floatingwords/SFloatingWordsView.h"
#include "spelling/games/jigsaw/SJigsawView.h"
#include "spelling/games/memorygame/SMemoryGameView.h"
#include "spelling/games/sentencejumble/SSentenceJumbleView.h"
#include "spelling/games/snap/SSnapView.h"
#include "spelling/games/spellthisword/SSpellThisWordView.h"
#include "spelling/games/staticwords/SStaticWordsView.h"
#include "spelling/games/wordbuilder1/SWordBuilder1View.h"
#include "spelling/games/wordbuilder2/SWordBuilder2View.h"
#include "spelling/games/wordfinder/SWordFinderView.h"
#include "spelling/games/wordmonster/SDragNDropView.h"
#include "spelling/games/wordorder/SFloatingWordsAlphabeticalView.h"

namespace spelling {

namespace {

using Games = common::SpellingGameConsts;

template <class View>
stage::Ref<SpellingShell> make() {
  return stage::make<View>();
}

struct Game {
  int id;
  stage::Ref<SpellingShell> (*makeView)();
};

constexpr Game GAMES[] = {
    {Games::ID_ALPHABETICAL_WORD_MONSTER, make<SDragNDropView>},
    {Games::ID_FLOATING_WORDS_MOVING_ALPHABETICAL, make<SFloatingWordsAlphabeticalView>},
    {Games::ID_FLOATING_WORDS_STATIC, make<SStaticWordsView>},
    {Games::ID_MEMORY_GAME, make<SMemoryGameView>},
    {Games::ID_SNAP, make<SSnapView>},
    {Games::ID_FLOATING_WORDS_MOVING, make<SFloatingWordsView>},
    {Games::ID_WORD_FINDER, make<SWordFinderView>},
    {Games::ID_WORD_BUILDER_1, make<SWordBuilder1View>},
    {Games::ID_WORD_BUILDER_2, make<SWordBuilder2View>},
    {Games::ID_JIGSAW, make<SJigsawView>},
    {Games::ID_SPELL_THIS_WORD, make<SSpellThisWordView>},
    {Games::ID_SENTENCE_JUMBLE, make<SSentenceJumbleView>},
    {Games::ID_DICTATION, make<SDictationView>},
    {Games::ID_FLASH_CARD, make<SFlashCardView>},
};

}  // namespace

stage::Ref<SpellingShell> SpellingGameClassNameRetriever::retrieveClass(int gameId) {
  for (const Game& game : GAMES)
    if (game.id == gameId) return game.makeView();
  stage::Value details = common::SharedMasterExerciseVO::getInstance().getErrorObject();
  details.set("param_gameId", gameId);
  common::QMLogger::error(common::QMError("Spelling - Can't find Spelling Class Name for gameId"), details);
  return nullptr;
}

}  // namespace spelling
