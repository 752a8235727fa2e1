#pragma once

#include "common/questions/TaskDropDown.h"
#include "gallery/pages/QuestionsPage.h"

namespace gallery {

// A text with drop-downs beside its paragraphs.
class DropDownsPage : public QuestionsPage {
 public:
  DropDownsPage() : QuestionsPage(stage::make<DropDowns>()) {}

 private:
  class DropDowns : public Screen {
   protected:
    void fill() override {
      const auto question = Data::question(
          "What is each sentence about? | [a] The otter carries its young on its belly, and holds a paw "
          "while it "
          "sleeps, so that none of them floats away. | [b] The kookaburra laughs. | [c] The wombat digs all "
          "night. | Then the sun comes up.",
          {Data::choices("drop-down", "a", {"a bird", "an animal of the river+", "a wombat"}),
           Data::choices("drop-down", "b", {"a bird+", "a fish", "a wombat", "a river"}),
           Data::choices("drop-down", "c", {"a bird", "a fish", "a wombat+"})});
      const auto task = stage::make<common::TaskDropDown>(985, 0);
      task->setupDropDown(question->elementsOf<common::DropDownElement>(), spriteRipper, 360, this);
      const auto text = stage::make<common::QuestionBodyText>(985);
      text->setTextWidth(985 - task->widestDropDown());
      text->setupInlineTextMinimal(spriteRipper);
      text->inlineTextBuilder().setDropDownProperties(task->dropDownComponents());
      text->setupInlineText(question->body, spriteRipper);
      put(text, {150, 60});
      put(task, {0, 0});
    }
  };
};

}  // namespace gallery
