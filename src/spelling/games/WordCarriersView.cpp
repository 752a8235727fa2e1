#include "spelling/games/WordCarriersView.h"

#include "common/tools/ArrayTool.h"

namespace spelling {

namespace {

constexpr double PAUSE = 1000;

}  // namespace

void WordCarriersView::createCarriers(std::vector<stage::Point> places) {
  common::ArrayTool::randomise(places);
  for (int i = std::min(MAX_WORDS_ON_STAGE, totalNumOfQuestions()) - 1; i >= 0; --i) {
    carriers_.push_back(createCarrier(questionsArray[i].word, rescalePoint(places[i].x, places[i].y)));
    addComponent(carriers_.back());
  }
  addEventListener(stage::PointerEvent::PRESS, this, &WordCarriersView::onPress);
}

// Of several under the finger the one is meant whose word is nearest.
void WordCarriersView::onPress(const stage::PointerEvent& event) {
  if (isAnswered() || !isRunning() || !dynamic_cast<WordCarrierComponent*>(event.target())) return;
  const stage::Point finger = event.stagePoint();
  const auto nearest = std::min_element(
      carriers_.rbegin(), carriers_.rend(),
      [&](const auto& a, const auto& b) { return a->distanceTo(finger) < b->distanceTo(finger); });
  WordCarrierComponent& carrier = **nearest;
  if (carrier.locked()) return;
  // No other one hides what it shows now.
  contentStage()->placeAbove(&carrier, carriers_.back());
  std::rotate(carriers_.rbegin(), nearest, std::next(nearest));
  if (isWanted(carrier.word())) {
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
