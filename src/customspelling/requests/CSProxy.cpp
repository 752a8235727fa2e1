#include "customspelling/requests/CSProxy.h"

#include "customspelling/module/CustomSpellingModuleFacade.h"
#include "stage/values/Text.h"

namespace customspelling {

using common::APIRequest;
using F = CustomSpellingModuleFacade;

void CSProxy::send(const stage::Value& body) {
  const CSRequest::Call call = request_.prepare(body);
  sendNotification(F::SHOW_SAVING_POPUP, request_.waitText);
  APIProxy::send(call.request,
                 {.onSuccess = {this,
                                [this, take = call.take](const APIRequest& reply) {
                                  if (stage::text::isBlank(reply.responseString()))
                                    throw std::runtime_error("the school says nothing");
                                  const std::vector<CSRequest::News> news = take(reply);
                                  hideSavingPopup();
                                  for (const auto& [notification, body] : news)
                                    sendNotification(notification, body);
                                }},
                  .error = common::QMError(request_.error),
                  .popupText = request_.failureText,
                  .tokenError = request_.tokenError,
                  .onFailure = {this, [this, onFailure = call.onFailure](const APIRequest& reply) {
                                  onFailure(reply);
                                  sendNotification(F::REQUEST_FAILED, request_.notification);
                                }}});
}

}  // namespace customspelling
