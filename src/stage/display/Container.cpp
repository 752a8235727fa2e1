#include "stage/display/Container.h"

#include "stage/display/Stage.h"

namespace stage {

namespace {

void collect(DisplayObject* object, std::vector<Ref<DisplayObject>>& all) {
  all.push_back(object);
  if (auto* container = dynamic_cast<Container*>(object))
    for (int i = 0; i < container->childCount(); ++i) collect(container->childAt(i), all);
}

}  // namespace

Container::Container() = default;

Container::~Container() {
  for (const auto& child : children_) child->parent_ = nullptr;
}

void Container::addChild(DisplayObject* child) { addChildAt(child, childCount()); }

void Container::addChildAt(DisplayObject* child, int index) {
  if (!child || child == this) return;
  if (auto* container = dynamic_cast<Container*>(child); container && container->contains(this)) {
    throw std::invalid_argument("an object cannot stand in itself");
  }
  const Ref<DisplayObject> kept = child;
  if (child->parent_ == this) {
    move(childIndex(child), index);
    return;
  }
  if (child->parent_) child->parent_->removeChild(child);
  children_.insert(children_.begin() + std::clamp(index, 0, childCount()), kept);
  child->parent_ = this;
  contentChanged();
  if (!stage_) return;

  static std::uint64_t entries = 0;
  const std::uint64_t entry = ++entries;
  std::vector<Ref<DisplayObject>> all;
  collect(child, all);
  for (const auto& each : all) {
    each->stage_ = stage_;
    each->entry_ = entry;
  }
  for (const auto& each : all)
    if (each->entry_ == entry && each->stage_) each->dispatchEvent(Event(Event::ADDED_TO_STAGE));
}

void Container::removeChild(DisplayObject* child) {
  if (child && child->parent_ == this) letGo(childIndex(child));
}

void Container::removeChildAt(int index) {
  if (childAt(index)) letGo(index);
}

void Container::removeChildren() {
  while (!children_.empty()) letGo(childCount() - 1);
}

void Container::letGo(int index) {
  const Ref<DisplayObject> child = children_[index];
  children_.erase(children_.begin() + index);
  child->parent_ = nullptr;
  contentChanged();
  if (!stage_) return;
  std::vector<Ref<DisplayObject>> all;
  collect(child, all);
  for (const auto& each : all) each->stage_ = nullptr;
}

DisplayObject* Container::childAt(int index) const {
  return index >= 0 && index < childCount() ? children_[index].get() : nullptr;
}

int Container::childIndex(const DisplayObject* child) const {
  for (int i = 0; i < childCount(); ++i)
    if (children_[i].get() == child) return i;
  return -1;
}

void Container::setChildIndex(DisplayObject* child, int index) {
  const int from = childIndex(child);
  if (from >= 0) move(from, index);
}

void Container::move(int from, int to) {
  to = std::clamp(to, 0, childCount() - 1);
  const Ref<DisplayObject> child = children_[from];
  children_.erase(children_.begin() + from);
  children_.insert(children_.begin() + to, child);
  lookChanged();
}

void Container::swapChildren(DisplayObject* first, DisplayObject* second) {
  const int a = childIndex(first);
  const int b = childIndex(second);
  if (a < 0 || b < 0) return;
  std::swap(children_[a], children_[b]);
  lookChanged();
}

void Container::raiseToTop(DisplayObject* child) { setChildIndex(child, childCount() - 1); }

void Container::placeAbove(DisplayObject* child, const DisplayObject* below) {
  const int from = childIndex(child);
  const int there = childIndex(below);
  if (from >= 0 && there >= 0 && from != there) move(from, from < there ? there : there + 1);
}

void Container::placeBelow(DisplayObject* child, const DisplayObject* above) {
  const int from = childIndex(child);
  const int there = childIndex(above);
  if (from >= 0 && there >= 0 && from != there) move(from, from < there ? there - 1 : there);
}

DisplayObject* Container::childNamed(std::string_view name) const {
  for (const auto& child : children_)
    if (child->name() == name) return child;
  return nullptr;
}

bool Container::contains(const DisplayObject* object) const {
  while (object && object != this) object = object->parent_;
  return object != nullptr;
}

Graphics& Container::graphics() {
  if (!graphics_) {
    graphics_ = std::make_unique<Graphics>();
    graphics_->onChange = [this] { contentChanged(); };
  }
  return *graphics_;
}

void Container::paintContent(Painter& painter, const Matrix& matrix, double opacity) const {
  if (graphics_ && !graphics_->marks().empty()) painter.graphics(*graphics_, matrix, opacity);
  for (const auto& child : children_) {
    if (!child->visible_ || child->masked_) continue;
    const double shown = opacity * std::clamp(child->opacity_, 0.0, 1.0);
    if (shown > 0) child->paint(painter, matrix.after(child->matrix_), shown);
  }
}

Rectangle Container::measureContent() const {
  Rectangle box = graphics_ ? graphics_->bounds() : Rectangle{};
  for (const auto& child : children_) {
    const Rectangle& own = child->localBounds();
    if (child->matrix_.upright())
      box.join(child->matrix_.apply(own));
    else
      child->joinTurned(child->matrix_, box);
  }
  return box;
}

void Container::joinTurned(const Matrix& matrix, Rectangle& sum) const {
  if (matrix.upright()) {
    sum.join(matrix.apply(localBounds()));
    return;
  }
  if (graphics_) {
    for (const Graphics::Mark& mark : graphics_->marks()) {
      Rectangle box = mark.outline.transformed(matrix).bounds();
      const double rim = mark.thickness / 2 * std::hypot(matrix.a, matrix.b);
      sum.join({box.x - rim, box.y - rim, box.width + 2 * rim, box.height + 2 * rim});
    }
  }
  for (const auto& child : children_) child->joinTurned(matrix.after(child->matrix_), sum);
}

bool Container::contentContains(Point own) const {
  if (graphics_ && graphics_->contains(own)) return true;
  const Point stage = toStage(own);
  return std::any_of(children_.begin(), children_.end(), [own, stage](const Ref<DisplayObject>& child) {
    return child->canBeHit(stage) && child->contentContains(child->matrix_.inverse().apply(own));
  });
}

ConvexShape Container::maskShape() const {
  if (children_.empty() && graphics_ && graphics_->marks().size() == 1)
    return graphics_->marks().front().outline;
  return ConvexShape::rectangle(localBounds());
}

}  // namespace stage
