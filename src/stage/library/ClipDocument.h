#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "stage/drawing/Geometry.h"
#include "stage/events/Object.h"
#include "stage/events/Ref.h"
#include "stage/library/ClipMotion.h"

typedef struct _cairo cairo_t;
typedef struct _RsvgHandle RsvgHandle;

namespace stage {

// One picture or clip of the art: an SVG document whose root tells frames and labels and whose groups tell
// how they move. The viewBox is the bounds of every frame, its point (0, 0) the clip's registration point.
class ClipDocument : public Object {
 public:
  struct Label {
    std::string name;
    int frame;
  };

  // Throws std::runtime_error with a plain sentence when the text is no such document.
  explicit ClipDocument(std::string_view svg);
  static Ref<ClipDocument> fromFile(const std::string& path);

  // No two documents ever share one.
  int number() const { return number_; }
  int frameCount() const { return frameCount_; }
  const std::vector<Label>& labels() const { return labels_; }
  const Rectangle& bounds() const { return bounds_; }

  // Draws frame `frame` (from 1) through the context's own transform, the registration point at its origin.
  void paint(cairo_t* context, int frame);

 private:
  void readLabels(std::string_view text);
  void showFrame(int frame);

  const int number_;
  int frameCount_ = 1;
  int shownFrame_ = 0;
  Rectangle bounds_;
  std::vector<Label> labels_;
  std::vector<ClipMotion> motions_;
  std::unique_ptr<RsvgHandle, void (*)(RsvgHandle*)> handle_;
};

}  // namespace stage
