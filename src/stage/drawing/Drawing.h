#pragma once

#include "stage/drawing/Geometry.h"
#include "stage/events/Object.h"

typedef struct _cairo cairo_t;

namespace stage {

// Vector content that can be painted sharp at any size: a frame of a library clip, a line of text. It never
// changes; a new look is a new Drawing. The window painter keeps a picture of it at the size at which it is
// shown.
class Drawing : public Object {
 public:
  virtual Rectangle bounds() const = 0;
  virtual void paint(cairo_t* context) const = 0;

  // What the window painter keeps for this drawing; freed with it.
  struct Look {
    virtual ~Look() = default;
  };
  mutable std::unique_ptr<Look> look;
};

}  // namespace stage
