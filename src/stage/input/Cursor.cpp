#include "stage/input/Cursor.h"

#include "stage/input/Pointer.h"

namespace stage {

Cursor::Shape Cursor::wanted() const {
  if (hidden_) return Shape::NONE;
  if (beam_) return Shape::BEAM;
  for (const Container* over = Pointer::instance().target(); over; over = over->parent())
    if (over->handCursor()) return Shape::HAND;
  return Shape::ARROW;
}

}  // namespace stage
