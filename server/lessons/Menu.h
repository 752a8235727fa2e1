#pragma once

#include <deque>
#include <filesystem>
#include <map>
#include <nlohmann/json_fwd.hpp>
#include <set>
#include <string>
#include <vector>

class SpellingLists;
struct Worksheet;
class Worksheets;

// One entry of the learning menu: a folder or, with a game, an exercise.
struct MenuNode {
  int id;
  std::string name;
  bool leaf = false;  // its children are exercises
  int list = 0;
  int game = 0;
  std::string subject = "spelling";
  const Worksheet* worksheet = nullptr;  // of an exercise on the question server
  std::vector<const MenuNode*> children = {};
  std::set<std::string> exercises = {};  // keys of all exercises below it, or of the exercise itself

  bool isExercise() const { return game || worksheet; }
};

// The learning menu: years, subjects, groups, lists, groups of games, games. Several roots name the years in
// their own way over the same lessons; a node's id stays the same as long as the content does.
class Menu {
 public:
  Menu(const std::filesystem::path& file, const SpellingLists& lists, const Worksheets& worksheets);

  // Null for an unknown id.
  const MenuNode* find(int id) const;
  // Throws for an unknown name.
  const MenuNode& root(const std::string& name) const;
  bool hasExercise(const std::string& key) const;
  // The titles of the spelling games, by their numbers.
  const std::map<int, std::string>& games() const { return games_; }

 private:
  MenuNode& add(MenuNode* parent, const std::string& name);
  void addSpelling(MenuNode& year, const nlohmann::ordered_json& groups, const nlohmann::ordered_json& games);
  void addWorksheets(MenuNode& folder, int year, const std::string& name, const std::string& subject);
  void addList(MenuNode& group, int list, const nlohmann::ordered_json& games);

  const SpellingLists& lists_;
  const Worksheets& worksheets_;
  std::vector<std::string> shelves_;  // of worksheets, in the order in which every year shows them
  std::deque<MenuNode> nodes_;
  std::map<std::string, const MenuNode*> roots_;
  std::map<int, std::string> games_;
};
