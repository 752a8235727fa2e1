#pragma once

#include <cstdint>
#include <optional>
#include <vector>

struct SDL_Renderer;
struct SDL_Texture;

namespace stage {

// One large texture that many pictures share, in rows of like height; their places are used again when they
// go.
class TexturePage {
 public:
  struct Spot {
    int x;
    int y;
    int width;
    int height;
  };

  // Throws when the graphics card has no room. Without a renderer it stays in memory.
  TexturePage(SDL_Renderer* renderer, int width, int height, bool smooth);
  ~TexturePage();
  TexturePage(const TexturePage&) = delete;
  TexturePage& operator=(const TexturePage&) = delete;

  // None when the page is too full.
  std::optional<Spot> take(int width, int height);
  void giveBack(const Spot& spot);
  // Rows of premultiplied 0xAARRGGBB.
  void write(const Spot& spot, const std::uint32_t* pixels);

  // Makes a white corner, so that plain colours can be painted from the page too. Only for an empty page.
  void whiten();
  bool hasWhite() const { return hasWhite_; }
  // A point in the middle of the white.
  static constexpr double WHITE = 2;

  // One of these two, by where it stands.
  SDL_Texture* texture() const { return texture_; }
  const std::uint32_t* pixels() const { return pixels_.data(); }
  bool isOpen() const { return texture_ || !pixels_.empty(); }
  int width() const { return width_; }
  int height() const { return height_; }
  bool smooth() const { return smooth_; }
  // Lets go of the texture before its renderer ends; the page may be held for longer.
  void close();

 private:
  struct Span {
    int from;
    int to;
  };
  struct Row {
    int top;
    int height;
    std::vector<Span> free;
  };

  bool empty(const Row& row) const {
    return row.free.size() == 1 && row.free[0].to - row.free[0].from == width_;
  }
  std::optional<Spot> takeFrom(std::size_t row, int width, int height);

  SDL_Texture* texture_ = nullptr;
  std::vector<std::uint32_t> pixels_;
  int width_;
  int height_;
  bool smooth_;
  bool hasWhite_ = false;
  std::vector<Row> rows_;
};

}  // namespace stage
