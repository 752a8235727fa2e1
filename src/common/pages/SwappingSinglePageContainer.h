#pragma once

#include "common/pages/SinglePageContainer.h"

namespace common {

// The page slides left and fades off the next one, which lies prepared beneath it; backwards the page before
// comes back over it. It goes one page at a time, ends at both ends, and sends no events.
class SwappingSinglePageContainer : public SinglePageContainer {
 public:
  void addPage(QMComponent* page) override;
  QMComponent* currentPage() const override { return shownPage_; }
  void nextPage() override;
  void prevPage() override;
  void gotoPageAt(int index) override;

  // Of one change, in seconds.
  double speed() const { return speed_ != 0 ? speed_ : 1; }
  void setSpeed(double speed) { speed_ = speed; }

  void clearComponentData() override;

 protected:
  void transitionToPage(int index) override;

  bool canGoForwardTo(int index) const;
  bool canGoBackTo(int index) const;
  QMComponent* prepPage() const { return prepPage_; }
  // Moves an object and then ends the change, which leads to that index.
  void swap(stage::DisplayObject* moved, const std::map<std::string, double>& to, int newIndex);
  virtual void onSwapComplete(int newIndex);
  // The prepared page is on show now, and the one after it is prepared.
  void promotePrepPage();
  // Lays the page before over the current one, out of sight on the left.
  void demoteCurrentPage();

 private:
  void setPrepPage(QMComponent* page);
  void setShownPage(QMComponent* page);

  stage::Ref<QMComponent> shownPage_;
  stage::Ref<QMComponent> prepPage_;
  double speed_ = 0;
};

}  // namespace common
