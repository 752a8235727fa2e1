/*
 * Holds the table of the spelling games and answers every lookup from it. A getter passes the
 * game's id and its own error text to find(), which walks the table and returns the matching row;
 * the getter then copies one value out of that row into a new string. For an unknown id, find()
 * logs and throws, so no getter returns a substitute value. The table is constant and nothing else
 * is kept between calls, so the lookups can come in any order.
 */
#include "common/tools/consts/SpellingGameConsts.h"

#include <stdexcept>

#include "common/tools/QMLogger.h"

namespace common {

namespace {

using C = SpellingGameConsts;

// The values are given by position, and most neighbours are texts, so two swapped ones still
// compile and show up only as a wrong text in the game. The rows are not sorted by id: Flash Card,
// 114, stands between 107 and 108. A row can therefore not be reached by arithmetic: 108 - 101 = 7
// is the index of Flash Card, while Word Builder 1 is at index 8. Each id should occur once,
// because a lookup stops at the first match.
constexpr SpellingGameObject GAMES[] = {
    {C::ID_ALPHABETICAL_WORD_MONSTER, "Alphabetical Word Monster",
     "Word Monster is hungry and wants Bodan to feed him. Drag each word to Word Monster in alphabetical "
     "order.",
     "Drag each word to Word Monster in alphabetical order. Tap Bodan, the monkey, to hear the instructions "
     "again.",
     "Drag each word to Word Monster in alphabetical order.", "s-alphabetical-word-monster", C::WORD_ONLY,
     C::ALPHABETICAL_WORD_MONSTER_NAME, "Feed words to the Alphabet Word Monster in alphabetical order.",
     "WordMonsterIcon"},
    {C::ID_FLOATING_WORDS_MOVING_ALPHABETICAL, "Word Order",
     "Help Peeps, the bluebird, protect his village from being attacked by the pirate penguins. Tap on each "
     "word in alphabetical order.",
     "Tap on each word in alphabetical order. You can tap on Peeps to listen to the instructions again.",
     "Tap on each word in alphabetical order.", "s-word-order", C::WORD_ONLY,
     C::FLOATING_WORDS_MOVING_ALPHABETICAL_NAME,
     "Click or tap on each word in the correct alphabetical order.", "WordOrderIcon"},
    {C::ID_FLOATING_WORDS_STATIC, "Static Words",
     "Help Jellypus catch all the crabs in the correct order. Listen to the word and then tap on the crab.",
     "Listen to the word and then tap on the crab. You can tap on Jellypus to listen to the instructions "
     "again. Use the word or sentence speaker to hear the word again.",
     "Listen to the word and then tap on the crab.", "s-spot-the-word", C::SENTENCE_ONLY,
     C::FLOATING_WORDS_STATIC_NAME, "Listen and then click or tap on the words in the correct order.",
     "StaticWordsIcon"},
    {C::ID_MEMORY_GAME, "Memory game",
     "Do you have the word memory skill to join Pirate Monkey on his treasure hunt? See how many words you "
     "can match without making a mistake. Tap on a card to reveal the word.",
     "See how many words you can match without making a mistake. Tap on a card to reveal the word. You can "
     "tap on Pirate Monkey to listen to the instructions again.",
     "Match as many word cards in the memory game without making a mistake.", "s-memory-game", C::WORD_ONLY,
     C::MEMORY_GAME_NAME, "Use your memory skills to match the pair of word cards together.",
     "MemoryGameIcon"},
    {C::ID_SNAP, "Word Snap",
     "Help Pegs capture all the wanted pirate penguins. Tap the 'Snap' button when you see a matching pair "
     "of words.",
     "Tap the 'Snap' button when you see a matching pair of words. You can tap on Pegs to listen to the "
     "instructions again.",
     "Tap the 'Snap' button when you see a matching pair of words.", "s-word-snap", C::WORD_ONLY,
     C::SNAP_NAME, "Identify matching pairs of words.", "WordSnapIcon"},
    {C::ID_FLOATING_WORDS_MOVING, "Floating Words",
     "Help Jellypus pop all the bubbles in the correct order. Listen to the word and then tap on the bubble.",
     "Listen to the word and then tap on the bubble. You can tap on Jellypus to listen to the instructions "
     "again. Use the word or sentence speaker to hear the word again.",
     "Listen to the word and then tap on the bubble.", "s-floating-words", C::SENTENCE_ONLY,
     C::FLOATING_WORDS_MOVING_NAME, "Listen and then click or tap on the floating words.",
     "FloatingWordsIcon"},
    {C::ID_WORD_FINDER, "Word Finder",
     "Help Claw find these words as quickly as possible. Tap on the first and last letter of each word "
     "hidden in the word finder.",
     "Tap on the first and last letter of each word hidden in the word finder. The words run up and down or "
     "across. You can tap on Claw to listen to the instructions again.",
     "Tap on the first and last letter of each word hidden in the word finder.", "s-word-finder",
     C::WORD_ONLY, C::WORD_FINDER_NAME, "Find the hidden words in the word finder.", "WordFinderIcon"},
    {C::ID_FLASH_CARD, "Flash Card",
     "Spell the word correctly to open the treasure cave door. Look at the word, type it, then tap the "
     "'Check' button when you are ready.",
     "Look at the word, type it, then tap the 'Check' button when you are ready. Use the word or sentence "
     "speaker to hear the word again. You can tap on Claw, the crab, to listen to the instructions again.",
     "Look at the word, type it, then tap the 'Check' button when you are ready.", "s-flash-card",
     C::SENTENCE_ONLY, C::FLASH_CARD_NAME, "Look, Cover, Type and Check each spelling word.",
     "FlashCardsIcon"},
    {C::ID_WORD_BUILDER_1, "Word Builder 1",
     "Spell the word correctly to claim your treasure from The Visionary. Listen to the word and then tap "
     "on the correct position for each letter card.",
     "Listen to the word and then tap on the correct position for each letter card. Use the word or "
     "sentence speaker to hear the word again. You can tap on The Visionary to listen to the instructions "
     "again.",
     "Listen to the word and then tap on the correct position for each letter card.", "s-word-builder-1",
     C::SENTENCE_ONLY, C::WORD_BUILDER_1_NAME,
     "Listen to the word and then click or tap on the correct position for each letter card.",
     "WordBuilder1Icon"},
    {C::ID_WORD_BUILDER_2, "Word Builder 2",
     "Help Cannon find the treasure hidden behind the waterfall. Listen to the word and then type it "
     "correctly. Tap on the stone statues to use the keyboard.",
     "Listen to the word and then type it correctly. Tap on the stone statues to use the keyboard. Use the "
     "word or sentence speaker to hear the word again. You can tap on Cannon to listen to the instructions "
     "again.",
     "Listen to the word and then type it correctly using the keyboard.", "s-word-builder-2",
     C::SENTENCE_ONLY, C::WORD_BUILDER_2_NAME,
     "Listen to the word and then type it correctly onto the stone statues.", "WordBuilder2Icon"},
    {C::ID_JIGSAW, "Jigsaw",
     "Help Pegs get across to the treasure box. Listen to the word and then tap two wooden planks together "
     "to spell it. Tap the 'Mark' button when you are ready.",
     "Listen to the word and then tap two wooden planks together to spell it. Tap the 'Mark' button when "
     "you are ready. Use the word or sentence speaker to hear the word again. You can tap on Pegs to listen "
     "to the instructions again.",
     "Listen to the word and then tap two wooden planks together to spell it.", "s-jigsaw-words",
     C::SENTENCE_ONLY, C::JIGSAW_NAME,
     "Listen to the word and then click or tap on the two jigsaw pieces to create the word.", "JigsawIcon"},
    {C::ID_SPELL_THIS_WORD, "Spell This Word",
     "Jellypus is really hungry. Listen to the word and spell it correctly to feed Jellypus.",
     "Listen to the word and spell it correctly to feed Jellypus. Use the word or sentence speaker to hear "
     "the word again. You can tap on Peeps, the bluebird, to listen to the instructions again.",
     "Listen to the word and spell it correctly to feed Jellypus.", "s-spell-this-word2", C::SENTENCE_ONLY,
     C::SPELL_THIS_WORD_NAME,
     "Click or tap on the ocean berries, and then type the word correctly to feed Jellypus.",
     "SpellThisWordIcon"},
    {C::ID_SENTENCE_JUMBLE, "Sentence Jumble",
     "Help Bodan consult the Oracle so he can find the hidden treasure. Listen to the sentence given and "
     "then tap on the correct words to form that sentence.",
     "Listen to the sentence given and then tap on the correct words to form that sentence. Use the word or "
     "sentence speaker to help you. You can tap on Bodan to listen to the instructions again.",
     "Listen to the sentence given and then tap on the correct words to form that sentence.",
     "s-sentence-jumble", C::SENTENCE_ONLY, C::SENTENCE_JUMBLE_NAME,
     "Listen to the sentence and then arrange the words into the correct sentence order.",
     "SentenceJumbleIcon"},
    {C::ID_DICTATION, "Dictation",
     "Can you help Bodan, Pegs and Peeps get past Rock Golem to find the treasure? Listen to the sentence "
     "and then type it, using the correct spelling and punctuation. Tap the 'Mark' button when you are "
     "ready.",
     "Listen to the sentence and then type it, using the correct spelling and punctuation. Tap the 'Mark' "
     "button when you are ready. Use the sentence speaker to listen to the sentence again. You can tap on "
     "Bodan to listen to the instructions again.",
     "Listen to the sentence dictated and then type it, using the correct spelling and punctuation.",
     "s-dictation", C::SENTENCE_ONLY, C::DICTATION_NAME,
     "Listen to the sentence and then type it using the correct spelling and punctuation.", "DictationIcon"},
};

}  // namespace

// The span only points at GAMES and owns nothing; that holds because GAMES lives as long as the
// program. Its length comes from the array, so a new row needs no count to be changed. With
// constinit the compiler insists that the span is set up before any code runs, so initialisers of
// static objects in other places can already look up games.
constinit const std::span<const SpellingGameObject> SpellingGameConsts::gameObjsAr = GAMES;

namespace {

// Finds the row of a game or does not return at all, so the getters need no check for a missing
// row. The reference points into the constant table and stays valid for the whole run. The failure
// text serves twice, for the log and for the exception, and tells which of the lookups went wrong.
const SpellingGameObject& find(int gameId, const char* failure) {
  // Compares ids one by one from the first row. Id 101 matches at once, 108 at the ninth row; 100
  // or 115 passes all fourteen rows and falls through to the error below. With so few rows, a
  // linear search is enough.
  for (const SpellingGameObject& game : SpellingGameConsts::gameObjsAr)
    if (game.gameId == gameId) return game;
  // Has to come before the throw, as this is the only place where the id is recorded. The failure
  // text ends with a colon, but the id is not added to it; it goes into the record beside it.
  QMLogger::error(QMError(failure), stage::Record{{"gameId", gameId}});
  // The exception carries the bare failure text. Whoever catches it learns which value was looked
  // up, but not for which id.
  throw std::runtime_error(failure);
}

}  // namespace

// The table's text becomes a std::string of the caller's own, which can be changed without
// touching the table. Id 102 gives "Word Order"; id 115 throws with GET_GAME_NAME_ERROR as its
// text.
std::string SpellingGameConsts::getGameName(int gameId) { return find(gameId, GET_GAME_NAME_ERROR).gameName; }

// Instruction, info and description are separate values of a row, often with similar wording. A
// change to the text of one leaves the others as they were.
std::string SpellingGameConsts::getInstrText(int gameId) {
  return find(gameId, GET_INSTR_TEXT_ERROR).instrText;
}

// The row is asked through a method here, not read from a field as in most getters. The names of
// the voices cannot be derived from the titles: the row of Static Words has "s-spot-the-word" and
// that of Jigsaw "s-jigsaw-words".
std::string SpellingGameConsts::getInstrBaseURL(int gameId) {
  return find(gameId, GET_INSTR_BASE_URL_ERROR).instrBaseURL();
}

std::string SpellingGameConsts::getInfoText(int gameId) { return find(gameId, GET_INFO_TEXT_ERROR).infoText; }

// Also a method of the row, and separate from instrBaseURL(), so the two voices of a game are
// looked up separately.
std::string SpellingGameConsts::getInfoBaseURL(int gameId) {
  return find(gameId, GET_INFO_BASE_URL_ERROR).infoBaseURL();
}

// Passes an error text of its own, as each getter does. Handing over the wrong constant would
// compile, but the log would then blame another lookup.
std::string SpellingGameConsts::getDescriptionText(int gameId) {
  return find(gameId, GET_DESCR_TEXT_ERROR).descriptionText;
}

// Gives the text of one of the sound constants, not a number: "wordOnly" for the memory game, 104,
// and "sentenceOnly" for Flash Card, 114.
std::string SpellingGameConsts::getRequiredSounds(int gameId) {
  return find(gameId, GET_REQUIRED_SOUNDS_ERROR).requiredSounds;
}

// A row holds two picture names, and this gives only the one in spriteName. The other is read from
// the row itself, through gameObjsAr.
std::string SpellingGameConsts::getSpriteName(int gameId) {
  return find(gameId, GET_SPRITE_NAME_ERROR).spriteName;
}

// The summary is worded separately from the description, so the two may differ for one game.
std::string SpellingGameConsts::getGameSummary(int gameId) {
  return find(gameId, GET_GAME_SUMMARY_ERROR).gameSummary;
}

}  // namespace common
