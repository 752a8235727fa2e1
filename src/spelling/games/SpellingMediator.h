#pragma once

#include "common/frame/QMMediator.h"
#include "spelling/games/SpellingExerciseShell.h"

namespace spelling {

// The mediator of every exercise. Exercise and toolbar don't know each other; what they want of each other
// passes through here.
class SpellingMediator : public common::QMMediator {
 public:
  explicit SpellingMediator(common::QMView* exercise);

  void onRegister() override;
  void clearMediatorData() override;

 protected:
  void handleAccomplishmentDataSendError() override;

 private:
  SpellingExerciseShell* exercise() const { return view<SpellingExerciseShell>(); }
  void onToolbarReady();
};

}  // namespace spelling
