#pragma once

#include "common/questions/TaskCloseExercise.h"
#include "common/questions/TaskOrderedList.h"
#include "gallery/pages/QuestionsPage.h"

namespace gallery {

// Words to drag into gaps, and lines to drag into their order.
class DraggingPage : public QuestionsPage {
 public:
  DraggingPage() : QuestionsPage(stage::make<Dragging>()) {}

 private:
  class Dragging : public Screen {
   protected:
    void fill() override {
      const auto cloze = Data::question(
          "The [a] hunts at night, and the [b] sings in the morning. | A [c] , which carries its young, can "
          "hop "
          "as far as a [d] .",
          {Data::typed("close-exercise", "a", "owl"), Data::typed("close-exercise", "b", "kookaburra"),
           Data::typed("close-exercise", "c", "kangaroo"), Data::typed("close-exercise", "d", "bus")});
      const auto words = stage::make<common::TaskCloseExercise>(800, 0);
      words->setupCloseExercise(cloze->elementsOf<common::CloseExerciseElement>(), this, spriteRipper);
      const auto text = stage::make<common::QuestionBodyText>(800);
      text->setupInlineTextMinimal(spriteRipper);
      text->inlineTextBuilder().setDragAndDropProperties(words->objectDestinationContainers());
      text->setupInlineText(cloze->body, spriteRipper);
      put(text, {40, 30});
      put(words, {40, 260});

      const auto order = Data::question(
          "Put the story in order.",
          {Data::choices("correct-order", "a",
                         {"The egg cracks.", "A chick looks out.", "It says hello.", "Everybody claps."})});
      put(body(*order), {880, 30});
      const auto list = stage::make<common::TaskOrderedList>(380, 0);
      list->setupOrderedList(order->elementsOf<common::OrderedListElement>().front(), spriteRipper);
      put(list, {880, 100});
    }
  };
};

}  // namespace gallery
