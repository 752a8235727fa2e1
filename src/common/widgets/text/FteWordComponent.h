#pragma once

#include "common/widgets/QMComponent.h"
#include "common/widgets/text/WordStyle.h"
#include "stage/display/Bitmap.h"

namespace common {

// One word, drawn once as a picture; its states only exchange pictures. Its size is that of the picture,
// which has a margin around the letters. Lines and input texts own it.
class FteWordComponent : public QMComponent {
 public:
  // Sent at a tap, first the sound's CustomEvent with the key as body, then the plain event.
  static constexpr const char* PLAY_WORD_REQUESTED = "PlayWordRequested";
  static constexpr const char* WORD_CLICKED = "WordClicked";

  explicit FteWordComponent(std::string_view text, const WordStyle& style = {});

  // The one in the text that is closest to a point of the stage, and no further away than the reach in
  // pixels. None when there is none.
  static FteWordComponent* nearest(const stage::Container& text, stage::Point point, double reach);

  // The word itself, also when a star stands for it.
  const std::string& text() const { return text_; }

  // The underline keeps its colour.
  void setTextColor(std::uint32_t colour);
  // A colour of -1 leaves its state as it is.
  void setWordStateColours(int wrongColour = WordStyle::NO_COLOUR, int rightColour = WordStyle::NO_COLOUR);
  void createWrong(std::uint32_t colour) { wrong_ = picture(colour); }
  void createRight(std::uint32_t colour) { right_ = picture(colour); }

  // A state without a picture changes nothing.
  void defaultState() { show(default_); }
  void highlightState() { show(highlight_); }
  void incorrectState() { show(wrong_); }
  void correctState() { show(right_); }

 private:
  using Buffer = stage::Ref<stage::PixelBuffer>;

  Buffer picture(std::uint32_t colour, std::uint32_t ground = 0, bool underline = false) const;
  Buffer draw(std::string_view shown, std::uint32_t colour, std::uint32_t ground, bool underline) const;
  void show(const Buffer& picture);
  void onClick();

  std::string text_;
  WordStyle style_;
  stage::Ref<stage::Bitmap> bitmap_ = stage::make<stage::Bitmap>(nullptr, true);
  Buffer default_;
  Buffer highlight_;
  Buffer wrong_;
  Buffer right_;
};

}  // namespace common
