#pragma once

#include "common/tools/consts/SpellingGameConsts.h"
#include "common/tools/events/CustomEvent.h"
#include "launcher/menu/nodes/Folders.h"
#include "launcher/records/FreeLearningMenuVO.h"

namespace launcher {

// Fills the learning menu with every subject and game, by answering its requests at once.
class TrialMenu : public stage::Object {
 public:
  stage::Ref<RootMenuNode> root;

  // The node at the end of the titles, with all on the way to it.
  DataMenuNode* open(const std::vector<std::string>& titles) {
    DataMenuNode* node = root;
    node->requestNodeMenuData();
    for (const std::string& title : titles) {
      for (const auto& child : node->childNodes())
        if (child->title() == title) node = child;
      node->requestNodeMenuData();
    }
    return node;
  }

 protected:
  void created() override {
    auto& record = FreeLearningMenuVO::getInstance();
    record.buildRootNode("1", "Level Selection",
                         {.menuData = {this, &TrialMenu::sendChildren},
                          .scores = {this, &TrialMenu::sendScores},
                          .metadata = {this, &TrialMenu::sendDescriptions}});
    root = record.rootNode();
  }

 private:
  using Row = stage::Record;

  static constexpr const char* GAME_GROUPS[] = {"Alphabetical order", "Word recognition", "Spelling",
                                                "Other games"};
  static constexpr const char* SOUNDS[] = {"sh and ch", "ai and ay", "silent letters at the end",
                                           "ee and ea"};

  static stage::Ref<DataMenuNode> asked(const common::CustomEvent& event) {
    return event.eventBody().as<DataMenuNode>();
  }
  // With the same id whenever it is asked for.
  Row row(const std::string& name) {
    const int nextId = 2 + static_cast<int>(ids_.size());
    return {{"id", ids_.try_emplace({asked_, name}, nextId).first->second}, {"name", name}};
  }
  Row spellingList(const std::string& name, int listId, bool leaf) {
    Row list = row(name);
    list["menuable_type"] = "SpellingList";
    list["menuable_id"] = listId;
    list["leaf"] = leaf;
    return list;
  }
  stage::Value rows(const std::vector<std::string>& names, bool leaf = false) {
    stage::Value all = stage::Value::list();
    for (const std::string& name : names) {
      Row folder = row(name);
      folder["leaf"] = leaf;
      all.push(folder);
    }
    return all;
  }

  void sendChildren(const common::CustomEvent& event) {
    const auto node = asked(event);
    asked_ = node->nodeID();
    if (!node->isPopulated()) node->populate(childrenOf(*node));
  }

  stage::Value childrenOf(const DataMenuNode& node) {
    if (node.isRoot()) return rows({"Kindergarten", "Year 1", "Year 2", "Year 9"});
    if (dynamic_cast<const SubjectMenuNode*>(&node))
      return rows({"Spelling", "Comprehension", "Grammar", "Writing"});
    if (const auto* list = dynamic_cast<const SpellingListFolderNode*>(&node))
      return list->isLeaf() ? games(*list) : gameGroups(*list);
    if (node.title() == "Spelling") return rows({"Term 1", "Term 2", "Term 3"});
    if (dynamic_cast<const CompreFolderNode*>(&node) || dynamic_cast<const GrammarFolderNode*>(&node))
      return node.isLeaf() ? exercises(node) : rows({"Stories", "Facts and figures"}, true);
    return spellingLists(node.title() == "Term 1" ? 14 : node.title() == "Term 2" ? 5 : 2);
  }

  stage::Value spellingLists(int count) {
    stage::Value all = stage::Value::list();
    for (int i = 1; i <= count; ++i)
      all.push(spellingList("List " + std::to_string(i) + ": " + SOUNDS[i % 4], 500 + i, false));
    return all;
  }

  stage::Value gameGroups(const SpellingListFolderNode& list) {
    stage::Value all = stage::Value::list();
    for (const char* group : GAME_GROUPS) all.push(spellingList(group, list.spellingListId(), true));
    return all;
  }

  stage::Value games(const SpellingListFolderNode& group) {
    static const std::map<std::string, std::vector<int>> IDS = {{GAME_GROUPS[0], {101, 102}},
                                                                {GAME_GROUPS[1], {103, 104, 105, 106, 107}},
                                                                {GAME_GROUPS[2], {108, 109, 110, 111}},
                                                                {GAME_GROUPS[3], {112, 113, 114}}};
    stage::Value all = stage::Value::list();
    for (const int id : IDS.at(group.title())) {
      Row game = row(common::SpellingGameConsts::getGameName(id));
      game["subject"] = "spelling";
      game["exe_id"] = group.spellingListId();
      game["game_id"] = id;
      all.push(game);
    }
    return all;
  }

  stage::Value exercises(const DataMenuNode& folder) {
    const bool reads = dynamic_cast<const CompreFolderNode*>(&folder);
    stage::Value all = stage::Value::list();
    for (const char* name : {"The lost parrot", "A very long walk to the end of the island and back", "Rain",
                             "Who lives in the old lighthouse?", "Night train"}) {
      Row exercise = row(name);
      exercise["subject"] = reads ? "quartz_comprehension" : "quartz_grammar";
      exercise["exe_id"] = exercise["id"];
      all.push(exercise);
    }
    return all;
  }

  void sendScores(const common::CustomEvent& event) {
    const auto node = asked(event);
    stage::Value all = stage::Value::list();
    for (const auto& child : node->childNodes()) {
      const int number = static_cast<int>(all.size());
      Row score = {{"id", number}, {"out_of", 14}, {"complete", 14 - 3 * (number % 5)}};
      score["score"] = 90 - 20 * (number % 5);
      score["latest_total_percent"] = score["score"].toInteger() * score["complete"].toInteger();
      if (const auto* exercise = dynamic_cast<const ExerciseNode*>(child.get())) {
        score["exe_id"] = exercise->exeID();
        score["game_id"] = exercise->exerciseLaunchInfo()->spellingGameId;
      }
      all.push(score);
    }
    node->populateScores(all);
  }

  void sendDescriptions(const common::CustomEvent& event) {
    for (const auto& child : asked(event)->childNodes())
      if (auto* exercise = dynamic_cast<QuartzExerciseNode*>(child.get()))
        exercise->populateQuartzData(
            Row{{"description", "A parrot flies away from its ship and finds a new friend on the island."},
                {"extract", Row{{"genre", "Narrative"}}}});
  }

  // By the id of the parent and the name.
  std::map<std::pair<std::string, std::string>, int> ids_;
  std::string asked_;
};

}  // namespace launcher
