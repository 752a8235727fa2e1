#pragma once

#include <vector>

#include "common/tools/elements/IElementAnswer.h"

namespace common {

// The id of one choice.
class IdAnswer : public IElementAnswer {
 public:
  static constexpr int NONE = -1;

  explicit IdAnswer(int id = NONE) : IElementAnswer(id) {}

  int id() const { return data_.toInteger(); }
  // Whatever is no id leaves the answer as it is.
  void setData(const stage::Value& data) override;
  bool equals(const IElementAnswer& other) const override;
};

// A typed text; none until it is set.
class StringAnswer : public IElementAnswer {
 public:
  StringAnswer() : IElementAnswer({}) {}

  void setData(const stage::Value& data) override { data_ = data.toText(); }
  // Character for character.
  bool equals(const IElementAnswer& other) const override;
};

// The same, but capitals and marks behind the letters don't count: whoever answers may write a sentence.
class SentenceAnswer : public StringAnswer {
 public:
  bool equals(const IElementAnswer& other) const override;
};

// Several answers in their order, as a list of IElementAnswers.
class ArrayAnswer : public IElementAnswer {
 public:
  ArrayAnswer() : IElementAnswer(stage::Value::list()) {}

  // An IdAnswer for each.
  static stage::Value ofIds(const std::vector<int>& ids);

  // Takes the list itself, no copy. What is no list counts as an empty one.
  void setData(const stage::Value& data) override { data_ = data.isList() ? data : stage::Value::list(); }
  bool equals(const IElementAnswer& other) const override;
};

}  // namespace common
