#pragma once

#include <memory>
#include <vector>

#include "stage/events/Callback.h"
#include "stage/physics/Contact.h"
#include "stage/physics/Joint.h"

struct cpSpace;

namespace stage {

class Contacts;

// A world of rigid bodies in the plane. What it does depends on nothing but what it is given, so a game can
// be repeated. Nothing up to 2000 pixels a second flies through a plank. Listeners are called at the end of a
// step, may change everything, and end with their owner. Adding or removing twice does no harm.
class Space : public Object {
 public:
  using ContactListener = Callback<const Contact&>;
  using BreakListener = Callback<Joint&>;

  explicit Space(Point gravity = {});

  // The more, the stiffer are stacks and welds; ten if never set.
  void setIterations(int iterations);
  void step(double seconds);

  void add(Body* body);
  void remove(Body* body);
  void add(Joint* joint);
  void remove(Joint* joint);
  // Takes away everything, the listeners too.
  void clear();

  // In the order in which they came.
  const std::vector<Ref<Body>>& bodies() const { return bodies_; }
  // Those that may have moved in the last step.
  std::vector<Ref<Body>> awakeBodies() const;
  std::vector<Ref<Body>> bodiesInCircle(Point centre, double radius) const;

  // Called once when a body with the one tag and a body with the other begin to touch, and again only after
  // they have parted. Solid bodies and fluids count when one of the two is dynamic, sensors always.
  void onCollision(Tag a, Tag b, const ContactListener& listener);
  void onSensor(Tag a, Tag b, const ContactListener& listener);
  void onFluid(Tag a, Tag b, const ContactListener& listener);
  // The joint has left the space already.
  void onBreak(Tag tag, const BreakListener& listener);
  void removeListeners(const Object* owner);

 protected:
  ~Space() override;

 private:
  friend class Body;
  friend class Joint;

  struct Hearer;
  struct BreakHearer {
    Tag tag;
    BreakListener listener;
  };

  void updateJoints(const Body* body);
  void sortSensors();
  void tellContacts();
  void tellBreaks(double seconds);

  cpSpace* space_;
  std::unique_ptr<Contacts> touches_;
  std::uint64_t lastNumber_ = 0;
  std::vector<Ref<Body>> bodies_;
  std::vector<Ref<Joint>> joints_;
  std::vector<Hearer> hearers_;
  std::vector<BreakHearer> breakHearers_;
};

}  // namespace stage
