/*
 * Reads the three motion attributes of a group into spans and tracks, and turns a frame number
 * into CSS. All the parsing happens in the constructor, so wrong text throws there and style()
 * only looks values up. Each track is filled in rising order of frames, and valueAt relies on that
 * order to find the two keys around a frame.
 */
#include "stage/library/ClipMotion.h"

#include <charconv>
#include <numbers>

#include "stage/library/ClipText.h"

namespace stage {

using namespace clipText;

namespace {

// std::to_chars knows no locale, so the decimal point stays a point as CSS needs it; 0.5 becomes
// 0.500000.
std::string decimal(double number) {
  char text[64];
  return {text, std::to_chars(text, text + sizeof text, number, std::chars_format::fixed, 6).ptr};
}

// The value of a track at a frame: a straight line between two keys, level before the first and after the
// last.
template <class Track>
auto valueAt(const Track& track, int frame, double rest) {
  using Key = typename Track::value_type;
  if (track.empty()) return Key{frame, rest, rest};
  const auto after =
      std::find_if(track.begin(), track.end(), [&](const Key& key) { return key.frame >= frame; });
  if (after == track.end()) return track.back();
  // The test for the first key must stand before the step back to the key in front of it.
  if (after == track.begin() || after->frame == frame) return *after;
  const Key& before = *(after - 1);
  // Frames in a track strictly rise, so this never divides by 0. With keys of 0 at frame 1 and 100
  // at frame 11, frame 4 gives 0.3 and so 30.
  const double part = double(frame - before.frame) / (after->frame - before.frame);
  return Key{frame, before.x + (after->x - before.x) * part, before.y + (after->y - before.y) * part};
}

}  // namespace

ClipMotion::ClipMotion(std::string_view show, std::string_view keys, std::string_view pivot, int frameCount)
    : frameCount_(frameCount) {
  const auto point = numbers(pivot);
  if (!point.empty() && point.size() != 2) fail("data-pivot takes two numbers, not", pivot);
  if (!point.empty()) pivotX_ = point[0], pivotY_ = point[1];
  readShow(show);
  readKeys(keys);
}

int ClipMotion::readFrame(std::string_view text) const {
  int frame = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), frame);
  if (error != std::errc{} || end != text.data() + text.size()) fail("not a frame:", text);
  if (frame < 1 || frame > frameCount_) fail("the clip has no frame", text);
  return frame;
}

void ClipMotion::readShow(std::string_view text) {
  for (text = trimmed(text); !text.empty(); text = trimmed(text)) {
    // In "1-5, 8" the first part splits into 1 and 5; the second has no dash, so its last is empty
    // and the span is 8 to 8.
    auto last = next(text, " ,\t\r\n");
    const auto first = next(last, "-");
    const Span span{readFrame(first), last.empty() ? readFrame(first) : readFrame(last)};
    if (span.last < span.first) fail("data-show counts backwards:", first);
    shown_.push_back(span);
  }
}

void ClipMotion::readKeys(std::string_view text) {
  while (!text.empty()) {
    auto moves = next(text, ";");
    if (moves.empty()) continue;
    // The first word is the frame, the rest its moves: "5 translate(10 20) opacity(0.5)" puts a
    // key for frame 5 on two tracks.
    const int frame = readFrame(next(moves, " \t\r\n"));
    readKey(frame, moves);
  }
}

void ClipMotion::readKey(int frame, std::string_view moves) {
  const struct {
    std::string_view name;
    Track& track;
    size_t fewest;
    size_t most;
  } tracks[] = {{"translate", translate_, 1, 2},
                {"rotate", rotate_, 1, 1},
                {"scale", scale_, 1, 2},
                {"opacity", opacity_, 1, 1}};
  eachMove(moves, [&](std::string_view name, const std::vector<double>& numbers) {
    const auto entry =
        std::find_if(std::begin(tracks), std::end(tracks), [&](auto& one) { return one.name == name; });
    if (entry == std::end(tracks)) fail("data-keys knows translate, rotate, scale and opacity, not", name);
    if (numbers.size() < entry->fewest || numbers.size() > entry->most)
      fail("wrong count of numbers in", name);
    // Within one track a frame may neither repeat nor go back; different tracks may have keys on
    // the same frame.
    if (!entry->track.empty() && entry->track.back().frame >= frame) fail("keys out of order for", name);
    // scale(2) grows both ways alike, while translate(5) moves by 5 and 0.
    const double second = numbers.size() > 1 ? numbers[1] : name == "scale" ? numbers[0] : 0;
    entry->track.push_back({frame, numbers[0], second});
  });
}

bool ClipMotion::standsIn(int frame) const {
  // Without data-show the group stands in every frame.
  return shown_.empty() || std::any_of(shown_.begin(), shown_.end(), [&](const Span& span) {
           return span.first <= frame && frame <= span.last;
         });
}

std::string ClipMotion::style(int frame) const {
  if (!standsIn(frame)) return "display:none";
  const Key move = valueAt(translate_, frame, 0);
  const Key scale = valueAt(scale_, frame, 1);
  const double angle = valueAt(rotate_, frame, 0).x * std::numbers::pi / 180;
  const double opacity = std::clamp(valueAt(opacity_, frame, 1).x, 0.0, 1.0);
  const double a = std::cos(angle) * scale.x, b = std::sin(angle) * scale.x;
  const double c = -std::sin(angle) * scale.y, d = std::cos(angle) * scale.y;
  // The shift brings the pivot back to where it was, apart from the move. With pivot (10, 10),
  // scale 2 and no turn or move, e is 10 - 20 = -10, and the point 10 lands on 2 * 10 - 10 = 10.
  const double e = pivotX_ + move.x - a * pivotX_ - c * pivotY_;
  const double f = pivotY_ + move.y - b * pivotX_ - d * pivotY_;
  std::string style = "display:inline;transform:matrix(";
  for (const double number : {a, b, c, d, e}) style += decimal(number) + ",";
  return style + decimal(f) + ");opacity:" + decimal(opacity);
}

}  // namespace stage
