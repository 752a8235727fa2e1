#pragma once

#include <string>

#include "stage/events/Ref.h"

namespace common {

// A change that can be made to words of a sentence. Two are the same only when they are the same object.
class ActionElementValue : public stage::Object {
 public:
  // `value` is the kind of change and `meta` what belongs to it; see Action. The picture is chosen here.
  ActionElementValue(int id, std::string_view tag, std::string_view value, std::string_view meta);

  int id() const { return id_; }
  const std::string& tag() const { return tag_; }
  const std::string& value() const { return value_; }
  const std::string& meta() const { return meta_; }
  // That of its picture, which for paint is also that of its colour.
  const std::string& name() const { return name_; }

 private:
  int id_;
  std::string tag_;
  std::string value_;
  std::string meta_;
  std::string name_;
};

}  // namespace common
