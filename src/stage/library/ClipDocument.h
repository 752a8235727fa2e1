#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "stage/library/ClipMotion.h"

typedef struct _cairo cairo_t;
typedef struct _RsvgHandle RsvgHandle;

namespace stage {

// One picture or clip of the art: an SVG document whose root tells frames and labels and whose groups tell how
// they move. The viewBox is the bounds of every frame, its point (0, 0) the clip's registration point.
class ClipDocument {
 public:
  struct Label {
    std::string name;
    int frame;
  };
  struct Bounds {
    double x;
    double y;
    double width;
    double height;
  };

  // Throws std::runtime_error with a plain sentence when the text is no such document.
  explicit ClipDocument(std::string_view svg);
  static std::unique_ptr<ClipDocument> fromFile(const std::string& path);
  ~ClipDocument();

  int frameCount() const { return frameCount_; }
  const std::vector<Label>& labels() const { return labels_; }
  const Bounds& bounds() const { return bounds_; }

  // Draws frame `frame` (from 1) through the context's own transform, the registration point at its origin.
  void paint(cairo_t* context, int frame);

 private:
  void readLabels(std::string_view text);
  void showFrame(int frame);

  int frameCount_ = 1;
  int shownFrame_ = 0;
  Bounds bounds_{};
  std::vector<Label> labels_;
  std::vector<ClipMotion> motions_;
  std::unique_ptr<RsvgHandle, void (*)(RsvgHandle*)> handle_;
};

}  // namespace stage
