#include "server/state/Notebook.h"

#include "server/state/Database.h"

std::string Notebook::text(int student, const std::string& name) const {
  const auto rows =
      database_.run("SELECT data FROM user_data WHERE student = ? AND name = ?", {student, name});
  return rows.empty() ? "" : rows[0].text(0);
}

std::map<std::string, std::string> Notebook::texts(int student) const {
  std::map<std::string, std::string> texts;
  for (const auto& row : database_.run("SELECT name, data FROM user_data WHERE student = ?", {student}))
    texts[row.text(0)] = row.text(1);
  return texts;
}

void Notebook::saveText(int student, const std::string& name, const std::string& text) {
  database_.run("INSERT OR REPLACE INTO user_data VALUES (?, ?, ?)", {student, name, text});
}
