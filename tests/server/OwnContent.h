#pragma once

#include "tests/server/TrialFolder.h"

#include <fstream>
#include <functional>
#include <nlohmann/json.hpp>

// The school's content, whose files a test may change as a teacher may.
class OwnContent {
 public:
  OwnContent() {
    std::filesystem::copy("server/content", folder_.path, std::filesystem::copy_options::recursive);
  }

  const std::filesystem::path& path() const { return folder_.path; }
  std::filesystem::path roll() const { return path() / "students.json"; }

  void changeFile(const char* name, const std::function<void(nlohmann::json& content)>& deed) const {
    nlohmann::json content = nlohmann::json::parse(std::ifstream(path() / name));
    deed(content);
    std::ofstream(path() / name) << content;
  }
  void change(const std::function<void(nlohmann::json& students)>& deed) const {
    changeFile("students.json", [&](nlohmann::json& content) { deed(content.at("students")); });
  }
  // One for Year 2, with the id 9001. The text may begin with lines of its head.
  void addWorksheet(const char* text) const {
    std::ofstream(path() / "comprehension/hat.txt")
        << "id: 9001\nyear: 2\nshelf: Stories\nname: A hat\nabout: A hat.\n"
        << text;
  }

 private:
  TrialFolder folder_;
};
