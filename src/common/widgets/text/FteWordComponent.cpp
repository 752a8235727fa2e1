#include "common/widgets/text/FteWordComponent.h"

#include <cmath>

#include "stage/display/Snapshot.h"
#include "stage/display/Stage.h"
#include "stage/drawing/PictureCache.h"
#include "stage/input/PointerEvent.h"
#include "stage/text/TextLine.h"

namespace common {

namespace {

// Where the line of letters starts in the picture, for a size in pixels.
stage::Point lineStart(std::string_view font, double size, double scale) {
  if (font == FontConsts::CFF_SECRET_ADMIRER) return {size / 20, size - size / 5};
  if (font == FontConsts::CFF_APPLE_CHANCERY) return {size / 20, size - size / 4 + 5 * scale};
  return {size / 10, size - size / 20};
}

}  // namespace

FteWordComponent::FteWordComponent(std::string_view text, const WordStyle& style)
    : text_(text), style_(style) {
  default_ = picture(style.colour, 0, style.underline);
  if (style.highlightColour != WordStyle::NO_COLOUR)
    highlight_ = picture(style.colour, style.highlightColour);
  bitmap_->setBuffer(default_);
  addChild(bitmap_);
  addEventListener(stage::PointerEvent::CLICK, this, &FteWordComponent::onClick);
  setHandCursor(!style.soundKey.empty());
}

FteWordComponent* FteWordComponent::nearest(const stage::Container& text, stage::Point point, double reach) {
  FteWordComponent* found = nullptr;
  for (int i = 0; i < text.childCount(); ++i) {
    auto* child = dynamic_cast<stage::Container*>(text.childAt(i));
    if (!child || !child->visible()) continue;
    auto* word = dynamic_cast<FteWordComponent*>(child);
    if (!word) word = nearest(*child, point, reach);
    if (!word || !word->stage()) continue;
    const stage::Rectangle box = word->DisplayObject::bounds(*word->stage());
    const double distance = std::hypot(std::max({box.x - point.x, 0.0, point.x - box.right()}),
                                       std::max({box.y - point.y, 0.0, point.y - box.bottom()}));
    if (distance > reach) continue;
    reach = distance;
    found = word;
  }
  return found;
}

void FteWordComponent::setTextColor(std::uint32_t colour) {
  const bool shown = bitmap_->buffer() == default_;
  default_ = picture(colour, 0, style_.underline);
  if (shown) defaultState();
}

void FteWordComponent::setWordStateColours(int wrongColour, int rightColour) {
  if (wrongColour != WordStyle::NO_COLOUR) createWrong(wrongColour);
  if (rightColour != WordStyle::NO_COLOUR) createRight(rightColour);
}

FteWordComponent::Buffer FteWordComponent::picture(std::uint32_t colour, std::uint32_t ground,
                                                   bool underline) const {
  const std::string_view shown = style_.passwordMode ? "*" : std::string_view(text_);
  std::string key = "word";
  for (const double value :
       {style_.fontSize * scaleAmount(), style_.opacity, double(colour), double(ground),
        underline ? double(style_.colour) : -1, double(style_.bold), double(style_.italic)})
    key += '|' + stage::numberText(value);
  key.append("|").append(style_.font).append("|").append(shown);
  return stage::PictureCache::instance().get(key, [&] { return draw(shown, colour, ground, underline); });
}

FteWordComponent::Buffer FteWordComponent::draw(std::string_view shown, std::uint32_t colour,
                                                std::uint32_t ground, bool underline) const {
  const double size = style_.fontSize * scaleAmount();
  const auto line = stage::make<stage::TextLine>(
      shown, stage::TextFormat{style_.font, size, colour, style_.opacity, style_.bold, style_.italic});
  const stage::Point start = lineStart(style_.font, size, scaleAmount());
  line->setPlace(start.x, start.y);
  const auto content = stage::make<stage::Container>();
  content->addChild(line);
  if (underline)
    content->graphics().fillRectangle({0, std::floor(line->height()), line->width() + size / 4, 1},
                                      style_.colour, style_.opacity);
  // Leaning letters reach into the gap behind them; a line below them makes it wide enough.
  const double gap = size / 5 + (style_.italic && !style_.underline ? size / 12 : 0);
  // Rounded up, so that the gaps between words stay wide enough at small sizes. What that adds lies on both
  // sides, or the gaps would look uneven.
  const double needed = content->width() + gap;
  const double width = std::ceil(needed);
  line->setX(start.x + (width - needed) / 2);
  auto buffer =
      stage::make<stage::PixelBuffer>(width, std::ceil(content->height() + size / 2.5), true, ground);
  stage::drawInto(*buffer, *content);
  return buffer;
}

void FteWordComponent::show(const Buffer& picture) {
  if (picture) bitmap_->setBuffer(picture);
}

void FteWordComponent::onClick() {
  if (!style_.soundKey.empty()) sendCustomEvent(PLAY_WORD_REQUESTED, style_.soundKey);
  sendEvent(WORD_CLICKED);
}

}  // namespace common
