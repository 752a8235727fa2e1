#pragma once

#include "child/visit/Visit.h"
#include "comprehension/exercise/CompreView.h"

// How the chapters play exercises of questions.
namespace tour {

// From the years to a subject, by the name of its island.
void openSubject(visit::Visit& visit, const char* year, const char* island);
// By the title on its tile.
void openExercise(visit::Visit& visit, const char* title);

// Taps a word on whatever is shown: an extract, a question, a popup. It must have a sound.
void hearWord(visit::Visit& visit, const char* word);

// The open exercise.
comprehension::CompreView& questionScreen();

// Answers the present question by pointer and keys, whatever its kind.
void answer(visit::Visit& visit, bool right);
// Presses Mark, and waits for the school to say what must be said.
void mark(visit::Visit& visit, bool right);
// Answers and marks it, and goes on: to the next question, or from the last one to the trophy.
void play(visit::Visit& visit, bool right);
// From the mark of the last question to the trophy.
void goToResults(visit::Visit& visit);

}  // namespace tour
