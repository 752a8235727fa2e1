#pragma once

#include "common/core/proxies/Recorded.h"
#include "mvc/Proxy.h"

namespace common {

// Base of every proxy with work under way: calls to a server, or files to fetch. From its making to dispose()
// it stands among the running proxies, where the commands of its core find it.
class QMProxy : public Recorded<mvc::Proxy> {
 public:
  QMProxy(std::string proxyName, std::string coreKey);

  // For as long as the app is in the background.
  virtual void pause() {}
  void resume();
  // What is held goes on, once the network has been looked for again.
  void retry();
  // Ends what is under way and leaves the core; for good.
  virtual void dispose();

  // Waits for a connection; Retry makes it resume.
  bool isHeld() const { return held_; }

 protected:
  // Begins what waits, and goes on after a pause.
  virtual void start() {}

  bool isConnectedToInternet() const;
  // Pauses until Retry, and asks for the popup that offers it.
  virtual void handleNoInternetConnection();
  // The same for a call that nobody answered while the device seemed to be online.
  void handleNoReply();
  // Whether that popup offers Logout besides.
  virtual bool offersLogout() const { return true; }

  // A milestone, score or unlock.
  void addToAccomplishmentsAr(const std::string& type, const stage::Value& value);
  // Sends what was added. Without a type it is a game's.
  void sendAccomplishmentEvent(const std::string& accomplishmentName,
                               const std::string& accomplishmentType = {});

 private:
  void resumeAfterProbe();

  bool held_ = false;
};

}  // namespace common
