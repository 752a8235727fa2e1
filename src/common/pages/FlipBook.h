#pragma once

#include "common/pages/FlipBookCard.h"
#include "common/pages/PagesContainerBase.h"

namespace common {

// Cards that are bound at the top. The first one turns over to the back of the others; after the last comes
// the first again. A cover lies on top until it has been turned once.
class FlipBook : public PagesContainerBase {
 public:
  using Cards = std::vector<stage::Ref<FlipBookCard>>;

  // The cards lie at the offset, in pixels; the background and the cover, if there are any, at the book's
  // corner. One turn takes so many seconds.
  FlipBook(FlipBookCard* cover, QMComponent* background, const Cards& cards, double speed = 2,
           const stage::Point& offset = {});

  // Turns the first card, if there is another one and none turns. The next one is the current page at once.
  void nextPage() override;
  // Without a turn; ignored while a card turns.
  void gotoPageAt(int index) override;

 protected:
  void transitionToPage(int index) override;

 private:
  void onCardPassed();
  void onCardTurned(const stage::Event& event);

  stage::Ref<FlipBookCard> cover_;
  stage::Ref<QMComponent> turningCard_;
  double speed_;
};

}  // namespace common
