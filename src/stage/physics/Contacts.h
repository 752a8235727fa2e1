#pragma once

#include <vector>

#include "stage/physics/Contact.h"

struct cpArbiter;
struct cpSpace;

namespace stage {

// Knows which bodies of a space touch, however many shapes of theirs do, and settles what the library asks
// about each pair of shapes. Only its space uses it.
class Contacts {
 public:
  enum class Kind { COLLISION, SENSOR, FLUID };
  // `a` came into the space before `b`.
  struct Begun {
    Kind kind;
    Contact contact;
  };

  explicit Contacts(cpSpace* space);

  // What has begun since the last call, in order. Two bodies that part and meet again in between go on
  // touching.
  std::vector<Begun> takeBegun();
  // They have left the space.
  void forget(const Body* body);

 private:
  struct Touch {
    Contact contact;
    // Of shapes.
    int pairs = 0;
    bool isNew = true;
    // They were apart at the end of the last step.
    bool parted = false;
  };
  using Key = std::tuple<std::uint64_t, std::uint64_t, Kind>;

  static unsigned char begin(cpArbiter* arbiter, cpSpace* space, void* touches);
  static unsigned char prepare(cpArbiter* arbiter, cpSpace* space, void* touches);
  static void solved(cpArbiter* arbiter, cpSpace* space, void* touches);
  static void part(cpArbiter* arbiter, cpSpace* space, void* touches);

  std::map<Key, Touch> touches_;
  std::vector<Key> begun_;
};

}  // namespace stage
