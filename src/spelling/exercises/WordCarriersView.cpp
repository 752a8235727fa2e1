#include "spelling/exercises/WordCarriersView.h"

#include "common/tools/ArrayTool.h"

namespace spelling {

namespace {

constexpr double PAUSE = 1000;

}  // namespace

void WordCarriersView::createCarriers(std::vector<stage::Point> places) {
  common::ArrayTool::randomise(places);
  for (int i = std::min(MAX_WORDS_ON_STAGE, totalNumOfQuestions()) - 1; i >= 0; --i)
    addComponent(createCarrier(questionsArray[i].word, rescalePoint(places[i].x, places[i].y)));
  addEventListener(WordCarrierComponent::WORD_SELECTED, this, &WordCarriersView::onWordSelected);
}

void WordCarriersView::onWordSelected(const stage::Event& event) {
  if (isAnswered()) return;
  auto& carrier = dynamic_cast<WordCarrierComponent&>(*event.target());
  if (carrier.word() == curQuestion.word) {
    carrier.right();
    updateScore();
    onRightChoice();
  } else {
    carrier.wrong();
    hearWrong();
    defaultWrongAnswer(carrier.word());
  }
}

void WordCarriersView::onRightChoice() {
  stopPlayingVocalPlaylist();
  afterPause(PAUSE, {this, &WordCarriersView::questionCompleted});
}

}  // namespace spelling
