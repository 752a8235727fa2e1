/*
 * Carries one call from its form to its end. load() drops any earlier run, then send() hands the
 * request to the transfer, or refuse() ends it unsent. Both ways meet in end(), which clears the
 * callback before calling it, so a callback may load the same request again.
 */
#include "common/records/requests/APIRequest.h"

#include "common/tools/GUIDTool.h"
#include "common/tools/QMJson.h"
#include "common/tools/URLTimeStamper.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "stage/values/Text.h"

namespace common {

namespace {

constexpr const char* TIMESTAMP = "timestamp";
constexpr const char* AUTHENTICITY_TOKEN = "authenticity_token";

}  // namespace

APIRequest::APIRequest(std::string_view method, std::string url, Variables variables)
    : request_{.url = std::move(url), .method = std::string(method)},
      transfer_(stage::make<stage::Transfer>()) {
  setVariable(TIMESTAMP, URLTimeStamper::nextTime());
  for (const auto& [name, value] : variables) setVariable(name, value);
  // Made once here and not in load(), so a call that is sent again carries the same key.
  if (!onlyReads()) setKey(GUIDTool::create());
  transfer_->bindTo(this);
  transfer_->addEventListener(stage::Event::COMPLETE, this, &APIRequest::end);
  transfer_->addEventListener(stage::ErrorEvent::IO_ERROR, this, &APIRequest::end);
}

void APIRequest::load(const End& onEnd) {
  close();
  onEnd_ = onEnd;
  // Otherwise statusCode() would go on giving the status of an earlier refusal.
  permissionError_.clear();
  send();
}

void APIRequest::close() {
  onEnd_ = nullptr;
  transfer_->close();
}

void APIRequest::refuse(int status, std::string permissionError) {
  // Both are set before end(), since the callback may ask statusCode(), which gives this status
  // only while permissionError_ isn't empty.
  permissionStatus_ = status;
  permissionError_ = std::move(permissionError);
  end();
}

stage::Value APIRequest::responseJSON() const {
  return stage::text::isBlank(responseString()) ? stage::Value() : QMJson::parse(responseString());
}

std::optional<stage::Xml> APIRequest::responseXML() const {
  if (stage::text::isBlank(responseString())) return {};
  return stage::Xml::parse(responseString());
}

void APIRequest::setVariable(std::string_view name, const stage::Value& value) {
  std::get<stage::Variables>(request_.data).set(name, value);
}

void APIRequest::removeTimestamp() { std::get<stage::Variables>(request_.data).remove(TIMESTAMP); }

void APIRequest::setKey(const std::string& key) {
  key_ = key;
  request_.headers = {{"Idempotency-Key", key}};
}

std::string APIRequest::path() const {
  const std::string& server = QMRequestConsts::QM_CURRENT_SERVER;
  return url().starts_with(server) ? url().substr(server.size()) : url();
}

stage::Value APIRequest::content() const {
  stage::Record form;
  // With a JSON body there are no variables, and the form stays empty.
  if (const auto* variables = std::get_if<stage::Variables>(&request_.data))
    for (const auto& [name, value] : variables->pairs())
      if (name != AUTHENTICITY_TOKEN) form[name] = value;
  return stage::Record{{"path", path()}, {"form", form}};
}

void APIRequest::setJsonBody(const stage::Value& body) {
  request_.contentType = CONTENT_JSON;
  // From here on setVariable() and removeTimestamp() throw, as std::get no longer finds variables.
  request_.data = QMJson::stringify(body);
}

}  // namespace common
