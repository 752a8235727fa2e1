#include "common/Running.h"
#include "common/records/LocalLoginStoreVO.h"
#include "common/tools/EncryptedStorageTool.h"
#include "stage/files/EncryptedStore.h"
#include "stage/files/TemporaryFolder.h"

namespace common {
namespace {

class LocalLoginStoreVOTest : public Running {
 protected:
  // The folder goes first.
  ~LocalLoginStoreVOTest() override {
    EXPECT_TRUE(await([this] { return !background.busy(); }));
  }

  // As after a new start of the app.
  LocalLoginStoreVO& reopened() {
    Singletons::reset();
    return LocalLoginStoreVO::getInstance();
  }

  const stage::TemporaryFolder folder;
};

TEST_F(LocalLoginStoreVOTest, RemembersWhoAskedForIt) {
  stage::EncryptedStore store(folder.path());
  LocalLoginStoreVO& logins = LocalLoginStoreVO::getInstance();
  logins.addUser("zoë", "pass");
  logins.addUser("tom", "word");
  logins.addUser("tom");
  logins.setTempUser("tom", "typo");
  logins.setTempUser("mia", "otterhat");
  logins.keepTempUser();

  const LocalLoginStoreVO& later = reopened();
  EXPECT_EQ(later.getUserPassword("zoë"), "pass");
  EXPECT_TRUE(later.doesUserExist("tom"));
  EXPECT_EQ(later.getUserPassword("tom"), std::nullopt);
  EXPECT_EQ(later.getUserPassword(later.getLastUserName()), "otterhat");
}

TEST_F(LocalLoginStoreVOTest, ADamagedEntryCountsAsNothingRemembered) {
  stage::EncryptedStore store(folder.path());
  for (const char* entry : {"{\"users\":[", "null", "[1]", "{\"users\":{\"a\":1},\"last_user\":7}"}) {
    EncryptedStorageTool::storeJSON("login", entry);
    EXPECT_EQ(reopened().getLastUserName(), "") << entry;
  }
  LocalLoginStoreVO::getInstance().addUser("tom", "word");
  LocalLoginStoreVO::getInstance().save();
  EXPECT_EQ(reopened().getUserPassword("tom"), "word");
}

TEST_F(LocalLoginStoreVOTest, WithoutAnEncryptedStoreNothingIsKept) {
  LocalLoginStoreVO::getInstance().addUser("tom", "word");
  LocalLoginStoreVO::getInstance().save();
  EXPECT_FALSE(reopened().doesUserExist("tom"));
  EXPECT_THAT(reports, testing::Each(testing::HasSubstr("unsuported device")));
  EXPECT_EQ(reports.size(), 3);
}

}  // namespace
}  // namespace common
