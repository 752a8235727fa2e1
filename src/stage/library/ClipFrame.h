#pragma once

#include "stage/drawing/Drawing.h"
#include "stage/library/ClipDocument.h"

namespace stage {

// One frame of a clip document, to be shown or drawn at any size.
class ClipFrame : public Drawing {
 public:
  ClipFrame(ClipDocument* document, int frame) : document_(document), frame_(frame) {}

  Rectangle bounds() const override { return document_->bounds(); }
  void paint(cairo_t* context) const override { document_->paint(context, frame_); }

 private:
  Ref<ClipDocument> document_;
  int frame_;
};

}  // namespace stage
