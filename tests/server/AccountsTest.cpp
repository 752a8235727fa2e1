#include "server/state/Accounts.h"

#include "server/lessons/ClassRoll.h"
#include "server/state/Database.h"
#include "server/state/Passwords.h"
#include "tests/server/TrialFolder.h"

#include <gtest/gtest.h>

namespace {

TEST(Accounts, TakeAPasswordThatWasTypedWithCapsLock) {
  const TrialFolder folder;
  Passwords passwords;
  Database database(folder.path / "school.db");
  Accounts accounts(database, passwords);
  Enrolment mia{};
  mia.id = 42;
  mia.login = "Mia";
  accounts.enter(mia, passwords.hash("Otter-7Hat"), 1);
  EXPECT_EQ(accounts.signIn("mia", "Otter-7Hat"), 42);
  EXPECT_EQ(accounts.signIn("mIA", "oTTER-7hAT"), 42);
  for (const char* other : {"otter-7hat", "OTTER-7HAT", "otter-7Hat"})
    EXPECT_FALSE(accounts.signIn("mia", other)) << other;
}

}  // namespace
