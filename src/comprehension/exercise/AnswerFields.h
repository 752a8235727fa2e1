#pragma once

#include "common/widgets/text/FteInputTextComponent.h"

namespace comprehension {

// The input texts that a question shows, in the order in which one reads them.
class AnswerFields {
 public:
  using Field = common::FteInputTextComponent;

  explicit AnswerFields(const stage::Container& question) { find(question); }

  // The first behind that field, or else from the beginning on, into which nothing was typed. None when all
  // are filled.
  Field* nextEmpty(const Field* field) const;
  // None before the first.
  Field* before(const Field* field) const;

  static bool isEmpty(const Field& field);

 private:
  void find(const stage::Container& place);

  std::vector<Field*> fields_;
};

}  // namespace comprehension
