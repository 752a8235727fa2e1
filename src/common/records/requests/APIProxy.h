#pragma once

#include "common/records/requests/QMLoader.h"
#include "common/records/requests/QMProxy.h"
#include "common/tools/QMError.h"

namespace common {

// Base of every proxy that talks to a server. A subclass only says what to send and what becomes of it:
//   send(stage::make<SpendCreditsRequest>(amount),
//        {.onSuccess = {this, [this, amount] { … }},
//         .error = QMError("Error spending credits"),
//         .popupText = PopupConsts::SPEND_CREDITS_ERROR});
// Each call ends in one of two ways: its reply is read, or the failure is reported and shown. When no reply
// comes or the device is offline it is held until then, and sent again by Retry. What the outbox keeps is not
// lost even when the call has failed. After its last call the proxy disposes of itself.
class APIProxy : public QMProxy {
 public:
  struct Ends {
    // Gets the reply. When it throws a std::runtime_error, as the readers of JSON and XML do, the call has
    // failed.
    APIRequest::End onSuccess = {};
    QMError error;
    // Without a text a failure is only reported.
    std::string popupText = {};
    // When the server is out of order the call is held as well, under this text, and fails only with the
    // third refusal.
    std::string retryText = {};
    // For the report
    stage::Value extraValues = {};
    // The error in place of the first when the web token could not be had.
    std::string tokenError = {};
    // Before the popup
    APIRequest::End onFailure = {};
  };

  void pause() override { loader_->pause(); }
  void dispose() override;
  bool isSaving() const override;
  bool isSendingKept() const override;
  // The same for what has not been sent yet, or must be sent again.
  bool isKeptWaiting() const;

 protected:
  APIProxy(std::string proxyName, std::string coreKey);

  void send(const stage::Ref<APIRequest>& request, Ends ends);
  void start() override;

  // While nobody knows whether the server has done a call that must not count twice, its key is kept, and the
  // same call asked for anew gets that key.
  virtual void keepKey(APIRequest& call);
  virtual void forgetKey(const APIRequest& call);
  // For proxies that stay in their core: override it to do nothing. It doesn't run after dispose(), so a
  // proxy that disposes of itself at a failure knows here that all went well.
  virtual void onAllAnswered() { dispose(); }
  // Tells the student that the sign-in has lapsed.
  virtual void handleLapsedLogin();

 private:
  struct Call {
    stage::Ref<APIRequest> request;
    Ends ends;
    int refusals = 0;
  };

  void onReply(APIRequest& request);
  void hold(APIRequest& request);
  // False when the reply is none.
  bool read(APIRequest& request, const Ends& ends);
  void fail(Call call);
  void report(const APIRequest& request, const Ends& ends);
  void handleRequestError(APIRequest& request, const Ends& ends);

  stage::Ref<QMLoader> loader_;
  std::vector<Call> calls_;
  bool disposed_ = false;
};

}  // namespace common
