#pragma once

#include <initializer_list>
#include <optional>

#include "stage/events/Callback.h"
#include "stage/net/Transfer.h"
#include "stage/values/Value.h"
#include "stage/values/Xml.h"

namespace common {

// One call to the app server or the question server, and its reply. Subclasses choose address, method and
// variables; the proxy that sends it reads the reply. It can be sent again, and is then the same to the
// server: a call that changes something has a key, by which the server knows it when its reply was lost.
class APIRequest : public stage::Object {
 public:
  static constexpr const char* CONTENT_JSON = "application/json";
  static constexpr int STATUS_CODE_OK = 200;
  static constexpr int STATUS_CODE_ACCEPTED = 202;
  static constexpr int STATUS_CODE_ALREADY_REPORTED = 208;
  static constexpr int STATUS_CODE_UNAUTHORIZED = 401;

  // The lane of all that earns the student something.
  static constexpr const char* RESULTS = "results";

  using Variables = std::initializer_list<std::pair<const char*, stage::Value>>;
  using End = stage::Callback<APIRequest&>;

  // A GET with these variables, and a timestamp, as its query.
  explicit APIRequest(std::string url, Variables variables = {})
      : APIRequest("GET", std::move(url), variables) {}

  // From the start, also when it was sent before. `onEnd` is called once the reply is there, or will not
  // come.
  void load(const End& onEnd);
  // Ends the call without `onEnd`.
  virtual void close();

  const stage::Request& urlRequest() const { return request_; }
  const std::string& url() const { return request_.url; }
  // A call that only asks may be broken off and sent again at any time.
  bool onlyReads() const { return request_.method == "GET"; }
  // Whether something that the student did is lost when this never arrives.
  virtual bool savesProgress() const { return false; }
  // Whether the outbox holds it until the server has said yes.
  virtual bool isKept() const { return false; }
  // Calls of one lane never overtake each other (see CallLanes). "" is none.
  virtual std::string lane() const { return {}; }
  // "" for a call that only reads.
  const std::string& key() const { return key_; }
  void setKey(const std::string& key);
  // Made earlier than whatever waits in its lane; the outbox sends it again.
  bool isLate() const { return isLate_; }
  void setLate() { isLate_ = true; }
  // It has been sent, and has not ended.
  bool isUnderWay() const { return onEnd_.holds(); }
  // {path, form} or {path, record}: all that the call says, without tokens.
  virtual stage::Value content() const;
  // Takes in the content of an older call of its lane that never arrived. False when that one counts by
  // itself.
  virtual bool include(const stage::Value& /*older*/) { return false; }

  // 0 when no reply came.
  int statusCode() const { return permissionError_.empty() ? transfer_->status() : permissionStatus_; }
  // The server had done it before the student signed in, so the balance that it told then knows of it.
  bool isInBalance() const { return statusCode() == STATUS_CODE_ALREADY_REPORTED; }
  // Why the call was never sent: what it needs to be allowed could not be had. Else "".
  const std::string& permissionError() const { return permissionError_; }

  const std::string& responseString() const { return transfer_->data(); }
  // None for a blank reply. Throws a stage::JsonError for what is no JSON.
  stage::Value responseJSON() const;
  // None for a blank reply. Throws a stage::XmlError for what is no XML.
  std::optional<stage::Xml> responseXML() const;

 protected:
  APIRequest(std::string_view method, std::string url, Variables variables);

  // Sends the call, or first fetches what it needs and then calls this one, or refuse().
  virtual void send() { transfer_->load(request_); }
  void refuse(int status, std::string permissionError);

  void setVariable(std::string_view name, const stage::Value& value);
  void removeTimestamp();
  // Below the app server's address; the whole address for other servers.
  std::string path() const;
  // Takes the place of the variables.
  void setJsonBody(const stage::Value& body);

 private:
  void end() { std::exchange(onEnd_, nullptr)(*this); }

  stage::Request request_;
  std::string key_;
  bool isLate_ = false;
  stage::Ref<stage::Transfer> transfer_;
  End onEnd_;
  int permissionStatus_ = 0;
  std::string permissionError_;
};

}  // namespace common
