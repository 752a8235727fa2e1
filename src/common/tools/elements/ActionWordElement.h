#pragma once

#include "common/tools/elements/ActionElementValue.h"
#include "common/tools/elements/WordElement.h"

namespace common {

// A word of the body that actions can change. Action makes the changes.
class ActionWordElement : public WordElement {
 public:
  // The tag is that of the answer part whose action belongs on the word.
  ActionWordElement(int id, std::string_view tag, std::string_view text, std::string_view audio = {},
                    bool bold = false, bool italic = false)
      : WordElement(text, audio, bold, italic), id_(id), tag_(tag), originalText_(text) {}

  std::string_view layout() const override { return ExerciseElementConstants::ACTION_WORD; }

  int id() const { return id_; }
  const std::string& tag() const { return tag_; }
  // As it was before any change.
  const std::string& originalText() const { return originalText_; }

  // None for a word that stays as it is.
  stage::Ref<ActionElementValue> correctAction;
  stage::Ref<ActionElementValue> userAction;

  // The word as the report writes it.
  std::string correctReport() const { return report(correctAction); }
  std::string userReport() const { return report(userAction); }

 private:
  std::string report(const ActionElementValue* action) const;

  int id_;
  std::string tag_;
  std::string originalText_;
};

}  // namespace common
