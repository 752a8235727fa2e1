#include "stage/physics/Space.h"

#include "stage/events/ErrorHook.h"
#include "stage/physics/Contacts.h"
#include "stage/physics/Vectors.h"

namespace stage {

namespace {

// A step of a sixtieth of a second would let a fast ball jump over what is thinner than itself.
constexpr int PARTS_OF_A_STEP = 3;
// What is slower than this for so long falls asleep.
constexpr double SLEEPING_SPEED = 5;
constexpr double SECONDS_BEFORE_SLEEP = 0.5;

}  // namespace

struct Space::Hearer {
  Contacts::Kind kind;
  Tag a;
  Tag b;
  ContactListener listener;
};

Space::Space(Point gravity) : space_(cpSpaceNew()), touches_(std::make_unique<Contacts>(space_)) {
  cpSpaceSetGravity(space_, vector(gravity));
  cpSpaceSetIdleSpeedThreshold(space_, SLEEPING_SPEED);
  cpSpaceSetSleepTimeThreshold(space_, SECONDS_BEFORE_SLEEP);
}

Space::~Space() {
  clear();
  cpSpaceFree(space_);
}

void Space::setIterations(int iterations) { cpSpaceSetIterations(space_, iterations); }

void Space::step(double seconds) {
  if (!(seconds > 0)) return;
  const auto ended = [](const auto& hearer) { return !hearer.listener.holds(); };
  std::erase_if(hearers_, ended);
  std::erase_if(breakHearers_, ended);
  sortSensors();
  for (int part = 0; part < PARTS_OF_A_STEP; ++part) {
    cpSpaceStep(space_, seconds / PARTS_OF_A_STEP);
    for (const auto& joint : joints_) joint->measure();
  }
  tellContacts();
  tellBreaks(seconds);
}

void Space::add(Body* body) {
  if (body->space_ == this) return;
  if (body->space_) body->space_->remove(body);
  body->number_ = ++lastNumber_;
  bodies_.push_back(body);
  body->enter(this);
}

void Space::remove(Body* body) {
  if (body->space_ != this) return;
  for (const auto& joint : joints_)
    if (joint->a() == body || joint->b() == body) joint->letGo();
  body->leave();
  touches_->forget(body);
  std::erase(bodies_, Ref<Body>(body));
}

void Space::add(Joint* joint) {
  if (joint->space_ == this) return;
  if (joint->space_) joint->space_->remove(joint);
  joint->space_ = this;
  joints_.push_back(joint);
  joint->update();
}

void Space::remove(Joint* joint) {
  if (joint->space_ != this) return;
  joint->letGo();
  joint->space_ = nullptr;
  std::erase(joints_, Ref<Joint>(joint));
}

void Space::clear() {
  hearers_.clear();
  breakHearers_.clear();
  while (!joints_.empty()) remove(joints_.back());
  while (!bodies_.empty()) remove(bodies_.back());
}

std::vector<Ref<Body>> Space::awakeBodies() const {
  std::vector<Ref<Body>> awake;
  for (const auto& body : bodies_)
    if (body->type() != Body::Type::STATIC && !body->isSleeping()) awake.push_back(body);
  return awake;
}

std::vector<Ref<Body>> Space::bodiesInCircle(Point centre, double radius) const {
  const auto touches = [&](const Ref<Shape>& shape) {
    cpPointQueryInfo nearest;
    // Listeners may have moved the body since the last step.
    cpShapeCacheBB(shape->shape_);
    return cpShapePointQuery(shape->shape_, vector(centre), &nearest) < radius;
  };
  std::vector<Ref<Body>> found;
  for (const auto& body : bodies_)
    if (std::any_of(body->shapes().begin(), body->shapes().end(), touches)) found.push_back(body);
  return found;
}

void Space::onCollision(Tag a, Tag b, const ContactListener& listener) {
  hearers_.push_back({Contacts::Kind::COLLISION, a, b, listener});
}

void Space::onSensor(Tag a, Tag b, const ContactListener& listener) {
  hearers_.push_back({Contacts::Kind::SENSOR, a, b, listener});
}

void Space::onFluid(Tag a, Tag b, const ContactListener& listener) {
  hearers_.push_back({Contacts::Kind::FLUID, a, b, listener});
}

void Space::onBreak(Tag tag, const BreakListener& listener) { breakHearers_.push_back({tag, listener}); }

void Space::removeListeners(const Object* owner) {
  // One that has ended goes before the next step, for this one may still be telling the others.
  const auto end = [owner](auto& hearer) {
    if (hearer.listener.owner() == owner) hearer.listener = nullptr;
  };
  std::for_each(hearers_.begin(), hearers_.end(), end);
  std::for_each(breakHearers_.begin(), breakHearers_.end(), end);
}

void Space::updateJoints(const Body* body) {
  for (const auto& joint : joints_)
    if (joint->a() == body || joint->b() == body) joint->update();
}

// Hundreds of sensors may be parked in one place. Those of one kind, of which no listener wants to know when
// two of them meet, need not be compared.
void Space::sortSensors() {
  const auto paired = [this](Tag tag) {
    return std::any_of(hearers_.begin(), hearers_.end(),
                       [tag](const Hearer& hearer) { return hearer.a == tag && hearer.b == tag; });
  };
  for (const auto& body : bodies_) {
    const auto& shapes = body->shapes();
    const bool sensors =
        std::all_of(shapes.begin(), shapes.end(), [](const auto& shape) { return shape->isSensor(); });
    const bool alone = sensors && body->tags().size() == 1 && !paired(body->tags().front());
    const cpGroup group = alone ? body->tags().front().number() : CP_NO_GROUP;
    for (const auto& shape : shapes) {
      cpShapeFilter filter = cpShapeGetFilter(shape->shape_);
      if (filter.group == group) continue;
      filter.group = group;
      cpShapeSetFilter(shape->shape_, filter);
    }
  }
}

void Space::tellContacts() {
  for (const auto& [kind, begun] : touches_->takeBegun()) {
    const Contact turned{begun.b, begun.a, begun.point, {-begun.impulse.x, -begun.impulse.y}};
    for (std::size_t i = 0; i < hearers_.size(); ++i) {
      const Hearer hearer = hearers_[i];
      // An earlier listener may have taken a body away or made it something else.
      if (hearer.kind != kind || begun.a->space() != this || begun.b->space() != this) continue;
      if (begun.a->hasTag(hearer.a) && begun.b->hasTag(hearer.b))
        guarded("contact", [&] { hearer.listener(begun); });
      else if (begun.b->hasTag(hearer.a) && begun.a->hasTag(hearer.b))
        guarded("contact", [&] { hearer.listener(turned); });
    }
  }
}

void Space::tellBreaks(double seconds) {
  std::vector<Ref<Joint>> broken;
  for (const auto& joint : joints_)
    if (joint->breaks(seconds)) broken.push_back(joint);
  for (const auto& joint : broken) remove(joint);
  for (const auto& joint : broken) {
    for (std::size_t i = 0; i < breakHearers_.size(); ++i) {
      const BreakHearer hearer = breakHearers_[i];
      if (joint->hasTag(hearer.tag)) guarded("broken joint", [&] { hearer.listener(*joint); });
    }
  }
}

}  // namespace stage
