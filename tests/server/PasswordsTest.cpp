#include "server/state/Passwords.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <csignal>

namespace {

// In a group of its own, whose other members are all ended.
[[noreturn]] void workWithoutProcesses() {
  setpgid(0, 0);
  Passwords passwords;
  const std::string before = passwords.hash("otterhat");
  std::signal(SIGTERM, SIG_IGN);
  kill(0, SIGTERM);
  const std::string after = passwords.hash("otterhat");
  const bool isSound = passwords.isRight("otterhat", before) && passwords.isRight("otterhat", after) &&
                       !passwords.isRight("wombatjam", before);
  _exit(isSound ? 0 : 1);
}

TEST(Passwords, AreStillComparedWhenTheirProcessesHaveEnded) {
  EXPECT_EXIT(workWithoutProcesses(), testing::ExitedWithCode(0), "");
}

}  // namespace
