#pragma once

#include <string>

#include "stage/values/Value.h"

namespace common {

// Makes a notice of an error and posts it to the error service. Secrets are masked. What becomes of a notice
// is not reported, so that a failing one can't cause another.
class QMAirbrake : public stage::Object {
 public:
  // Without an address or a project nothing is sent.
  struct Service {
    std::string address;
    std::string projectId;
    std::string apiKey;
  };

  QMAirbrake(Service service, std::string version = "0", std::string environment = "development",
             stage::Value session = {}, stage::Value environmentParams = {});

  // `error` is a QMError's toValue().
  void sendError(const stage::Value& error, const stage::Value& params = {});

 protected:
  virtual void sendRequest(const stage::Value& notice);

 private:
  stage::Value generateAirbrakeJSON(const stage::Value& error, const stage::Value& params) const;

  Service service_;
  std::string version_;
  std::string environment_;
  stage::Value session_;
  stage::Value environmentParams_;
};

}  // namespace common
