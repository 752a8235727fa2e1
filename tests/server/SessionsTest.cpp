#include "server/state/Sessions.h"

#include "server/state/Database.h"
#include "tests/server/TrialFolder.h"

#include <gtest/gtest.h>

namespace {

constexpr int MIA = 1;

TEST(SessionsTest, TheFormerCookieSignsInAgainOnlyUntilTheNewOneIsUsed) {
  const TrialFolder folder;
  Database database(folder.path / "school.db");
  Sessions sessions(database);
  const std::string former = sessions.open().cookie;
  sessions.signIn(former, MIA);
  ASSERT_TRUE(sessions.findByFormerCookie(former)) << "the reply may have been lost";
  const std::string cookie = sessions.signIn(former, MIA);
  ASSERT_TRUE(sessions.find(cookie));
  EXPECT_FALSE(sessions.findByFormerCookie(former));
  sessions.signIn(former, MIA);
  EXPECT_TRUE(sessions.find(cookie)) << "the student stays signed in";
}

}  // namespace
