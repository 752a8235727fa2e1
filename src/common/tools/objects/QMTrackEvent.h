#pragma once

#include <cmath>
#include <string>

#include "stage/values/Value.h"

namespace common {

// One use of the app to be counted. Subclasses only choose the values.
class QMTrackEvent {
 public:
  QMTrackEvent(std::string category, std::string action, std::string label = {}, double value = std::nan(""),
               stage::Value extraParams = {})
      : category_(std::move(category)),
        action_(std::move(action)),
        label_(std::move(label)),
        value_(value),
        extraParams_(std::move(extraParams)) {}

  const std::string& category() const { return category_; }
  const std::string& action() const { return action_; }
  const std::string& label() const { return label_; }
  // Not-a-number when there is none.
  double value() const { return value_; }
  const stage::Value& extraParams() const { return extraParams_; }

  std::string toString() const;

 private:
  std::string category_;
  std::string action_;
  std::string label_;
  double value_;
  stage::Value extraParams_;
};

}  // namespace common
