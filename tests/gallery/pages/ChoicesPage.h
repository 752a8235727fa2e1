#pragma once

#include "common/questions/TaskMultipleChoice.h"
#include "gallery/pages/QuestionsPage.h"

namespace gallery {

// Questions that are answered by a choice, below the text or in a popup that the text asks for.
class ChoicesPage : public QuestionsPage {
 public:
  ChoicesPage() : QuestionsPage(stage::make<Choices>()) {}

 private:
  class Choices : public Screen {
   protected:
    void fill() override {
      const auto choice = Data::question(
          "What does the word in *bold* mean? | The otter was *delighted* by the new river.",
          {Data::choices("multiple-choice", "a",
                         {"very happy+",
                          "wet and cold, and a little bit afraid of all the other animals that lived there",
                          "hungry"})});
      put(body(*choice), {40, 30});
      const auto column = stage::make<common::TaskMultipleChoice>(560, 0);
      column->setupMultipleChoice(choice->elementsOf<common::MultipleChoiceElement>().front(), spriteRipper);
      put(column, {40, 130});

      const auto order = Data::question("Which word comes first in the dictionary?",
                                        {Data::choices("ordering", "a", {"badger+", "beaver", "bilby"})});
      put(body(*order), {660, 30});
      const auto row = stage::make<common::TaskOrdering>(560, 0);
      row->setupOrdering(order->elementsOf<common::OrderingElement>().front(), spriteRipper);
      put(row, {660, 130});

      const auto gaps = Data::question(
          "The whale [a] all night, and in the morning it [b] . Its friends, who had come from far away, [c] "
          ".",
          {});
      const auto text = body(*gaps);
      const common::QuestionElements sang = common::ElementParser::elements(Data::text("sang a song"));
      const common::QuestionElements slept = common::ElementParser::elements(Data::text("slept"));
      text->updateUserRespsonses({stage::make<common::TaskUserResponseObject>("a", sang, sang, true),
                                  stage::make<common::TaskUserResponseObject>("b", sang, slept, false)});
      put(text, {660, 260});
    }
  };
};

}  // namespace gallery
