/*
 * Builds two pages of tasks that are answered by typing, each as a screen handed to QuestionsPage.
 * A screen makes its question data in code, sets up tasks from the elements and puts them on the
 * page. Where fields stand inside a sentence, task and text are separate components: the task
 * supplies the fields, and the text gets them before its body is set, to match them with the marks
 * in brackets.
 */
#pragma once

#include "common/questions/TaskInputText.h"
#include "common/questions/TaskMixedLetters.h"
#include "common/questions/TaskWordForm.h"
#include "gallery/pages/QuestionsPage.h"

namespace gallery {

// Words to type inside a text, and a word to make from its letters.
class AnswersToTypePage : public QuestionsPage {
 public:
  AnswersToTypePage() : QuestionsPage(stage::make<Answers>()) {}

 private:
  class Answers : public Screen {
   protected:
    void fill() override {
      const auto forms = Data::question(
          "Yesterday we [a] to the river and [b] a platypus. | It [c] away.",
          {Data::typed("word-form", "a", "went", "go"), Data::typed("word-form", "b", "saw", "see"),
           Data::typed("word-form", "c", "swam")});
      // The order matters: the fields are taken from the word forms once these are set up, and the
      // builder must have them when setupInlineText gets the body with [a], [b] and [c].
      const auto words = stage::make<common::TaskWordForm>(985, 0);
      words->setupWordForm(forms->elementsOf<common::WordFormElement>(), spriteRipper);
      const auto text = stage::make<common::QuestionBodyText>(985);
      text->setupInlineTextMinimal(spriteRipper);
      text->inlineTextBuilder().setTextInputProperties(words->inputTextComponents());
      text->setupInlineText(forms->body, spriteRipper);
      put(text, {40, 40});
      put(words, {0, 0});

      const auto mixed = Data::question("", {Data::typed("mixed-letters", "a", "kookaburra")});
      const auto word = stage::make<common::TaskMixedLetters>(850, 260);
      // The question is made with one element, and front takes it; on an empty list front would be
      // undefined.
      word->setupMixedLetters(mixed->elementsOf<common::MixedLettersElement>().front(), spriteRipper);
      put(word, {200, 280});
    }
  };
};

// An answer of any length, and missing letters.
class LettersToTypePage : public QuestionsPage {
 public:
  LettersToTypePage() : QuestionsPage(stage::make<Answer>()) {}

 private:
  class Answer : public Screen {
   protected:
    void fill() override {
      const auto question =
          Data::question("", {Data::typed("match-text", "a", "Because the river had come back.")});
      const auto task = stage::make<common::TaskInputText>(985, 0);
      task->setupInputText(question->elementsOf<common::TextInputElement>().front(), spriteRipper);
      put(task, {200, 180});

      // With a, o and o in the gaps the line reads "A kangaroo hops."
      const auto gaps = Data::question("A k [a] ngar [b] [c] hops.", {Data::typed("empty-space", "a", "a"),
                                                                      Data::typed("empty-space", "b", "o"),
                                                                      Data::typed("empty-space", "c", "o")});
      const auto letters = stage::make<common::TaskMissingLetters>(985, 0);
      letters->setupMissingLetters(gaps->elementsOf<common::MissingLetterElement>(), spriteRipper);
      const auto line = stage::make<common::QuestionBodyText>(985);
      line->setupInlineTextMinimal(spriteRipper);
      // Again before the body is set, whose marks stand for these fields.
      line->inlineTextBuilder().setMissingLetterProperties(letters->inputTextComponents());
      line->setupInlineText(gaps->body, spriteRipper);
      put(line, {40, 40});
      put(letters, {0, 0});
    }
  };
};

}  // namespace gallery
