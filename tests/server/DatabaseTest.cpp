#include "server/state/Database.h"

#include <gtest/gtest.h>

#include <future>

namespace {

struct Folder {
  Folder() { std::filesystem::create_directories(path); }
  ~Folder() { std::filesystem::remove_all(path); }
  const std::filesystem::path path =
      std::filesystem::temp_directory_path() / ("database-" + std::to_string(getpid()));
};

class DatabaseTest : public testing::Test {
 protected:
  DatabaseTest() { database_.run("CREATE TABLE cats (name TEXT)"); }

  std::int64_t cats() { return database_.run("SELECT count(*) FROM cats")[0].number(0); }
  void add(const char* name) { database_.run("INSERT INTO cats VALUES (?)", {name}); }

  Folder folder_;
  Database database_{folder_.path / "school.db"};
};

TEST_F(DatabaseTest, ReadingWaitsForNoChangeAndSeesOnlyWhatIsDone) {
  database_.together([&] {
    add("Pudding");
    EXPECT_EQ(cats(), 1) << "who changes sees it at once";
    EXPECT_EQ(std::async(std::launch::async, [&] { return cats(); }).get(), 0);
  });
  EXPECT_EQ(cats(), 1);
}

TEST_F(DatabaseTest, KeepsNothingOfAChangeThatFails) {
  EXPECT_THROW(database_.together([&] {
    add("Pudding");
    database_.together([&] { add("Tom"); });
    throw std::runtime_error("no more cats");
  }),
               std::runtime_error);
  EXPECT_EQ(cats(), 0);
  add("Pudding");
  EXPECT_EQ(cats(), 1);
}

TEST_F(DatabaseTest, LosesNoneOfManyChangesAtOnce) {
  std::vector<std::future<void>> works;
  for (int i = 0; i < 20; ++i) {
    works.push_back(std::async(std::launch::async, [&] {
      for (int j = 0; j < 20; ++j)
        database_.together([&] {
          const std::int64_t before = cats();
          add("kitten");
          EXPECT_EQ(cats(), before + 1);
        });
    }));
  }
  for (auto& work : works) work.get();
  EXPECT_EQ(cats(), 400);
}

}  // namespace
