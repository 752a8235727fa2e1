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

// The one is meant that is seen under the finger; beside all of them, that with the nearest word.
void WordCarriersView::onPress(const stage::PointerEvent& event) {
  if (isAnswered() || !isRunning() || !dynamic_cast<WordCarrierComponent*>(event.target())) return;
  const stage::Point finger = event.stagePoint();
  const auto nearest = std::min_element(
      carriers_.rbegin(), carriers_.rend(),
      [&](const auto& a, const auto& b) { return a->distanceTo(finger) < b->distanceTo(finger); });
  WordCarrierComponent& carrier = **nearest;
  if (carrier.locked()) return;
  // No other one hides what it shows now.
  bringToFront(carrier);
  if (isWanted(carrier.word())) {
    carrier.right();
    updateScore();
    onRightChoice(carrier.word());
  } else {
    carrier.wrong();
    hearWrong();
    defaultWrongAnswer(carrier.word());
    afterPause(PAUSE, {this, &WordCarriersView::showWanted});
  }
}

void WordCarriersView::bringToFront(WordCarrierComponent& carrier) {
  contentStage()->placeAbove(&carrier, carriers_.back());
  const auto place = std::find(carriers_.begin(), carriers_.end(), &carrier);
  std::rotate(place, std::next(place), carriers_.end());
}

// What is looked for doesn't stay behind a wrong one.
void WordCarriersView::showWanted() {
  const auto wanted = std::find_if(carriers_.rbegin(), carriers_.rend(), [this](const auto& carrier) {
    return !carrier->locked() && isWanted(carrier->word());
  });
  if (wanted != carriers_.rend()) bringToFront(**wanted);
}

void WordCarriersView::onRightChoice(const std::string&) {
  stopPlayingVocalPlaylist();
  afterPause(PAUSE, {this, &WordCarriersView::questionCompleted});
}

}  // namespace spelling
