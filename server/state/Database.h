#pragma once

#include <cstdint>
#include <filesystem>
#include <functional>
#include <initializer_list>
#include <map>
#include <mutex>
#include <string>
#include <variant>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

// The school's memory on disk. May be used from many threads; one works in it at a time.
class Database {
 public:
  using Value = std::variant<std::int64_t, std::string>;

  struct Row {
    std::vector<Value> values;
    std::int64_t number(std::size_t column) const { return std::get<std::int64_t>(values[column]); }
    const std::string& text(std::size_t column) const { return std::get<std::string>(values[column]); }
  };

  // Opens or makes the file, and brings one of an older school up to date.
  explicit Database(const std::filesystem::path& file);
  ~Database();
  Database(const Database&) = delete;
  Database& operator=(const Database&) = delete;

  // Each ? of the statement stands for one value.
  std::vector<Row> run(const std::string& statement, std::initializer_list<Value> values = {});

  // What the work changes is stored as a whole when it returns, and not at all when it throws.
  void together(const std::function<void()>& work);

 private:
  void update();
  sqlite3_stmt* prepared(const std::string& statement);
  [[noreturn]] void fail(const std::string& doing);

  std::recursive_mutex mutex_;
  sqlite3* handle_ = nullptr;
  std::map<std::string, sqlite3_stmt*> statements_;
  int depth_ = 0;
};
