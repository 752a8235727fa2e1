#pragma once

#include "common/questions/QuestionTaskBase.h"
#include "common/widgets/boxes/DragDropManager.h"
#include "common/widgets/boxes/ListItem.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/InlineTextBuilder.h"

namespace common {

// Drag the words of a bank into the gaps of the body. One widget for all gaps of a question; the body places
// the gaps.
class TaskCloseExercise : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  // A dragged word floats on the view.
  void setupCloseExercise(const std::vector<stage::Ref<CloseExerciseElement>>& elements,
                          stage::Container* view, SpriteRipper* spriteRipper);
  const InlineParts& objectDestinationContainers() const { return gapParts_; }

  // When the bank is empty.
  bool hasBeenAnswered() const override;

  void clearComponentData() override;

 protected:
  void retrieveUserData() override;
  void showCorrectAnswers() override;
  void showUserAnswers() override;

 private:
  // A gap, the word that belongs into it, and the one that was put there.
  struct Gap {
    stage::Ref<CloseExerciseElement> element;
    stage::Ref<VBox> box;
    stage::Ref<ListItem> word;
    stage::Ref<ListItem> userWord = {};
  };

  void makeWords(const std::vector<stage::Ref<CloseExerciseElement>>& elements);
  void makeGaps();
  void fillBank();
  stage::Ref<HBox> makeRow();
  void empty();
  static void put(Gap& gap, ListItem* word);

  stage::Ref<SpriteRipper> spriteRipper_;
  stage::Ref<DragDropManager> dragAndDropManager_;
  std::vector<Gap> gaps_;
  InlineParts gapParts_;
  stage::Ref<VBox> bank_;
  // Of words and gaps alike, in design units.
  double widest_ = 0;
  double highest_ = 0;
};

}  // namespace common
