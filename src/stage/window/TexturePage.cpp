#include "stage/window/TexturePage.h"

#include <stdexcept>

#include "stage/window/NewTexture.h"

namespace stage {

namespace {

constexpr int ROW_STEP = 8;

}  // namespace

TexturePage::TexturePage(SDL_Renderer* renderer, int width, int height, bool smooth)
    : width_(width), height_(height), smooth_(smooth), rows_{{0, height, {{0, width}}}} {
  if (!renderer) {
    pixels_.resize(static_cast<std::size_t>(width) * height);
    return;
  }
  texture_ = newTexture(renderer, SDL_TEXTUREACCESS_STATIC, width, height, smooth);
  if (!texture_) throw std::runtime_error(std::string("no texture: ") + SDL_GetError());
}

TexturePage::~TexturePage() { close(); }

void TexturePage::close() {
  if (texture_) SDL_DestroyTexture(texture_);
  texture_ = nullptr;
  pixels_.clear();
}

std::optional<TexturePage::Spot> TexturePage::take(int width, int height) {
  // First a row of about this height, then a new row, then any that is high enough.
  for (const bool choosy : {true, false}) {
    for (std::size_t i = 0; i < rows_.size(); ++i) {
      const Row& row = rows_[i];
      if (row.height < height || (choosy && !empty(row) && row.height > height + height / 4 + ROW_STEP))
        continue;
      if (const auto spot = takeFrom(i, width, height)) return spot;
    }
  }
  return std::nullopt;
}

std::optional<TexturePage::Spot> TexturePage::takeFrom(std::size_t index, int width, int height) {
  const int needed = (height + ROW_STEP - 1) / ROW_STEP * ROW_STEP;
  if (empty(rows_[index]) && rows_[index].height > needed && width <= width_) {
    rows_.insert(rows_.begin() + static_cast<std::ptrdiff_t>(index) + 1,
                 {rows_[index].top + needed, rows_[index].height - needed, {{0, width_}}});
    rows_[index].height = needed;
  }
  Row& row = rows_[index];
  for (Span& span : row.free) {
    if (span.to - span.from < width) continue;
    const Spot spot{span.from, row.top, width, height};
    span.from += width;
    std::erase_if(row.free, [](const Span& each) { return each.from == each.to; });
    return spot;
  }
  return std::nullopt;
}

void TexturePage::giveBack(const Spot& spot) {
  auto row = std::find_if(rows_.begin(), rows_.end(), [&](const Row& each) { return each.top == spot.y; });
  const auto after =
      std::find_if(row->free.begin(), row->free.end(), [&](const Span& each) { return each.from > spot.x; });
  auto span = row->free.insert(after, {spot.x, spot.x + spot.width});
  if (span + 1 != row->free.end() && (span + 1)->from == span->to) {
    span->to = (span + 1)->to;
    row->free.erase(span + 1);
  }
  if (span != row->free.begin() && (span - 1)->to == span->from) {
    (span - 1)->to = span->to;
    row->free.erase(span);
  }
  if (!empty(*row)) return;
  if (row + 1 != rows_.end() && empty(*(row + 1))) {
    row->height += (row + 1)->height;
    rows_.erase(row + 1);
  }
  if (row != rows_.begin() && empty(*(row - 1))) {
    (row - 1)->height += row->height;
    rows_.erase(row);
  }
}

void TexturePage::whiten() {
  constexpr int side = 2 * static_cast<int>(WHITE);
  const std::vector<std::uint32_t> pixels(side * side, 0xFFFFFFFF);
  write(*take(side, side), pixels.data());
  hasWhite_ = true;
}

void TexturePage::write(const Spot& spot, const std::uint32_t* pixels) {
  const SDL_Rect place{spot.x, spot.y, spot.width, spot.height};
  if (texture_) SDL_UpdateTexture(texture_, &place, pixels, spot.width * 4);
  if (pixels_.empty()) return;
  for (int y = spot.y; y < spot.y + spot.height; ++y, pixels += spot.width)
    std::copy_n(pixels, spot.width, pixels_.begin() + static_cast<std::ptrdiff_t>(y) * width_ + spot.x);
}

}  // namespace stage
