#pragma once

#include <string>

#include "common/tools/Singleton.h"
#include "stage/values/Value.h"

namespace launcher {

// What the launcher and its menus know of the signed-in student besides common::UserVO. Filled once at each
// sign-in.
class App1LauncherVO : public common::Singleton<App1LauncherVO> {
 public:
  struct Student {
    std::string login = {};
    // Kept only where another app of the maker can be opened with it.
    std::string password = {};
    // In percent; the trophies follow it.
    int passrate = -1;
    bool lockTaskOrder = false;
    // The teacher wants the tasks to be done first.
    bool lockTasks = false;
    int incompleteTaskCount = 0;
    // Records with an `id`: the only subjects that are open. None: all are.
    stage::Value studentSubjects = {};
    // Of the learning menu
    std::string rootNodeId = {};
    // The server's name for the student's menu, as "tablet_us".
    std::string subjectMenuKey = {};
    bool isBraintideBtnAllowed = false;
  };

  explicit App1LauncherVO(Token) {}

  // Only the first call since the last reset counts.
  void populateVO(const Student& student);
  void resetVO();

  const std::string& login() const { return student_.login; }
  const std::string& password() const { return student_.password; }
  int passrate() const { return student_.passrate; }
  bool lockTaskOrder() const { return student_.lockTaskOrder; }
  bool lockTasks() const { return student_.lockTasks; }
  int incompleteTaskCount() const { return student_.incompleteTaskCount; }
  // As the task menu counts them.
  void setIncompleteTaskCount(int count) { student_.incompleteTaskCount = count; }
  const stage::Value& studentSubjects() const { return student_.studentSubjects; }
  const std::string& rootNodeId() const { return student_.rootNodeId; }
  const std::string& subjectMenuKey() const { return student_.subjectMenuKey; }
  bool isBraintideBtnAllowed() const { return student_.isBraintideBtnAllowed; }

  // A teacher gives them, so there are none at home.
  static bool hasTasks();
  bool lockToTaskMenu() const { return student_.lockTasks && student_.incompleteTaskCount > 0; }

 private:
  Student student_;
  bool hasNotBeenPopulatedYet_ = true;
};

}  // namespace launcher
