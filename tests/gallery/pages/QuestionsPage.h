#pragma once

#include "common/questions/QuestionBodyText.h"
#include "common/questions/TaskPictures.h"
#include "common/records/FlashVarsVO.h"
#include "common/records/questions/QuestionData.h"
#include "common/widgets/QMView.h"
#include "gallery/Page.h"
#include "stage/input/KeyboardEvent.h"
#include "stage/input/Keys.h"

namespace gallery {

// A page of questions with their answer parts. The arrow down marks them and shows what was answered; from
// then on it switches between that and the right answers.
class QuestionsPage : public Page {
 protected:
  using Data = common::QuestionData;

  class Screen : public common::QMView {
   public:
    void build() {
      setFlashVarsVO(common::FlashVarsVO::getInstance());
      graphics().fillRectangle({0, 0, WIDTH, HEIGHT}, 0xFFF6E3);
      common::TaskPictures::rip(spriteRipper);
      fill();
      enable();
      addEventListener(stage::Event::ADDED_TO_STAGE, this, [this] {
        stage()->addEventListener(stage::KeyboardEvent::KEY_DOWN, this, &Screen::onKey);
      });
    }

   protected:
    virtual void fill() = 0;

    void put(const stage::Ref<common::QMComponent>& component, stage::Point at) {
      component->setPlace(at.x, at.y);
      addComponent(component);
      if (auto* task = dynamic_cast<common::QuestionTaskBase*>(component.get())) tasks_.push_back(task);
      if (auto* body = dynamic_cast<common::QuestionBodyText*>(component.get())) bodies_.push_back(body);
    }
    stage::Ref<common::QuestionBodyText> body(const common::QuestionObject& question, double width = 560) {
      const auto body = stage::make<common::QuestionBodyText>(width);
      body->setupInlineText(question.body, spriteRipper);
      return body;
    }

   private:
    void onKey(const stage::Event& event) {
      if (dynamic_cast<const stage::KeyboardEvent&>(event).keyCode() != stage::keys::DOWN) return;
      for (const auto& task : tasks_) task->mark();
      for (const auto& body : bodies_) showsRight_ ? body->showCorrectAnswers() : body->showUserAnswers();
      for (const auto& task : tasks_) task->showAnswers(showsRight_);
      showsRight_ = !showsRight_;
    }

    std::vector<stage::Ref<common::QuestionBodyText>> bodies_;
    std::vector<stage::Ref<common::QuestionTaskBase>> tasks_;
    bool showsRight_ = false;
  };

  explicit QuestionsPage(const stage::Ref<Screen>& screen) : screen_(screen) {}
  ~QuestionsPage() override { screen_->clearViewData(); }

  void created() override {
    addChild(screen_);
    screen_->build();
  }

 private:
  stage::Ref<Screen> screen_;
};

}  // namespace gallery
