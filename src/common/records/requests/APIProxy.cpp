#include "common/records/requests/APIProxy.h"

#include <algorithm>

#include "common/records/NetworkStatusVO.h"
#include "common/records/Outbox.h"
#include "common/records/requests/OpenCalls.h"
#include "common/tools/JsonWebTokenMonitor.h"
#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/consts/QMNotifications.h"
#include "stage/values/Text.h"

// Which reply leads where. The first row that fits holds.
//
//   reply                                           call
//   none, or an error while the device is offline   is held until Retry or the connection's return
//   "user_login_required", 401                      fails, and the student is asked to sign in again
//   2xx that onSuccess can read                     is done
//   2xx that says "Error"                           is tried again, then fails as refused
//   any other 2xx, 404, 5xx                         is tried again, then fails as unheard
//   any other 4xx                                   fails as refused
//
// It is tried again twice, and only with a retryText. What was refused is not done: a payment made again is a
// new one, and the outbox waits for the next sign-in. What was unheard may be done all the same, so its next
// sending says that it is the same call.

namespace common {

namespace {

constexpr int SUCCESS_CLASS = 2;
constexpr int FIRST_ERROR_CLASS = 4;
constexpr int SERVER_ERROR_CLASS = 5;
constexpr int NOT_FOUND = 404;
constexpr int MOST_REFUSALS = 3;

constexpr const char* DONE = "OK";
// What stands in a reply that says no under a status that says yes, as a text or as a record.
constexpr const char* REFUSED = "Error";
constexpr const char* REFUSED_IN_DATA = "\"Error\":";

bool holds(const std::string& text, const char* words) { return text.find(words) != std::string::npos; }

// Of a school's proxy or a hotel's login, which answer in the server's place.
bool isWebPage(const std::string& reply) {
  const std::string start = stage::text::lowerCase(stage::text::trim(reply.substr(0, 1000)));
  return start.starts_with('<') && (holds(start, "<!doctype html") || holds(start, "<html"));
}

// All that the server says when it has done what a call wanted.
bool isConsent(const std::string& reply) {
  if (stage::text::isBlank(reply) || stage::text::trim(reply) == DONE) return true;
  try {
    QMJson::parse(reply);
    return !holds(reply, REFUSED_IN_DATA);
  } catch (const stage::JsonError&) {
    return false;
  }
}

// JSON and XML are data, whatever words they hold.
bool isData(const std::string& reply) {
  const std::string start = stage::text::trim(reply.substr(0, 100));
  return start.starts_with('{') || start.starts_with('[') || start.starts_with('<');
}

bool isLoginLapsed(const APIRequest& request) {
  const std::string& reply = request.responseString();
  const char* const LOGIN_LAPSED = JsonWebTokenMonitor::LOGIN_LAPSED;
  return request.statusCode() == APIRequest::STATUS_CODE_UNAUTHORIZED ||
         request.permissionError() == LOGIN_LAPSED ||
         (holds(reply, LOGIN_LAPSED) && !(request.onlyReads() && isData(reply)));
}

bool isRefusal(const APIRequest& request) {
  const std::string& reply = request.responseString();
  if (isLoginLapsed(request)) return true;
  if (!request.onlyReads()) return !isConsent(reply);
  return isWebPage(reply) || (!isData(reply) && holds(reply, REFUSED));
}

// It may say something else in a moment, and a web page in its place may go away.
bool isOutOfOrder(const APIRequest& request) {
  const int statusClass = request.statusCode() / 100;
  return !isLoginLapsed(request) && (statusClass == SUCCESS_CLASS || statusClass == SERVER_ERROR_CLASS ||
                                     request.statusCode() == NOT_FOUND);
}

// The server itself has understood the call, and has not done it.
bool isAnsweredByNo(const APIRequest& request) {
  const std::string reply = stage::text::trim(request.responseString());
  const int statusClass = request.statusCode() / 100;
  if (isLoginLapsed(request) || !request.permissionError().empty()) return false;
  if (statusClass == FIRST_ERROR_CLASS) return request.statusCode() != NOT_FOUND;
  if (statusClass != SUCCESS_CLASS) return false;
  return reply == REFUSED || reply.starts_with(std::string(REFUSED) + ":") || holds(reply, REFUSED_IN_DATA);
}

// Payments and the like: nobody wants them later, and they must not count twice.
bool isForNow(const APIRequest& request) { return request.savesProgress() && !request.isKept(); }

// What a form or a body says stays out of reports; it may hold the names and the answers of a child.
stage::Value reportOf(const APIRequest& request, const stage::Value& extraValues) {
  if (!request.permissionError().empty()) {
    stage::Record values{{"ioErrorEvent", request.permissionError()}, {"httpStatus", request.statusCode()}};
    values.insert(extraValues.members().begin(), extraValues.members().end());
    return values;
  }
  const stage::Request& sent = request.urlRequest();
  stage::Value values =
      stage::Record{{"url", request.url()},
                    {"status", request.statusCode()},
                    {"response", request.responseString()},
                    {"request", stage::Record{{"method", sent.method}, {"contentType", sent.contentType}}}};
  if (request.onlyReads())
    values.set("fullURL", request.url() + "?" + std::get<stage::Variables>(sent.data).encoded());
  for (const auto& [name, value] : extraValues.members()) values.set(name, value);
  return values;
}

}  // namespace

APIProxy::APIProxy(std::string proxyName, std::string coreKey)
    : QMProxy(std::move(proxyName), std::move(coreKey)),
      loader_(stage::make<QMLoader>(APIRequest::End(this, &APIProxy::onReply))) {}

void APIProxy::send(const stage::Ref<APIRequest>& request, Ends ends) {
  if (request->isKept()) Outbox::getInstance().keep(request);
  if (isForNow(*request)) keepKey(*request);
  calls_.push_back({request, std::move(ends)});
  loader_->pushRequest(request);
  resume();
}

void APIProxy::keepKey(APIRequest& call) { OpenCalls::getInstance().open(call); }
void APIProxy::forgetKey(const APIRequest& call) { OpenCalls::getInstance().close(call); }

void APIProxy::start() {
  if (!loader_->hasRequestsRemaining() || isConnectedToInternet())
    loader_->start();
  else
    handleNoInternetConnection();
}

void APIProxy::onReply(APIRequest& request) {
  const int statusClass = request.statusCode() / 100;
  if (statusClass == 0 || (statusClass >= FIRST_ERROR_CLASS && !isConnectedToInternet()))
    return hold(request);

  const stage::Ref<APIProxy> kept(this);
  const auto call =
      std::find_if(calls_.begin(), calls_.end(), [&](const Call& each) { return each.request == &request; });
  Call ended = std::move(*call);
  calls_.erase(call);
  if (statusClass == SUCCESS_CLASS && read(request, ended.ends)) {
    Outbox::getInstance().remove(request);
    forgetKey(request);
  } else {
    fail(std::move(ended));
  }
  if (!disposed_ && !loader_->hasRequestsRemaining()) onAllAnswered();
}

void APIProxy::hold(APIRequest& request) {
  loader_->pushRequest(&request);
  Outbox::getInstance().countSilence(request);
  handleNoReply();
}

bool APIProxy::read(APIRequest& request, const Ends& ends) {
  if (!request.permissionError().empty() || isRefusal(request)) return false;
  try {
    ends.onSuccess(request);
    return true;
  } catch (const std::runtime_error& error) {
    QMLogger::warning(std::string("This is no reply to ") + request.url() + ": " + error.what());
    return false;
  }
}

void APIProxy::fail(Call call) {
  const stage::Ref<APIRequest> request = call.request;
  report(*request, call.ends);
  const std::string retryText = call.ends.retryText;
  const bool isNo = isAnsweredByNo(*request);
  if (isNo) forgetKey(*request);
  if (retryText.empty() || !isOutOfOrder(*request) || ++call.refusals == MOST_REFUSALS) {
    Outbox::getInstance().release(*request, isNo);
    return handleRequestError(*request, call.ends);
  }
  calls_.push_back(std::move(call));
  loader_->pushRequest(request);
  holdBecause(retryText);
}

void APIProxy::report(const APIRequest& request, const Ends& ends) {
  const bool noToken = !request.permissionError().empty();
  if (noToken && isLoginLapsed(request)) return;
  QMError error = ends.error;
  if (noToken && !ends.tokenError.empty()) error.message = ends.tokenError;
  QMLogger::error(error, reportOf(request, ends.extraValues));
}

void APIProxy::handleRequestError(APIRequest& request, const Ends& ends) {
  ends.onFailure(request);
  if (ends.popupText.empty()) return;
  hideSavingPopup();
  if (isLoginLapsed(request))
    handleLapsedLogin();
  else
    showError(ends.popupText);
}

void APIProxy::handleLapsedLogin() {
  sendNotification(QMNotifications::SHOW_ERROR_POPUP, PopupConsts::UNAUTHORIZED_REQUEST_ERROR);
}

bool APIProxy::isSaving() const {
  return std::any_of(calls_.begin(), calls_.end(), [](const Call& call) { return isForNow(*call.request); });
}

bool APIProxy::isSendingKept() const {
  return std::any_of(calls_.begin(), calls_.end(), [](const Call& call) { return call.request->isKept(); });
}

bool APIProxy::isKeptWaiting() const {
  return std::any_of(calls_.begin(), calls_.end(),
                     [](const Call& call) { return call.request->isKept() && !call.request->isUnderWay(); });
}

void APIProxy::dispose() {
  disposed_ = true;
  loader_->dispose();
  for (const Call& call : std::exchange(calls_, {})) Outbox::getInstance().release(*call.request);
  QMProxy::dispose();
}

}  // namespace common
