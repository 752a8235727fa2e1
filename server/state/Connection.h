#pragma once

#include <cstdint>
#include <filesystem>
#include <initializer_list>
#include <map>
#include <string>
#include <variant>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

// One way into the database's file. One thread at a time uses it.
class Connection {
 public:
  using Value = std::variant<std::int64_t, std::string>;

  struct Row {
    std::vector<Value> values;
    std::int64_t number(std::size_t column) const { return std::get<std::int64_t>(values[column]); }
    const std::string& text(std::size_t column) const { return std::get<std::string>(values[column]); }
  };

  // Makes the file when there is none.
  explicit Connection(const std::filesystem::path& file);
  ~Connection();
  Connection(const Connection&) = delete;
  Connection& operator=(const Connection&) = delete;

  // Each ? of the statement stands for one value.
  std::vector<Row> run(const std::string& statement, std::initializer_list<Value> values = {});
  // Several statements without values, parted by semicolons.
  void runAll(const char* statements);
  // Whether what was changed is not stored yet.
  bool isChanging() const;
  // Whether the file is no database, or not whole.
  bool isDamaged();

 private:
  sqlite3_stmt* prepared(const std::string& statement);
  [[noreturn]] void fail(const std::string& doing);

  sqlite3* handle_ = nullptr;
  std::map<std::string, sqlite3_stmt*> statements_;
};
