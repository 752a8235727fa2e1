#pragma once

#include <vector>

#include "stage/events/Ref.h"
#include "stage/values/Value.h"

namespace stage {

// A kind of body or joint, by which listeners choose. Each one made is a new kind; its copies are the same.
class Tag {
 public:
  Tag() : number_(++last_) {}
  bool operator==(const Tag&) const = default;
  std::uint64_t number() const { return number_; }

 private:
  static inline std::uint64_t last_ = 0;
  std::uint64_t number_;
};

// What bodies and joints have in common: their kinds, and what the game ties to them.
class Tagged : public Object {
 public:
  const std::vector<Tag>& tags() const { return tags_; }
  bool hasTag(Tag tag) const { return std::find(tags_.begin(), tags_.end(), tag) != tags_.end(); }
  void addTag(Tag tag) {
    if (!hasTag(tag)) tags_.push_back(tag);
  }
  void clearTags() { tags_.clear(); }

  // Whom it belongs to in the game; none when that is no T or has gone.
  template <class T>
  T* entity() const {
    return dynamic_cast<T*>(entity_.get());
  }
  void setEntity(Object* entity) { entity_ = entity; }

  Value userData;

 private:
  std::vector<Tag> tags_;
  Weak<Object> entity_;
};

}  // namespace stage
