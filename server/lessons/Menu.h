#pragma once

#include <deque>
#include <filesystem>
#include <map>
#include <nlohmann/json_fwd.hpp>
#include <set>
#include <string>
#include <vector>

class SpellingLists;

/// One entry of the learning menu: a folder or, with a game, an exercise.
struct MenuNode {
  int id;
  std::string name;
  bool leaf = false;  // its children are exercises
  int list = 0;
  int game = 0;
  std::vector<const MenuNode*> children = {};
  std::set<std::string> exercises = {};  // keys of all exercises below it, or of the exercise itself
};

/// The learning menu: years, subjects, groups, lists, groups of games, games. Several roots name the years in
/// their own way over the same lessons; a node's id stays the same as long as the content does.
class Menu {
 public:
  Menu(const std::filesystem::path& file, const SpellingLists& lists);

  /// Null for an unknown id.
  const MenuNode* find(int id) const;
  /// Throws for an unknown name.
  const MenuNode& root(const std::string& name) const;
  bool hasExercise(const std::string& key) const;

 private:
  MenuNode& add(MenuNode* parent, const std::string& name);
  void addYear(MenuNode& root, const std::string& name, const nlohmann::ordered_json& spelling,
               const nlohmann::ordered_json& games);
  void addList(MenuNode& group, int list, const nlohmann::ordered_json& games);

  const SpellingLists& lists_;
  std::deque<MenuNode> nodes_;
  std::map<std::string, const MenuNode*> roots_;
};
