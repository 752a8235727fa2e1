#pragma once

#include "common/frame/LockingMediator.h"
#include "common/tools/events/CustomEvent.h"

namespace tasks {

// Has the lists loaded that the task menu asks for, and the chosen exercise started. Only the latest wish
// counts: it ends the requests for all earlier ones.
class TaskMenuMediator : public common::LockingMediator {
 public:
  static constexpr const char* NAME = "TaskMenuMediator";

  explicit TaskMenuMediator(common::QMView* view);

  void onRegister() override;
  void clearMediatorData() override;

 private:
  void downloadTasks(bool areCompleted, int page);
  void downloadExercises(const common::CustomEvent& event);
  void onLaunchExercise(const common::CustomEvent& event);
  void endRequests();
  // After a failure. The teacher may want the student to stay.
  void leave();
};

}  // namespace tasks
