#pragma once

#include "common/questions/TaskModifySentence.h"
#include "common/tools/elements/Action.h"
#include "gallery/pages/QuestionsPage.h"

namespace gallery {

// Sentences whose words can be changed, with several switches and with one.
class SentencePage : public QuestionsPage {
 public:
  SentencePage() : QuestionsPage(stage::make<Sentences>()) {}

 private:
  class Sentences : public Screen {
   protected:
    void fill() override {
      add(Data::question(
              "{n}the {n}otter {v}swam {n}home | {n}its {n}friends {v}cheered",
              {Data::action("n", "paint", "noun", "Noun"), Data::action("v", "paint", "verb", "Verb"),
               Data::action("c", "capitalise", "", "Capital letter"),
               Data::action("s", "suffix", ".", "Full stop")}),
          40);
      add(Data::question("{s}the {s}otter {s}swam {s}home",
                         {Data::action("s", "suffix", "!", "Exclamation mark")}),
          360);
    }

   private:
    void add(const stage::Ref<common::QuestionObject>& question, double y) {
      const auto task = stage::make<common::TaskModifySentence>(985, 0);
      task->setupModifySentence(question->elementsOf<common::ModifySentenceElement>(), spriteRipper,
                                question);
      put(task, {150, y});
      const auto text = body(*question, 985);
      text->addEventListener(common::FteLineComponent::ACTION_WORD_CLICKED, this,
                             [question, task = task.get(), text = text.get()](const stage::Event& event) {
                               const auto& tap = dynamic_cast<const common::CustomEvent&>(event);
                               if (!task->activeAction()) return;
                               common::Action::setUserAction(task->activeAction(),
                                                             tap.eventBody().toInteger(), question->body);
                               common::Action::applyUserActions(question->body);
                               text->redrawText();
                             });
      put(text, {150, y + 110});
    }
  };
};

}  // namespace gallery
