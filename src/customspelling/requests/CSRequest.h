#pragma once

#include <functional>
#include <span>

#include "common/records/requests/APIRequest.h"
#include "stage/events/Ref.h"

namespace customspelling {

// One of the ten things that the module asks of the school or tells it: all that sets it apart from the other
// nine.
struct CSRequest {
  // What the core hears.
  struct News {
    const char* notification;
    stage::Value body = {};
  };
  // One sending. It holds the list, the name and the words of the moment in which it was asked for.
  struct Call {
    stage::Ref<common::APIRequest> request;
    // Takes the reply into the records. Throws a std::runtime_error when it is no answer.
    std::function<std::vector<News>(const common::APIRequest& reply)> take;
    std::function<void(const common::APIRequest& reply)> onFailure = [](const common::APIRequest&) {};
  };
  // A question is asked for one screen, and only its newest answer is wanted.
  enum Kind { QUESTION, MESSAGE };

  // On which it is sent.
  const char* notification;
  const char* proxyName;
  Kind kind;
  Call (*prepare)(const stage::Value& body);
  const char* waitText;
  const char* failureText;
  // For the reports
  const char* error;
  const char* tokenError;

  static std::span<const CSRequest> all();
};

}  // namespace customspelling
