#pragma once

#include "stage/events/Event.h"
#include "stage/values/Value.h"

namespace common {

// A finished game, exercise or spin of the prize wheel, with the records to send to the server. It always
// bubbles.
class AccomplishmentEvent : public stage::Event {
 public:
  static constexpr const char* ACCOMPLISHMENT_ACHIEVED = "AccomplishmentEvent.accomplishmentAchieved";

  // Without a type it is a game's; without a token it gets one of the time and the user.
  AccomplishmentEvent(std::string accomplishmentName, stage::Value accomplishmentsAr, double userId,
                      std::string accomplishmentType = {}, std::string token = {});

  const std::string& accomplishmentType() const { return accomplishmentType_; }
  const std::string& accomplishmentName() const { return accomplishmentName_; }
  const std::string& token() const { return token_; }
  double userId() const { return userId_; }
  const stage::Value& accomplishments() const { return accomplishments_; }

  std::unique_ptr<stage::Event> clone() const override;
  std::string toString() const override;

 private:
  std::string accomplishmentType_;
  std::string accomplishmentName_;
  std::string token_;
  double userId_;
  stage::Value accomplishments_;
};

}  // namespace common
