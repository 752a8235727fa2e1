#pragma once

#include <functional>
#include <vector>

#include "common/frame/QMModule.h"

namespace common {

// All that the launcher has to know of one module.
struct ModuleRow {
  // What a message of the module leads to in the launcher.
  struct Exit {
    const char* message;
    const char* notification;
  };
  enum class Toolbar { UNCHANGED, SHOWN, REMOVED };
  enum class Back { ASK_TO_LEAVE, EXERCISE_MENU, LEARNING_MENU };

  const char* lobbyName;
  stage::Ref<QMModule> (*create)() = nullptr;
  // The notification of the launcher's core on which it starts.
  const char* loadNotification = nullptr;
  // The message that brings its start data, and what makes them; none for those that need none.
  const char* startMessage = nullptr;
  std::function<stage::Value()> startData = {};
  std::vector<Exit> exits = {};
  // Those of common::SubjectConsts whose exercises it plays.
  std::vector<const char*> subjects = {};

  Toolbar toolbar = Toolbar::REMOVED;
  // Whether the last exercise is forgotten when it starts.
  bool clearsCachedData = false;
  Back back = Back::LEARNING_MENU;
  // For ASK_TO_LEAVE: whether nothing can be lost any more, so that nobody is asked.
  bool (*isSaved)(const QMModule&) = [](const QMModule&) { return false; };
  // The text that tells the student why the module can't be left now; empty when it can.
  std::function<std::string()> lock = {};
  // A question that the back key leads to instead. The module knows its text and answers it. Empty for none.
  std::function<std::string(const QMModule&)> question = {};
  // Forgets where the student was in the module's menu.
  std::function<void()> clearTracker = {};
  // Drops what the module keeps of a student; for sign-out.
  std::function<void()> reset = {};
};

}  // namespace common
