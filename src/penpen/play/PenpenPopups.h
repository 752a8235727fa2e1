#pragma once

#include "arcade/play/GameOverPopupShell.h"

namespace penpen {

// After the last life; the results are {existingPoints}.
class PenpenGameOverPopupView : public arcade::GameOverPopupShell {
 public:
  explicit PenpenGameOverPopupView(const stage::Value& results) : results_(results) {}

 protected:
  double myScore() const override { return results_.get("existingPoints").toNumber(); }
  double personalBest() const override;

 private:
  stage::Value results_;
};

// The results are {existingPoints, levelNum, totalLevels}.
class PenpenLevelCompletePopupView : public arcade::GameOverPopupShell {
 public:
  static constexpr const char* NEXT_LEVEL_BTN_CLICK = "PenpenLevelCompletePopupView.NextLevelBtnClick";
  static constexpr const char* NEXT_LEVEL_BTN = "nextLevelBtn";

  explicit PenpenLevelCompletePopupView(const stage::Value& results) : results_(results) {}

 protected:
  void createButtons() override;
  void createText() override;
  double myScore() const override { return results_.get("existingPoints").toNumber(); }
  using GameOverPopupShell::onButtonClick;
  void onButtonClick(const std::string& buttonName) override;

 private:
  stage::Value results_;
};

// After the last level. Who needed no secret code learns one.
class PenpenGameCompletePopupView : public arcade::GameOverPopupShell {
 public:
  static constexpr const char* NEXT_BTN_CLICK = "PenpenGameCompletePopupView.NextBtnClick";
  static constexpr const char* NEXT_BTN = "nextBtn";

 protected:
  void createButtons() override;
  void createText() override;
  using GameOverPopupShell::onButtonClick;
  void onButtonClick(const std::string& buttonName) override;

 private:
  stage::Ref<common::ButtonComponent> nextBtn_;
};

}  // namespace penpen
