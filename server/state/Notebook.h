#pragma once

#include <map>
#include <string>

class Database;

// What the app gives the school to keep for a student without the school reading it.
class Notebook {
 public:
  explicit Notebook(Database& database) : database_(database) {}

  // Empty when nothing was saved under the name yet.
  std::string text(int student, const std::string& name) const;
  // All of them, by name.
  std::map<std::string, std::string> texts(int student) const;
  void saveText(int student, const std::string& name, const std::string& text);

 private:
  Database& database_;
};
