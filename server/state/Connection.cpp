#include "server/state/Connection.h"

#include <sqlite3.h>

#include <stdexcept>

namespace {

void bind(sqlite3_stmt* statement, int place, const Connection::Value& value) {
  if (const auto* number = std::get_if<std::int64_t>(&value)) {
    sqlite3_bind_int64(statement, place, *number);
  } else {
    const std::string& text = std::get<std::string>(value);
    sqlite3_bind_text(statement, place, text.data(), static_cast<int>(text.size()), SQLITE_STATIC);
  }
}

Connection::Value column(sqlite3_stmt* statement, int place) {
  if (sqlite3_column_type(statement, place) == SQLITE_TEXT) {
    const char* const text = reinterpret_cast<const char*>(sqlite3_column_text(statement, place));
    return std::string(text, static_cast<std::size_t>(sqlite3_column_bytes(statement, place)));
  }
  return static_cast<std::int64_t>(sqlite3_column_int64(statement, place));
}

Connection::Row row(sqlite3_stmt* statement) {
  Connection::Row read;
  for (int place = 0; place < sqlite3_column_count(statement); ++place) {
    read.values.push_back(column(statement, place));
  }
  return read;
}

// Makes a statement ready for its next use, however this one ended.
struct Reset {
  sqlite3_stmt* statement;
  ~Reset() {
    sqlite3_reset(statement);
    sqlite3_clear_bindings(statement);
  }
};

}  // namespace

Connection::Connection(const std::filesystem::path& file) {
  if (sqlite3_open(file.c_str(), &handle_) != SQLITE_OK) fail("open " + file.string());
  sqlite3_busy_timeout(handle_, 5000);
}

Connection::~Connection() {
  for (const auto& [text, statement] : statements_) sqlite3_finalize(statement);
  sqlite3_close(handle_);
}

std::vector<Connection::Row> Connection::run(const std::string& text, std::initializer_list<Value> values) {
  sqlite3_stmt* const statement = prepared(text);
  const Reset reset{statement};
  int place = 0;
  for (const Value& value : values) bind(statement, ++place, value);
  std::vector<Row> rows;
  int result;
  while ((result = sqlite3_step(statement)) == SQLITE_ROW) rows.push_back(row(statement));
  if (result != SQLITE_DONE) fail(text);
  return rows;
}

void Connection::runAll(const char* statements) {
  if (sqlite3_exec(handle_, statements, nullptr, nullptr, nullptr) != SQLITE_OK) fail(statements);
}

bool Connection::isChanging() const { return !sqlite3_get_autocommit(handle_); }

bool Connection::isDamaged() {
  try {
    return run("PRAGMA quick_check(1)")[0].text(0) != "ok";
  } catch (const std::runtime_error&) {
    const int reason = sqlite3_errcode(handle_);
    if (reason != SQLITE_CORRUPT && reason != SQLITE_NOTADB) throw;
    return true;
  }
}

sqlite3_stmt* Connection::prepared(const std::string& text) {
  sqlite3_stmt*& statement = statements_[text];
  if (!statement && sqlite3_prepare_v2(handle_, text.c_str(), -1, &statement, nullptr) != SQLITE_OK)
    fail(text);
  return statement;
}

void Connection::fail(const std::string& doing) {
  throw std::runtime_error("database: " + doing + ": " + sqlite3_errmsg(handle_));
}
