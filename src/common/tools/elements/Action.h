#pragma once

#include <vector>

#include "common/tools/elements/ActionWordElement.h"

namespace common {

// The rules by which a learner changes the words of a sentence, and the colours that paint takes. Each word
// has one change at a time, always made to its original text. The colours are shared by all questions.
struct Action {
  static constexpr const char* ACTION_PAINT = "paint";
  static constexpr const char* ACTION_PREFIX = "prefix";
  static constexpr const char* ACTION_SUFFIX = "suffix";
  static constexpr const char* ACTION_CAPITALISE = "capitalise";

  // What a suffix puts behind the word. The meta of a prefix is the mark before it, that of paint a part of
  // speech, which only the report tells.
  static constexpr const char* META_COMMA = ",";
  static constexpr const char* META_PERIOD = ".";
  static constexpr const char* META_COLON = ":";
  static constexpr const char* META_SEMI_COLON = ";";
  static constexpr const char* META_QUESTION = "?";
  static constexpr const char* META_EXCLAMATION = "!";
  static constexpr const char* META_QUOTATION = "\"";

  // White for a name that is no brush.
  static std::uint32_t getColourFromName(std::string_view name);
  // The brush of a paint tag; the orange one for a tag without a colour.
  static std::string getNameFromTag(std::string_view tag);
  // Gives each tag a colour of its own. When they are too many, colours are taken at random from then on.
  static void pickUniqueColours(std::vector<std::string> tags);
  static void setAllowRandomColours(bool allow);
  // Random colours don't repeat between two calls of this, as long as there are enough.
  static void resetColours();
  // The name of the action's picture.
  static std::string chooseName(std::string_view value, std::string_view meta, std::string_view tag);

  // The words of a body that can be changed, in their order.
  static std::vector<ActionWordElement*> words(const QuestionElements& body);
  // Puts the action on the word; a word that has it already loses it, and one that would look as it did at
  // first has none. Nothing shows before the next call of applyUserActions().
  static void setUserAction(ActionElementValue* action, int wordId, const QuestionElements& body);
  static void applyUserActions(const QuestionElements& body);
  static void applyCorrectActions(const QuestionElements& body);

  static void clearWord(ActionWordElement& word);
  static void modifyWord(ActionWordElement& word, const ActionElementValue& action);
  // The word's text with the change written out.
  static std::string generateReportString(std::string_view text, const ActionElementValue& action);
};

}  // namespace common
