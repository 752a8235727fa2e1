#pragma once

#include "stage/events/Ref.h"
#include "stage/values/Value.h"

namespace common {

// What a learner answered, or should have. Its class says of which shape that is.
class IElementAnswer : public stage::Object {
 public:
  const stage::Value& data() const { return data_; }
  virtual void setData(const stage::Value& data) = 0;
  // An answer of one class never equals one of another.
  virtual bool equals(const IElementAnswer& other) const = 0;

 protected:
  explicit IElementAnswer(stage::Value data) : data_(std::move(data)) {}

  stage::Value data_;
};

}  // namespace common
