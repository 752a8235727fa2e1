#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "stage/drawing/PixelBuffer.h"
#include "stage/events/Object.h"
#include "stage/events/Ref.h"
#include "stage/library/ClipPainter.h"

namespace stage {

// One picture or clip of the art: an SVG document whose root tells frames and labels and whose groups tell
// how they move. The viewBox is the bounds of every frame, its point (0, 0) the clip's registration point.
class ClipDocument : public Object {
 public:
  struct Label {
    std::string name;
    int frame;
  };

  // Throws std::runtime_error with a plain sentence when the text is no such document. The drawing in a
  // trusted one, of the app's own art, is not read before it is painted.
  explicit ClipDocument(std::string_view svg, bool trusted = false);
  static Ref<ClipDocument> fromFile(const std::string& path);

  int frameCount() const { return frameCount_; }
  const std::vector<Label>& labels() const { return labels_; }
  const Rectangle& bounds() const { return bounds_; }

  // Draws frame `frame` (from 1) through the context's own transform, the registration point at its origin.
  void paint(cairo_t* context, int frame) const { painter_->paint(context, frame); }
  // The frame on a picture that all share who ask for the same: never write to it. The matrix leads from the
  // clip's axes to the pixels. Another thread draws it.
  Ref<PixelBuffer> picture(int frame, double width, double height, const Matrix& matrix,
                           bool onWhite = false) const;

 private:
  void readLabels(std::string_view text);

  // No two documents ever share one.
  const int number_;
  int frameCount_ = 1;
  Rectangle bounds_;
  std::vector<Label> labels_;
  std::shared_ptr<ClipPainter> painter_;
};

}  // namespace stage
