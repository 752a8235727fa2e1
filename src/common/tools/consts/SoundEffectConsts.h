/*
 * Gives each short sound effect a fixed text as its key, so that the different places that use a
 * sound can name it by one constant. A misspelt constant fails to compile, whereas a misspelt text
 * would just be another key. There is no state and no order of calls here. The texts repeat the
 * constants' names in camel case, and the game's name in front keeps similar sounds of different
 * games apart.
 */
#pragma once

namespace common {

// Keys of the short sound effects. The first sound registered under a key stays, so every sound has its own.
struct SoundEffectConsts {
  // Compare these keys by their text, for instance as std::string: == between two const char*
  // compares addresses, not characters.
  static constexpr const char* DEFAULT_BUTTON_ROLL_OVER = "defaultButtonRollOver";
  static constexpr const char* DEFAULT_BUTTON_CLICK = "defaultButtonClick";
  static constexpr const char* POPUP_ALERT = "popupAlert";
  static constexpr const char* POPUP_ERROR = "popupError";
  static constexpr const char* POPUP_SUCCESS = "popupSuccess";
  static constexpr const char* COUNTDOWN_COUNT = "countdownCount";
  static constexpr const char* COUNTDOWN_GO = "countdownGo";
  static constexpr const char* FEEDBACK_CORRECT = "feedbackCorrect";
  static constexpr const char* FEEDBACK_WRONG = "feedbackWrong";
  static constexpr const char* JIGSAW_COLLISION = "jigsawCollision";
  // Has a key apart from MEMORY_GAME_CARD_FLIP, so the two games can use different flips.
  static constexpr const char* WORD_BUILDER_1_CARD_FLIP = "wordBuilder1CardFlip";
  static constexpr const char* DRAG_N_DROP_MUNCH = "dragNDropMunch";
  static constexpr const char* DRAG_N_DROP_BURP = "dragNDropBurp";
  static constexpr const char* MEMORY_GAME_CARD_FLIP = "memoryGameCardFlip";
  static constexpr const char* FLOATING_WORDS_ALPHABETICAL_RIP = "floatingWordsAlphabeticalRip";
  static constexpr const char* STATIC_WORDS_THUD = "staticWordsThud";
  static constexpr const char* STATIC_WORDS_METAL_SCRAPE = "staticWordsMetalScrape";
  // Six variants, numbered from 1. If a key is put together from "floatingWordsPop" and a number,
  // the number has to stay within 1 to 6: neither 0 nor 7 has a key here.
  static constexpr const char* FLOATING_WORDS_POP_1 = "floatingWordsPop1";
  static constexpr const char* FLOATING_WORDS_POP_2 = "floatingWordsPop2";
  static constexpr const char* FLOATING_WORDS_POP_3 = "floatingWordsPop3";
  static constexpr const char* FLOATING_WORDS_POP_4 = "floatingWordsPop4";
  static constexpr const char* FLOATING_WORDS_POP_5 = "floatingWordsPop5";
  static constexpr const char* FLOATING_WORDS_POP_6 = "floatingWordsPop6";
  static constexpr const char* SNAP_NET_PULL = "snapNetPull";
  static constexpr const char* SNAP_LEVER_PULL_CORRECT = "snapLeverPullCorrect";
  static constexpr const char* SNAP_PULLEY = "snapPulley";
  static constexpr const char* FLASH_CARD_STONE_SCRAPE_SHORT = "flashCardStoneScrapeShort";
  static constexpr const char* FLASH_CARD_STONE_SCRAPE_LONG = "flashCardStoneScrapeLong";
  // Stands outside the numbered series that follows: it has no number, and the short scrapes count
  // from 1 to 5.
  static constexpr const char* WORD_BUILDER_2_STONE_SCRAPE_MULTI = "wordBuilder2StoneScrapeMulti";
  static constexpr const char* WORD_BUILDER_2_STONE_SCRAPE_SHORT_1 = "wordBuilder2StoneScrapeShort1";
  static constexpr const char* WORD_BUILDER_2_STONE_SCRAPE_SHORT_2 = "wordBuilder2StoneScrapeShort2";
  static constexpr const char* WORD_BUILDER_2_STONE_SCRAPE_SHORT_3 = "wordBuilder2StoneScrapeShort3";
  static constexpr const char* WORD_BUILDER_2_STONE_SCRAPE_SHORT_4 = "wordBuilder2StoneScrapeShort4";
  static constexpr const char* WORD_BUILDER_2_STONE_SCRAPE_SHORT_5 = "wordBuilder2StoneScrapeShort5";
  // A different key from DRAG_N_DROP_MUNCH, although both end in the same word.
  static constexpr const char* SPELL_THIS_WORD_MUNCH = "spellThisWordMunch";
  // Three variants, 1 to 3. The range differs from series to series, so a limit taken from another
  // one would miss sounds or name keys that do not exist.
  static constexpr const char* SPELL_THIS_WORD_SPLASH_1 = "spellThisWordSplash1";
  static constexpr const char* SPELL_THIS_WORD_SPLASH_2 = "spellThisWordSplash2";
  static constexpr const char* SPELL_THIS_WORD_SPLASH_3 = "spellThisWordSplash3";
  // Five variants, 1 to 5; the rock and the bomb below have one sound each.
  static constexpr const char* TREASURE_CRAB_COIN_SOUND_1 = "treasureCrabCoinSound1";
  static constexpr const char* TREASURE_CRAB_COIN_SOUND_2 = "treasureCrabCoinSound2";
  static constexpr const char* TREASURE_CRAB_COIN_SOUND_3 = "treasureCrabCoinSound3";
  static constexpr const char* TREASURE_CRAB_COIN_SOUND_4 = "treasureCrabCoinSound4";
  static constexpr const char* TREASURE_CRAB_COIN_SOUND_5 = "treasureCrabCoinSound5";
  static constexpr const char* TREASURE_CRAB_ROCK_SOUND = "treasureCrabRockSound";
  static constexpr const char* TREASURE_CRAB_BOMB_SOUND = "treasureCrabBombSound";
  static constexpr const char* WHACK_A_PIRATE_HIT_PENGUIN = "whackAPirateHitPenguin";
  // Fruit, rocks and wood each have two keys, one for a deflected throw and one for a hit on the
  // player. A new material needs both.
  static constexpr const char* WHACK_A_PIRATE_DEFLECT_FRUIT = "whackAPirateDeflectFruit";
  static constexpr const char* WHACK_A_PIRATE_DEFLECT_ROCKS = "whackAPirateDeflectRocks";
  static constexpr const char* WHACK_A_PIRATE_DEFLECT_WOOD = "whackAPirateDeflectWood";
  static constexpr const char* WHACK_A_PIRATE_PLAYER_HIT_BY_FRUIT = "whackAPiratePlayerHitByFruit";
  static constexpr const char* WHACK_A_PIRATE_PLAYER_HIT_BY_ROCKS = "whackAPiratePlayerHitByRocks";
  static constexpr const char* WHACK_A_PIRATE_PLAYER_HIT_BY_WOOD = "whackAPiratePlayerHitByWood";
  static constexpr const char* BREAKOUT_PENGUIN_PADDLE_HIT = "breakoutPenguinPaddleHit";
  static constexpr const char* BREAKOUT_PENGUIN_BLOCK_HIT = "breakoutPenguinBlockHit";
  static constexpr const char* BREAKOUT_PENGUIN_FLOOR_HIT = "breakoutPenguinFloorHit";
};

}  // namespace common
