#pragma once

#include "common/questions/ComprehensionActionToggleButton.h"
#include "common/questions/QuestionTaskBase.h"
#include "common/records/questions/QuestionObject.h"
#include "common/tools/elements/ModifySentenceElement.h"

namespace common {

// A switch for each change that words of the body may need. The learner turns one on and taps words; the page
// makes the change. A sentence may be right as it is, so the widget counts as answered from the start.
class TaskModifySentence : public QuestionTaskBase {
 public:
  using QuestionTaskBase::QuestionTaskBase;

  void setupModifySentence(const std::vector<stage::Ref<ModifySentenceElement>>& elements,
                           SpriteRipper* spriteRipper, QuestionObject* question);

  // That of the switch which is on; none when there is none.
  ActionElementValue* activeAction() const { return activeAction_; }
  // Turns all switches off for good.
  void disableActions();

 protected:
  // Writes the report of the question too.
  void retrieveUserData() override;

 private:
  stage::Ref<QMComponent> makeBucket(ModifySentenceElement& element, SpriteRipper* spriteRipper);
  void onToggleOn(const stage::Event& event);
  void onToggleOff(const stage::Event& event);
  std::string generateReport() const;

  std::vector<stage::Ref<ModifySentenceElement>> elements_;
  stage::Ref<QuestionObject> question_;
  std::vector<stage::Ref<ComprehensionActionToggleButton>> toggles_;
  stage::Ref<ActionElementValue> activeAction_;
};

}  // namespace common
