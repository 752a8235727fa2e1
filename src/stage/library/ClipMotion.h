#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace stage {

// What one group of a clip does from frame to frame: when it stands, and how it moves, turns, grows and fades
// about its pivot. Read from the group's data-show, data-keys and data-pivot; std::runtime_error if they are
// wrong.
//
// Each kind of movement has a track of keys of its own, in a straight line from key to key. For a frame the
// four values are read from their tracks and joined into one matrix: grow about the pivot, turn about it,
// then move. The drawing itself is parsed once; a frame is the same document with another style sheet, made
// of one such line for each group that moves. So a clip of a hundred frames costs one drawing and a hundred
// short texts.
class ClipMotion {
 public:
  ClipMotion(std::string_view show, std::string_view keys, std::string_view pivot, int frameCount);

  // The CSS declarations that put the group into its place of that frame. Each names all properties, for
  // librsvg keeps from the frame before what a new style sheet leaves out.
  std::string style(int frame) const;
  bool standsIn(int frame) const;

 private:
  struct Key {
    int frame;
    double x;
    double y;
  };
  using Track = std::vector<Key>;
  struct Span {
    int first;
    int last;
  };

  void readShow(std::string_view text);
  void readKeys(std::string_view text);
  void readKey(int frame, std::string_view moves);
  int readFrame(std::string_view text) const;

  int frameCount_;
  double pivotX_ = 0;
  double pivotY_ = 0;
  std::vector<Span> shown_;
  Track translate_;
  Track rotate_;
  Track scale_;
  Track opacity_;
};

}  // namespace stage
