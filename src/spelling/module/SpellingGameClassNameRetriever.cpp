#include "spelling/module/SpellingGameClassNameRetriever.h"

#include "common/consts/SpellingGameConsts.h"
#include "common/specialmodel/SharedMasterExerciseVO.h"
#include "common/tools/QMLogger.h"
#include "spelling/exercises/SDictationView.h"
#include "spelling/exercises/SDragNDropView.h"
#include "spelling/exercises/SFlashCardView.h"
#include "spelling/exercises/SFloatingWordsAlphabeticalView.h"
#include "spelling/exercises/SFloatingWordsView.h"
#include "spelling/exercises/SJigsawView.h"
#include "spelling/exercises/SMemoryGameView.h"
#include "spelling/exercises/SSentenceJumbleView.h"
#include "spelling/exercises/SSnapView.h"
#include "spelling/exercises/SSpellThisWordView.h"
#include "spelling/exercises/SStaticWordsView.h"
#include "spelling/exercises/SWordBuilder1View.h"
#include "spelling/exercises/SWordBuilder2View.h"
#include "spelling/exercises/SWordFinderView.h"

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
