#pragma once

#include "common/frame/QMLobby.h"
#include "mvc/pipes/PipeAware.h"

namespace common {

// Base of the main object of every module. Inside the launcher it waits for its start data from the pipes;
// alone it is given them by initFromBrowserPreloader(). Either way startupDataProcessComplete() follows, and
// the module begins.
class QMModule : public QMLobby, public mvc::PipeAware {
 public:
  static constexpr const char* CLEAR_VIEWS_FROM_PARENT_LAUNCHER =
      "QuillmoorModule.clearViewsFromParentLauncher";
  static constexpr const char* CANCEL_ASSET_LOADING = "QuillmoorModule.cancelAssetLoading";

  using QMLobby::QMLobby;

  bool isAModuleWithALauncher() const override { return !htmlLoad_; }
  void setupLobby() override {}
  // Whether a game runs that is lost by who doesn't look.
  virtual bool isPlaying() const { return false; }

  // Starts the module without a launcher, from a record of texts; it must be on the stage. Without start data
  // it goes on waiting for a launcher.
  void initFromBrowserPreloader(const stage::Value& pageParameters);

  // Once the module's records hold its start data. Modules call the base and then show their first view.
  virtual void startupDataProcessComplete();

  void acceptInputPipe(std::string_view name, const stage::Ref<mvc::Pipe>& pipe) override;
  void acceptOutputPipe(std::string_view name, const stage::Ref<mvc::Pipe>& pipe) override;

 protected:
  virtual bool hasStartData(const stage::Value& pageParameters) const { return pageParameters.has("id"); }
  // Takes the keys that only this module has.
  virtual void readStartData(const stage::Value& /*pageParameters*/) {}
  // Keeps the server that it has when the address is empty or not safe.
  static void takeServer(std::string& server, const std::string& address);

  // The launcher's view behind the module may go.
  void clearViewsFromParentLauncher() { sendLobbyEvent(CLEAR_VIEWS_FROM_PARENT_LAUNCHER); }
  void cancelAssetLoading() { sendLobbyEvent(CANCEL_ASSET_LOADING); }

  // True: startupDataProcessComplete() leaves the launcher's view in place until the module calls
  // clearViewsFromParentLauncher() itself.
  bool optOutOfClearParentViews = false;

 private:
  void tellOfMissingConnection();

  bool htmlLoad_ = false;
};

}  // namespace common
