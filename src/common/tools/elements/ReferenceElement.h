#pragma once

#include <string>

#include "common/tools/elements/ExerciseElementConstants.h"
#include "common/tools/elements/IQuestionElement.h"

namespace common {

// The place of an answer part inside a question body.
class ReferenceElement : public IQuestionElement {
 public:
  explicit ReferenceElement(int id) : id_(id) {}

  std::string_view layout() const override { return ExerciseElementConstants::LAYOUT_REFERENCE; }

  // That of the answer part.
  int id() const { return id_; }
  // Empty until set.
  const std::string& tag() const { return tag_; }
  void setTag(std::string_view tag) { tag_ = tag; }

 private:
  int id_;
  std::string tag_;
};

}  // namespace common
