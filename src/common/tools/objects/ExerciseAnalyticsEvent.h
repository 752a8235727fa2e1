#pragma once

#include "stage/values/Value.h"

namespace common {

// The start, the end or the result of one exercise, for the app server. The timestamp of its start tells the
// records of one exercise from those of another.
class ExerciseAnalyticsEvent : public stage::Object {
 public:
  // The finish result of an exercise that was left.
  static constexpr const char* BACK = "Back";

  // The subject in the app's naming; the record keeps the server's. Exercise type and finish result may be
  // none.
  ExerciseAnalyticsEvent(std::string scoreType, const std::string& subject, stage::Value exerciseType,
                         std::string exeId, std::string timestamp, stage::Value finishResult = {});

  const std::string& scoreType() const { return scoreType_; }
  const std::string& subject() const { return subject_; }
  // In the server's naming.
  void setSubject(std::string subject) { subject_ = std::move(subject); }
  const stage::Value& exerciseType() const { return exerciseType_; }
  const std::string& exeId() const { return exeId_; }
  void setExeId(std::string exeId) { exeId_ = std::move(exeId); }
  const std::string& timestamp() const { return timestamp_; }
  const stage::Value& finishResult() const { return finishResult_; }

  std::string toString() const override;

 private:
  std::string scoreType_;
  std::string subject_;
  stage::Value exerciseType_;
  std::string exeId_;
  std::string timestamp_;
  stage::Value finishResult_;
};

}  // namespace common
