#include "common/tools/QMAirbrake.h"

#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "common/tools/SecretTool.h"
#include "common/tools/consts/WebDomain.h"
#include "stage/net/Transfer.h"

namespace common {

namespace {

void showAddress(const std::string& reply) {
  try {
    QMLogger::debug("Error notice: " + QMJson::parse(reply).get("url").text());
  } catch (const stage::JsonError&) {
    // The service answered something else; the notice may have arrived all the same.
  }
}

}  // namespace

QMAirbrake::QMAirbrake(Service service, std::string version, std::string environment, stage::Value session,
                       stage::Value environmentParams)
    : service_(std::move(service)),
      version_(std::move(version)),
      environment_(std::move(environment)),
      session_(std::move(session)),
      environmentParams_(std::move(environmentParams)) {}

void QMAirbrake::sendError(const stage::Value& error, const stage::Value& params) {
  if (!service_.address.empty() && !service_.projectId.empty())
    sendRequest(SecretTool::masked(generateAirbrakeJSON(error, params)));
}

void QMAirbrake::sendRequest(const stage::Value& notice) {
  stage::Request request;
  request.url =
      service_.address + "/api/v3/projects/" + service_.projectId + "/notices?key=" + service_.apiKey;
  request.method = "POST";
  request.contentType = "application/json";
  request.data = QMJson::stringify(notice);
  const auto transfer = stage::make<stage::Transfer>();
  transfer->addEventListener(stage::Event::COMPLETE, this, [](stage::Event& event) {
    showAddress(static_cast<stage::Transfer*>(event.target())->data());
  });
  transfer->load(request);
}

stage::Value QMAirbrake::generateAirbrakeJSON(const stage::Value& error, const stage::Value& params) const {
  const auto ofSession = [this](const char* name) {
    return session_.get(name).toFlag() ? session_.get(name) : stage::Value();
  };
  return stage::Record{
      {"notifier",
       stage::Record{{"name", "QM Airbrake Notifier"}, {"version", "1.0"}, {"url", "https://" WEB_DOMAIN}}},
      {"errors", stage::List{error}},
      {"params", params},
      {"environment", environmentParams_},
      {"session", session_},
      {"context", stage::Record{{"language", "C++"},
                                {"environment", environment_},
                                {"version", version_},
                                {"userId", ofSession("userId")},
                                {"userName", ofSession("userName")}}},
  };
}

}  // namespace common
