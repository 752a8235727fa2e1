#pragma once

#include <optional>
#include <string>

#include "launcher/menu/nodes/Places.h"
#include "stage/values/Value.h"

namespace launcher {

// What a module must know to start the exercise. Which of the ids it has depends on the subject.
struct ExerciseLaunchInfoObject {
  explicit ExerciseLaunchInfoObject(const stage::Value& exerciseRow);

  // As in common::SubjectConsts
  std::string subject;
  std::string exerciseKey;
  int spellingGameId = 0;
  int spellingListId = 0;
  std::string compreResourceId;
};

// Base of the exercises at the ends of the menu.
class ExerciseNode : public DataMenuNode {
 public:
  ExerciseNode(const stage::Value& exerciseRow, DataMenuNode* parent, DataMenuNode* root);

  // The spelling list, or the exercise on the question server. Empty once the node was cleared.
  const std::string& exeID() const { return exeID_; }
  // None once the node was cleared.
  const std::optional<ExerciseLaunchInfoObject>& exerciseLaunchInfo() const { return exerciseLaunchInfo_; }

  void populate(const stage::Value&) override {}
  // Its score tells.
  bool isAttempted() const override { return true; }
  int awardPercent() const override { return scores().score; }
  void clearPopulatedData() override;

 private:
  std::optional<ExerciseLaunchInfoObject> exerciseLaunchInfo_;
  std::string exeID_;
};

// A spelling list played as one of the games.
class SpellingExerciseNode : public ExerciseNode {
 public:
  SpellingExerciseNode(const stage::Value& exerciseRow, DataMenuNode* parent, DataMenuNode* root)
      : ExerciseNode(exerciseRow, parent, root), gameId_(exerciseRow.get("game_id").toInteger()) {}

  // As in common::SpellingGameConsts
  int gameId() const { return gameId_; }

 private:
  int gameId_;
};

// Base of the exercises that stand on the question server, which describes them.
class QuartzExerciseNode : public ExerciseNode {
 public:
  using ExerciseNode::ExerciseNode;
  using QuartzListener = stage::Callback<const QuartzExerciseNode&>;

  // Takes what the server says of the exercise, also a second time.
  virtual void populateQuartzData(const stage::Value& metadata);
  // Calls once, as soon as the description is there; that can be now.
  void waitTillQuartzIsPopulated(const QuartzListener& listener);

  const std::string& description() const { return description_; }

  void clearPopulatedData() override;

 private:
  bool populatedFromQuartz_ = false;
  std::string description_;
  std::vector<QuartzListener> quartzListeners_;
};

// An exercise on an extract, of which the menu shows a picture and the genre.
class CompreExerciseNode : public QuartzExerciseNode {
 public:
  using QuartzExerciseNode::QuartzExerciseNode;

  void populateQuartzData(const stage::Value& metadata) override;

  // The picture's name, in the normal form of common::StringTool. Empty for none.
  const std::string& image() const { return image_; }
  const std::string& genre() const { return genre_; }

 private:
  std::string image_;
  std::string genre_;
};

// An exercise of grammar or writing.
class GrammarExerciseNode : public QuartzExerciseNode {
 public:
  using QuartzExerciseNode::QuartzExerciseNode;
};

}  // namespace launcher
