#pragma once

#include <cstdint>
#include <string>

#include "common/tools/elements/ExerciseElementConstants.h"
#include "common/tools/elements/IQuestionElement.h"

namespace common {

// A word with its looks and, if it can be heard, the key of its sound.
class WordElement : public IQuestionElement {
 public:
  explicit WordElement(std::string_view text, std::string_view audio = {}, bool bold = false,
                       bool italic = false)
      : text_(text), audio_(audio), bold_(bold), italic_(italic) {}

  std::string_view layout() const override { return ExerciseElementConstants::LAYOUT_WORD; }

  const std::string& text() const { return text_; }
  const std::string& word() const { return text_; }
  void setText(std::string_view text) { text_ = text; }
  // Empty when the word has no sound.
  const std::string& audio() const { return audio_; }
  void setAudio(std::string_view audio) { audio_ = audio; }
  virtual std::uint32_t colour() const { return colour_; }
  void setColour(std::uint32_t colour) { colour_ = colour; }
  bool bold() const { return bold_; }
  bool italic() const { return italic_; }

 private:
  std::string text_;
  std::string audio_;
  std::uint32_t colour_ = 0;
  bool bold_;
  bool italic_;
};

}  // namespace common
