#include "server/speech/SoundLabel.h"

#include <string_view>

extern "C" {
#include <flite/flite.h>
}

namespace {

// Where a feature is looked up, seen from a sound.
constexpr const char* SOUND = "";
constexpr const char* SYLLABLE = "R:SylStructure.parent.R:Syllable.";
constexpr const char* WORD = "R:SylStructure.parent.parent.R:Word.";
constexpr const char* PHRASE = "R:SylStructure.parent.parent.R:Phrase.parent.";

// A pause has nothing of its own, but it stands between what comes before and after it.
enum class Whose { ITS_OWN, OF_THE_ONE_BEFORE, OF_THE_ONE_AFTER, ALSO_OF_A_PAUSE };
using enum Whose;

struct Part {
  const char* mark;
  const char* place;
  Whose whose;
  const char* feature;
  int more = 0;  // the model counts some from one
};

constexpr Part PARTS[] = {
    {"@", SOUND, ITS_OWN, "pos_in_syl", 1},
    {"_", SOUND, ITS_OWN, "sounds_to_end"},
    {"/A:", SYLLABLE, OF_THE_ONE_BEFORE, "stress"},
    {"_", SYLLABLE, OF_THE_ONE_BEFORE, "accented"},
    {"_", SYLLABLE, OF_THE_ONE_BEFORE, "syl_numphones"},
    {"/B:", SYLLABLE, ITS_OWN, "stress"},
    {"-", SYLLABLE, ITS_OWN, "accented"},
    {"-", SYLLABLE, ITS_OWN, "syl_numphones"},
    {"@", SYLLABLE, ITS_OWN, "pos_in_word", 1},
    {"-", SYLLABLE, ITS_OWN, "syllables_to_end"},
    {"&", SYLLABLE, ITS_OWN, "syl_in", 1},
    {"-", SYLLABLE, ITS_OWN, "syl_out", 1},
    {"#", SYLLABLE, ITS_OWN, "ssyl_in", 1},
    {"-", SYLLABLE, ITS_OWN, "ssyl_out", 1},
    {"$", SYLLABLE, ITS_OWN, "asyl_in", 1},
    {"-", SYLLABLE, ITS_OWN, "asyl_out", 1},
    {"!", SYLLABLE, ITS_OWN, "back_to_stress"},
    {"-", SYLLABLE, ITS_OWN, "on_to_stress"},
    {";", SYLLABLE, ITS_OWN, "back_to_accent"},
    {"-", SYLLABLE, ITS_OWN, "on_to_accent"},
    {"|", SYLLABLE, ITS_OWN, "vowel"},
    {"/C:", SYLLABLE, OF_THE_ONE_AFTER, "stress"},
    {"+", SYLLABLE, OF_THE_ONE_AFTER, "accented"},
    {"+", SYLLABLE, OF_THE_ONE_AFTER, "syl_numphones"},
    {"/D:", WORD, OF_THE_ONE_BEFORE, "gpos"},
    {"_", WORD, OF_THE_ONE_BEFORE, "word_numsyls"},
    {"/E:", WORD, ITS_OWN, "gpos"},
    {"+", WORD, ITS_OWN, "word_numsyls"},
    {"@", WORD, ITS_OWN, "pos_in_phrase", 1},
    {"+", WORD, ITS_OWN, "words_to_end"},
    {"&", WORD, ITS_OWN, "content_words_in"},
    {"+", WORD, ITS_OWN, "content_words_out"},
    {"#", WORD, ITS_OWN, "back_to_content"},
    {"+", WORD, ITS_OWN, "on_to_content"},
    {"/F:", WORD, OF_THE_ONE_AFTER, "gpos"},
    {"_", WORD, OF_THE_ONE_AFTER, "word_numsyls"},
    {"/G:", PHRASE, OF_THE_ONE_BEFORE, "syllables"},
    {"_", PHRASE, OF_THE_ONE_BEFORE, "words"},
    {"/H:", PHRASE, ITS_OWN, "syllables"},
    {"=", PHRASE, ITS_OWN, "words"},
    {"@", SYLLABLE, ALSO_OF_A_PAUSE, "sub_phrases", 1},
    {"=", SOUND, ALSO_OF_A_PAUSE, "phrases_to_end"},
    {"|", PHRASE, ALSO_OF_A_PAUSE, "daughtern.R:SylStructure.daughtern.endtone"},
    {"/I:", PHRASE, OF_THE_ONE_AFTER, "syllables"},
    {"=", PHRASE, OF_THE_ONE_AFTER, "words"},
};

std::string featureOf(const cst_item* item, const std::string& path) {
  const cst_val* const value = ffeature(item, path.c_str());
  return val_stringp(value) ? val_string(value) : std::to_string(val_int(value));
}

std::string textOf(const Part& part, const cst_item* sound, bool isPause) {
  if (part.whose == ITS_OWN && isPause) return "x";
  std::string path = part.place;
  if (part.whose == OF_THE_ONE_BEFORE) path = isPause ? "p." + path : path + "p.";
  if (part.whose == OF_THE_ONE_AFTER) path = isPause ? "n." + path : path + "n.";
  path += part.feature;
  if (part.more == 0) return featureOf(sound, path);
  return std::to_string(ffeature_int(sound, path.c_str()) + part.more);
}

std::string nameOf(const cst_item* sound) { return sound ? item_feat_string(sound, "name") : "x"; }

// The sound between the two before and the two after it.
std::string neighbours(const cst_item* sound) {
  const cst_item* const before = item_prev(sound);
  const cst_item* const after = item_next(sound);
  return nameOf(before ? item_prev(before) : nullptr) + '^' + nameOf(before) + '-' + nameOf(sound) + '+' +
         nameOf(after) + '=' + nameOf(after ? item_next(after) : nullptr);
}

int countItems(const cst_item* first) {
  int count = 0;
  for (; first; first = item_next(first)) ++count;
  return count;
}

int countAll(const cst_item* item, const char* relation) {
  return countItems(relation_head(utt_relation(item_utt(item), relation)));
}

std::string sentenceLengths(const cst_item* sound) {
  return "/J:" + std::to_string(countAll(sound, "Syllable")) + '+' + std::to_string(countAll(sound, "Word")) +
         '-' + std::to_string(countAll(sound, "Phrase"));
}

const cst_val* syllablesInPhrase(const cst_item* phrase) {
  int count = 0;
  for (const cst_item* word = item_daughter(phrase); word; word = item_next(word))
    count += countItems(item_daughter(item_as(word, "SylStructure")));
  return val_int_n(count);
}

const cst_val* vowel(const cst_item* syllable) {
  const cst_item* sound = item_daughter(item_as(syllable, "SylStructure"));
  while (item_next(sound) && std::string_view(ffeature_string(sound, "ph_vc")) != "+")
    sound = item_next(sound);
  return item_feat(sound, "name");
}

// What is looked for along a phrase.
struct Goal {
  const char* feature;
  std::string_view value;
  const char* phrase;  // the way from an item to its phrase
};

constexpr Goal STRESS{"stress", "1", "R:SylStructure.parent.R:Phrase.parent"};
constexpr Goal ACCENT{"accented", "1", "R:SylStructure.parent.R:Phrase.parent"};
constexpr Goal CONTENT{"gpos", "content", "R:Phrase.parent"};

// How many steps away the next such item of the phrase is; 0 if there is none.
const cst_val* distance(const cst_item* start, cst_item* (*step)(const cst_item*), const Goal& goal) {
  const cst_item* const phrase = path_to_item(start, goal.phrase);
  int steps = 1;
  for (const cst_item* item = step(start); item && path_to_item(item, goal.phrase) == phrase;
       item = step(item)) {
    if (featureOf(item, goal.feature) == goal.value) return val_int_n(steps);
    ++steps;
  }
  return val_int_n(0);
}

const cst_val* left(const cst_item* item, const char* all, const char* before) {
  return val_int_n(ffeature_int(item, all) - ffeature_int(item, before));
}

struct Feature {
  const char* name;
  cst_ffunction value;
};

// What the model asks beyond the features that flite has.
constexpr Feature FEATURES[] = {
    {"sounds_to_end",
     [](const cst_item* sound) {
       return left(sound, "R:SylStructure.parent.R:Syllable.syl_numphones", "pos_in_syl");
     }},
    {"syllables_to_end",
     [](const cst_item* syllable) {
       return left(syllable, "R:SylStructure.parent.R:Word.word_numsyls", "pos_in_word");
     }},
    {"words_to_end", [](const cst_item* word) { return val_int_n(countItems(item_as(word, "Phrase"))); }},
    {"phrases_to_end",
     [](const cst_item* sound) {
       const int before = ffeature_int(sound, "R:SylStructure.parent.R:Syllable.sub_phrases");
       return val_int_n(countAll(sound, "Phrase") - before);
     }},
    {"vowel", vowel},
    {"syllables", syllablesInPhrase},
    {"words", [](const cst_item* phrase) { return val_int_n(countItems(item_daughter(phrase))); }},
    {"back_to_stress", [](const cst_item* syllable) { return distance(syllable, item_prev, STRESS); }},
    {"on_to_stress", [](const cst_item* syllable) { return distance(syllable, item_next, STRESS); }},
    {"back_to_accent", [](const cst_item* syllable) { return distance(syllable, item_prev, ACCENT); }},
    {"on_to_accent", [](const cst_item* syllable) { return distance(syllable, item_next, ACCENT); }},
    {"back_to_content", [](const cst_item* word) { return distance(word, item_prev, CONTENT); }},
    {"on_to_content", [](const cst_item* word) { return distance(word, item_next, CONTENT); }},
};

}  // namespace

std::string soundLabel(const cst_item* sound) {
  const bool isPause = nameOf(sound) == "pau";
  std::string label = neighbours(sound);
  for (const Part& part : PARTS) label += part.mark + textOf(part, sound, isPause);
  return label + sentenceLengths(sound);
}

void addLabelFeatures(cst_features* features) {
  for (const Feature& feature : FEATURES) ff_register(features, feature.name, feature.value);
}

bool isPause(const std::string& label) { return label.find("-pau+") != label.npos; }

bool isVowel(const std::string& label) {
  return std::string_view("aeiou").find(label[label.find('-') + 1]) != std::string_view::npos;
}

bool isStressed(const std::string& label) { return label.find("/B:1-") != label.npos; }
