#pragma once

#include "common/frame/pipes/PipeRoute.h"
#include "common/records/requests/Recorded.h"
#include "mvc/pipes/JunctionMediator.h"

namespace common {

// One end of the two pipes between the launcher and a module: sends and takes the messages of its routes.
// What arrives while no pipe is connected goes nowhere.
class QMJunctionMediator : public Recorded<mvc::JunctionMediator> {
 public:
  void handlePipeMessage(const mvc::PipeMessage& message) override;

 protected:
  QMJunctionMediator(std::string junctionMediatorName, const char* outputPipe,
                     std::span<const PipeRoute> outgoing, std::span<const PipeRoute> incoming);

  // For the routes of subclasses, in their constructors. The later one wins.
  void addOutgoing(const PipeRoute& route);
  void addIncoming(const PipeRoute& route) { incoming_.push_back(route); }

  // Returns when the other core has dealt with it.
  void sendMessage(const char* type, const stage::Value& body = {});
  void removePipes();

 private:
  const char* outputPipe_;
  std::vector<PipeRoute> incoming_;
};

}  // namespace common
