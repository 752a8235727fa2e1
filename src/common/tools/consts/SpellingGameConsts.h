/*
 * Names the spelling games by number and offers one lookup for each kind of text about them. A
 * caller passes one of the ids and gets a copy of the text, or an exception. Code that needs every
 * game walks gameObjsAr instead. Nothing here changes while the program runs, so the lookups do
 * not depend on each other.
 */
#pragma once

#include <span>

#include "common/tools/objects/SpellingGameObject.h"

namespace common {

// The spelling games, by id. An id outside the table is reported and thrown as a std::runtime_error
// with the text of the lookup's _ERROR constant.
struct SpellingGameConsts {
  // The sounds that a game needs of each word of its list
  static constexpr const char* WORD_ONLY = "wordOnly";
  // Returned by getRequiredSounds as a std::string, so a caller can compare it with these
  // constants by ==.
  static constexpr const char* SENTENCE_ONLY = "sentenceOnly";
  static constexpr const char* WORD_AND_SENTENCE = "wordAndSentence";

  // The ids run from 101 to 114 without gaps or repeats. A new one also needs a row in the table
  // behind gameObjsAr; without it the id compiles, but every lookup for it throws.
  static constexpr int ID_ALPHABETICAL_WORD_MONSTER = 101;
  static constexpr int ID_FLOATING_WORDS_MOVING_ALPHABETICAL = 102;
  static constexpr int ID_FLOATING_WORDS_STATIC = 103;
  static constexpr int ID_MEMORY_GAME = 104;
  static constexpr int ID_SNAP = 105;
  static constexpr int ID_FLOATING_WORDS_MOVING = 106;
  static constexpr int ID_WORD_FINDER = 107;
  static constexpr int ID_WORD_BUILDER_1 = 108;
  static constexpr int ID_WORD_BUILDER_2 = 109;
  static constexpr int ID_JIGSAW = 110;
  static constexpr int ID_SPELL_THIS_WORD = 111;
  static constexpr int ID_SENTENCE_JUMBLE = 112;
  static constexpr int ID_DICTATION = 113;
  // The highest number, although its row stands in the middle of the table.
  static constexpr int ID_FLASH_CARD = 114;

  // Names of the pictures on the menu's tiles
  static constexpr const char* ALPHABETICAL_WORD_MONSTER_NAME = "AlphabeticalWordMonsterName";
  // The text follows the game's title, "Word Order", and not the constant's name. The same goes
  // for the two other games of floating words below.
  static constexpr const char* FLOATING_WORDS_MOVING_ALPHABETICAL_NAME = "WordOrderName";
  static constexpr const char* FLOATING_WORDS_STATIC_NAME = "StaticWordsName";
  static constexpr const char* MEMORY_GAME_NAME = "MemoryGameName";
  static constexpr const char* SNAP_NAME = "WordSnapName";
  static constexpr const char* FLOATING_WORDS_MOVING_NAME = "FloatingWordsName";
  static constexpr const char* WORD_FINDER_NAME = "WordFinderName";
  static constexpr const char* WORD_BUILDER_1_NAME = "WordBuilder1Name";
  static constexpr const char* WORD_BUILDER_2_NAME = "WordBuilder2Name";
  static constexpr const char* JIGSAW_NAME = "JigsawName";
  static constexpr const char* SPELL_THIS_WORD_NAME = "SpellThisWordName";
  static constexpr const char* SENTENCE_JUMBLE_NAME = "SentenceJumbleName";
  static constexpr const char* DICTATION_NAME = "DictationName";
  static constexpr const char* FLASH_CARD_NAME = "FlashCardName";

  // What a lookup reports, and then throws, for an id outside the table
  static constexpr const char* GET_GAME_NAME_ERROR = "Could not find gameName for the given Spelling gameId:";
  // The colon at the end is part of the text. The id is logged beside it, not added to it.
  static constexpr const char* GET_INSTR_TEXT_ERROR =
      "Could not find instrText for the given Spelling gameId:";
  static constexpr const char* GET_INSTR_BASE_URL_ERROR =
      "Could not find instrBaseURL for the given Spelling gameId:";
  static constexpr const char* GET_INFO_TEXT_ERROR = "Could not find infoText for the given Spelling gameId:";
  static constexpr const char* GET_INFO_BASE_URL_ERROR =
      "Could not find infoBaseURL for the given Spelling gameId:";
  static constexpr const char* GET_DESCR_TEXT_ERROR =
      "Could not find descriptionText for the given Spelling gameId:";
  static constexpr const char* GET_REQUIRED_SOUNDS_ERROR =
      "Could not find requiredSounds for the given Spelling gameId:";
  static constexpr const char* GET_SPRITE_NAME_ERROR =
      "Could not find the sprite name for the given Spelling gameId:";
  static constexpr const char* GET_GAME_SUMMARY_ERROR =
      "Could not find the game summary for the given Spelling gameId:";

  // A view of the constant table, in the table's own order, which is not that of the ids. It is
  // not constexpr because the rows are defined in the source file.
  static const std::span<const SpellingGameObject> gameObjsAr;

  // The getters return by value, so a result stays usable however long the caller keeps it.
  static std::string getGameName(int gameId);
  static std::string getInstrText(int gameId);
  // Names of the voices' files, without their ending
  static std::string getInstrBaseURL(int gameId);
  static std::string getInfoText(int gameId);
  static std::string getInfoBaseURL(int gameId);
  static std::string getDescriptionText(int gameId);
  // Gives one of the three sound texts at the top of this struct.
  static std::string getRequiredSounds(int gameId);
  static std::string getSpriteName(int gameId);
  static std::string getGameSummary(int gameId);
};

}  // namespace common
