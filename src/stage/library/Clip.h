#pragma once

#include "stage/display/Container.h"
#include "stage/display/Picture.h"
#include "stage/library/ClipDocument.h"

namespace stage {

// A clip of the art that stands on one of its frames; it never plays by itself. All frames have the same
// bounds.
class Clip : public Container {
 public:
  explicit Clip(ClipDocument* document);

  int frameCount() const { return document_->frameCount(); }
  int frame() const { return frame_; }
  // From 1; a number outside goes to the nearest frame. The picture is there at once.
  void goToFrame(int frame);

  ClipDocument* document() const { return document_; }

  // In the clip's own order; several may stand on one frame, each holds until the next.
  const std::vector<ClipDocument::Label>& labels() const { return document_->labels(); }

 private:
  Ref<ClipDocument> document_;
  Ref<Picture> picture_ = make<Picture>();
  int frame_ = 0;
};

}  // namespace stage
