#pragma once

#include <string>
#include <string_view>

#include "stage/drawing/Painter.h"
#include "stage/events/EventDispatcher.h"
#include "stage/time/Tweenable.h"

namespace stage {

class Container;
class Stage;

// Anything that stands in the display tree. A parent owns its children; the way back up is a plain pointer
// that the parent clears. Two notions of size: width() and height() are for layout and may be replaced by a
// class; bounds() and the size of every parent come from what is really drawn.
class DisplayObject : public EventDispatcher, public Tweenable {
 public:
  using EventDispatcher::addEventListener;
  using EventDispatcher::removeEventListener;
  // enterFrame comes to every listener, whether the object is on the stage or not.
  void addEventListener(std::string_view type, const Listener& listener, bool inCapture = false) override;
  void removeEventListener(std::string_view type, const Listener& listener, bool inCapture = false) override;

  Container* parent() const { return parent_; }
  Stage* stage() const { return stage_; }
  // The topmost parent, or this object.
  const DisplayObject& root() const;

  // Unique at birth; may be set, also twice the same.
  const std::string& name() const;
  void setName(std::string_view name) { name_ = name; }

  double x() const { return x_; }
  double y() const { return y_; }
  double scaleX() const { return scaleX_; }
  double scaleY() const { return scaleY_; }
  // Degrees, clockwise, about the object's own origin; read back in -180 to 180.
  double rotation() const { return rotation_; }
  // Kept as written, held to 0 to 1 when drawing.
  double opacity() const { return opacity_; }
  bool visible() const { return visible_; }
  void setX(double x);
  void setY(double y);
  void setPlace(double x, double y);
  void setScaleX(double scale);
  void setScaleY(double scale);
  void setScale(double scale);
  void setRotation(double degrees);
  void setOpacity(double opacity);
  void setVisible(bool visible);

  // From the object's own axes to its parent's.
  const Matrix& matrix() const { return matrix_; }
  // Replaces place, scales and rotation.
  void setMatrix(const Matrix& matrix);

  virtual double width() const;
  virtual double height() const;
  // Scales the axis so that the content gets this size; an empty object ignores it.
  virtual void setWidth(double width);
  virtual void setHeight(double height);

  // The smallest upright box, in the axes of `space`, around all that this object and its descendants draw.
  // Without a common root both roots count as one space.
  Rectangle bounds(const DisplayObject& space) const;
  // The same in the object's own axes.
  const Rectangle& localBounds() const;

  Point toStage(Point own) const;
  Point fromStage(Point stage) const;
  Matrix matrixToRoot() const;
  // From this object's axes to another's. What both stand in does not count, even when it is scaled to
  // nothing.
  Matrix matrixTo(const DisplayObject& space) const;

  // Box against box, in stage coordinates; hidden objects take part.
  bool overlaps(const DisplayObject& other) const;
  bool boxContains(Point stage) const;
  // By what is drawn, hidden parts left out: a bitmap counts with its rectangle, a vector fill with its
  // outline.
  bool shapeContains(Point stage) const;

  // Shows only what lies inside the shape of the other object, which is itself no longer drawn. It keeps its
  // own place in the tree and may move. None takes the mask off.
  void setMask(DisplayObject* mask);
  DisplayObject* mask() const { return mask_; }

  // x, y, scaleX, scaleY, rotation, alpha, width, height.
  double property(std::string_view name) const override;
  void setProperty(std::string_view name, double value) override;

  // Paints the object with all below it; `matrix` leads from its own axes to the painter's pixels.
  void paint(Painter& painter, const Matrix& matrix, double opacity) const;

 protected:
  DisplayObject() = default;
  ~DisplayObject() override;

  EventDispatcher* parentDispatcher() const override;

  // What this object draws itself.
  virtual void paintContent(Painter& painter, const Matrix& matrix, double opacity) const = 0;
  virtual Rectangle measureContent() const = 0;
  // Joins the boxes of all that is drawn, each turned by `matrix`.
  virtual void joinTurned(const Matrix& matrix, Rectangle& sum) const;
  virtual bool contentContains(Point own) const;
  // The shape that the object gives when it is a mask, in its own axes.
  virtual ConvexShape maskShape() const { return ConvexShape::rectangle(localBounds()); }

  // To be called when the size or look of the content has changed.
  void contentChanged();
  void lookChanged() const;

 private:
  friend class Container;
  friend class Stage;
  friend class PointerTarget;

  void placeChanged();
  void measureAgain() const;
  void composeMatrix();
  // Whether it shows at that point if anything of it is there.
  bool canBeHit(Point stage) const;
  bool maskContains(Point stage) const;
  // The mask's shape in the painter's pixels, when `matrix` leads there from this object's axes.
  ConvexShape maskIn(const Matrix& matrix) const;

  Container* parent_ = nullptr;
  Stage* stage_ = nullptr;
  std::uint64_t entry_ = 0;
  mutable std::string name_;
  double x_ = 0;
  double y_ = 0;
  double scaleX_ = 1;
  double scaleY_ = 1;
  double rotation_ = 0;
  double opacity_ = 1;
  bool visible_ = true;
  int masked_ = 0;
  Ref<DisplayObject> mask_;
  Matrix matrix_;
  mutable Rectangle localBounds_;
  mutable bool measured_ = false;
};

}  // namespace stage
