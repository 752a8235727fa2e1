#include "common/records/requests/APIRequest.h"

#include "common/tools/QMJson.h"
#include "common/tools/URLTimeStamper.h"
#include "stage/values/Text.h"

namespace common {

namespace {

constexpr const char* TIMESTAMP = "timestamp";

}  // namespace

APIRequest::APIRequest(std::string_view method, std::string url, Variables variables)
    : request_{.url = std::move(url), .method = std::string(method)},
      transfer_(stage::make<stage::Transfer>()) {
  setVariable(TIMESTAMP, URLTimeStamper::nextTime());
  for (const auto& [name, value] : variables) setVariable(name, value);
  transfer_->bindTo(this);
  const auto end = [this] { onEnd_(*this); };
  transfer_->addEventListener(stage::Event::COMPLETE, this, end);
  transfer_->addEventListener(stage::ErrorEvent::IO_ERROR, this, end);
}

void APIRequest::load(const End& onEnd) {
  close();
  onEnd_ = onEnd;
  permissionError_.clear();
  send();
}

void APIRequest::close() {
  onEnd_ = nullptr;
  transfer_->close();
}

void APIRequest::refuse(int status, std::string permissionError) {
  permissionStatus_ = status;
  permissionError_ = std::move(permissionError);
  onEnd_(*this);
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

void APIRequest::setHeader(std::string name, std::string value) {
  request_.headers.emplace_back(std::move(name), std::move(value));
}

void APIRequest::setJsonBody(const stage::Value& body) {
  request_.contentType = CONTENT_JSON;
  request_.data = QMJson::stringify(body);
}

}  // namespace common
