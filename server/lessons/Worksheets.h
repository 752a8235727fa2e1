#pragma once

#include "server/lessons/Question.h"

#include <filesystem>
#include <nlohmann/json_fwd.hpp>
#include <string>
#include <vector>

// A reading text with its questions, or a grammar or writing exercise.
struct Worksheet {
  int id;
  std::string subject;  // by its name in the requests
  int year;             // 0 is Prep
  std::string shelf;    // folder of the menu
  std::string name;
  std::string description;
  std::string genre;
  std::string thumb;     // small picture for the menu
  std::string document;  // JSON object, as the app reads it: text and questions
  std::string text;      // the same with the text alone; empty without one
  std::vector<Question> questions;
};

// The worksheets of the folders comprehension, grammar and writing, read and checked.
class Worksheets {
 public:
  explicit Worksheets(const std::filesystem::path& content);

  // Null for an unknown id.
  const Worksheet* find(int id) const;
  const Question* question(int id) const;
  const std::map<int, Worksheet>& all() const { return worksheets_; }

 private:
  std::map<int, Worksheet> worksheets_;
};
