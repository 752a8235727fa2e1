#include "comprehension/exercise/AnswerFields.h"

#include "common/questions/HintedInputText.h"

namespace comprehension {

void AnswerFields::find(const stage::Container& place) {
  for (int i = 0; i < place.childCount(); ++i) {
    if (auto* field = dynamic_cast<Field*>(place.childAt(i)))
      fields_.push_back(field);
    else if (const auto* inner = dynamic_cast<const stage::Container*>(place.childAt(i)))
      find(*inner);
  }
}

AnswerFields::Field* AnswerFields::nextEmpty(const Field* field) const {
  std::vector<Field*> fields = fields_;
  const auto place = std::find(fields.begin(), fields.end(), field);
  if (place != fields.end()) std::rotate(fields.begin(), place + 1, fields.end());
  const auto next =
      std::find_if(fields.begin(), fields.end(), [](const Field* each) { return isEmpty(*each); });
  return next == fields.end() ? nullptr : *next;
}

AnswerFields::Field* AnswerFields::before(const Field* field) const {
  const auto place = std::find(fields_.begin(), fields_.end(), field);
  return place == fields_.end() || place == fields_.begin() ? nullptr : *(place - 1);
}

bool AnswerFields::isEmpty(const Field& field) {
  const auto* hinted = dynamic_cast<const common::HintedInputText*>(&field);
  return hinted ? !hinted->isFilled() : field.text().empty();
}

}  // namespace comprehension
