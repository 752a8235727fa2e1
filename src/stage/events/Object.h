#pragma once

#include <cstdint>
#include <string>

namespace stage {

class Object;

// What outlives an object and tells whether it is still there. Weak handles and bonds hold it.
struct Life {
  Object* object;
  std::uint32_t epoch = 0;
  std::uint32_t holders = 1;
};

// Base of all that sends, hears or shows anything. It counts its own references (see Ref), is made by
// make<T>() only, and when the last reference goes it is freed at the end of the turn, so code that runs in
// it may go on. Who takes it up again before that, to show it elsewhere for instance, keeps it as it was.
// Everything on one thread.
class Object {
 public:
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;

  void retain() noexcept {
    if (references_++ == 0) takeUpAgain();
  }
  void release() noexcept {
    if (--references_ == 0) drop();
  }

  // Whether one reference is all that keeps it.
  bool isHeldOnce() const { return references_ == 1; }

  // Ends at once everything that is bound to this object, whoever runs it: listeners on others, timers,
  // tweens, delayed calls, sounds, requests. None of them calls back any more, even if it was already due.
  void endBonds() noexcept;

  // The name of the object's own class, without its namespace.
  std::string className() const;
  // The text form; the class name unless a class replaces it.
  virtual std::string toString() const { return className(); }

  Life* life() const;

 protected:
  Object() = default;
  virtual ~Object();

  // The second step of construction: the object is complete, overridden operations may be called.
  virtual void created() {}

 private:
  friend class Graveyard;
  template <class T, class... Arguments>
  friend class Maker;

  void drop() noexcept;
  void takeUpAgain() noexcept;

  std::uint32_t references_ = 1;
  bool buried_ = false;
  mutable Life* life_ = nullptr;
};

// Holds the objects that were dropped in this turn. The loop empties it when the turn is over; a program
// without a loop, or a test, does so itself.
class Graveyard {
 public:
  static void empty() noexcept;
  static std::size_t size() noexcept;

 private:
  friend class Object;
  static void bury(Object* object) noexcept;
};

}  // namespace stage
