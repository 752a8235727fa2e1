#pragma once

#include "server/lessons/Question.h"
#include "server/lessons/WorksheetFile.h"

#include <nlohmann/json.hpp>

struct AnswerKind;
struct TextPiece;

// Makes a question from its section of a worksheet, whose title names the kind of answer. Throws when a child
// could not answer it.
class QuestionMaker {
 public:
  static Question make(int id, WorksheetSection section);

 private:
  using Texts = std::vector<std::string>;

  explicit QuestionMaker(const AnswerKind& kind) : kind_(kind) {}

  void addLine(const std::string& line);
  void addChangingWord(const TextPiece& piece);
  void addGap(const std::string& braces);
  void addAnswersBelow(const Texts& lines);

  // The first text is the right one.
  void addChoice(const Texts& texts, const std::string& tag);
  void addOrder(const Texts& texts);
  void addText(const std::string& text, const std::string& tag);
  void addChange(const std::string& mark, const std::vector<int>& words);
  nlohmann::json& addElement(const char* form, const std::string& tag, const nlohmann::json& answer);
  int nextId() const { return 1 + static_cast<int>(elements_.size()); }

  const AnswerKind& kind_;
  nlohmann::json body_ = nlohmann::json::array();
  nlohmann::json elements_ = nlohmann::json::array();
  std::map<int, std::string> answers_;
  std::map<std::string, std::vector<int>> changes_;  // ids of the words, by the mark that changes them
  int words_ = 0;
};
