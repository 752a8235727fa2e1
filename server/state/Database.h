#pragma once

#include "server/state/Connection.h"
#include "server/state/Queue.h"

#include <functional>
#include <memory>
#include <thread>

// The school's memory on disk, for many threads. One changes it at a time; reading waits for nobody.
class Database {
 public:
  using Value = Connection::Value;
  using Row = Connection::Row;

  // Opens or makes the file, and brings one of an older school up to date. A damaged one stands aside for a
  // new one.
  explicit Database(const std::filesystem::path& file);

  // Each ? of the statement stands for one value.
  std::vector<Row> run(const std::string& statement, std::initializer_list<Value> values = {});

  // What the work changes is stored as a whole when it returns, and not at all when it throws.
  void together(const std::function<void()>& work);

 private:
  void switchToWal();
  void update();
  std::vector<Row> read(const std::string& statement, std::initializer_list<Value> values);
  void tidy(const std::stop_token& end);

  std::filesystem::path file_;
  Queue queue_;  // of those who change something
  Connection writer_;
  Connection tidier_;
  std::mutex readersMutex_;
  std::vector<std::unique_ptr<Connection>> idleReaders_;
  std::jthread tidying_;
};
