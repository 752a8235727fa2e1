#pragma once

#include "common/frame/QMFacade.h"
#include "common/frame/keyboard/KeyboardMediator.h"
#include "common/frame/keyboard/KeyboardView.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/consts/KeyboardConsts.h"
#include "common/widgets/text/FteInputTextWithPromptComponent.h"
#include "gallery/Page.h"
#include "stage/library/Library.h"

namespace gallery {

// Input texts of all kinds, and the on-screen keyboard that comes when one of them is tapped.
class TypingPage : public Page {
 protected:
  void created() override {
    addChild(screen_);
    // Above all that the gallery shows.
    addEventListener(stage::Event::ADDED_TO_STAGE, this, [this] { stage()->addChild(keyboard_); });
    core_->registerMediator(stage::make<common::QMMediator>("TypingPage", screen_));
    core_->registerMediator(stage::make<common::KeyboardMediator>(keyboard_));
    screen_->build();
  }
  ~TypingPage() override {
    if (keyboard_->parent()) keyboard_->parent()->removeChild(keyboard_);
    mvc::Facade::removeCore(CORE);
  }

 private:
  static constexpr const char* CORE = "GalleryFacade.TypingPage";

  class Screen : public common::QMView {
   public:
    void build() {
      setFlashVarsVO(common::FlashVarsVO::getInstance());
      graphics().fillRectangle({0, 0, WIDTH, HEIGHT}, 0xF4F1E8);
      for (const char* look : {"LoginMenuPopup.InputText_default_fra", "LoginMenuPopup.InputText_focus_fra"})
        spriteRipper->ripMovieClip(stage::Library::instance().find(look), look);
      addName();
      addPassword();
      addSheet("a short word", {60, 320}, 200, 40, 30)->setCharLimit(5);
      addSheet("several lines", {460, 80}, 360, 260, 26)->setMultiLine(true);
      addSheet("centred", {860, 80}, 360, 60, 40, true);
      const auto marked = addSheet("right and wrong", {860, 240}, 360, 50, 32);
      marked->addWord("marked");
      marked->wrongState();
      enable();
    }

   protected:
    void defaultKeyboardReturnFunc() override { hideKeyboard(); }

   private:
    using Field = common::FteInputTextComponent;

    void addName() {
      const auto name = stage::make<common::FteInputTextWithPromptComponent>(0, 350, 50, 22);
      name->setPromptStr("User name");
      addLoginField(name, 80);
    }

    void addPassword() {
      const auto password = stage::make<common::FteInputTextWithPromptComponent>(0, 350, 50, 22);
      password->setPromptStr("Password");
      password->setPasswordMode(true);
      addLoginField(password, 150);
    }

    void addLoginField(const stage::Ref<common::FteInputTextWithPromptComponent>& field, double y) {
      field->createInputBackground("LoginMenuPopup.InputText", spriteRipper, {-15, -14});
      field->setupKeyboardParameters(common::KeyboardConsts::RETURN_LABEL_LOGIN);
      field->setPlace(60, y);
      addComponent(field);
    }

    stage::Ref<Field> addSheet(std::string_view title, stage::Point at, int width, int height, int fontSize,
                               bool isCentred = false) {
      const auto label =
          stage::make<stage::TextLine>(title, stage::TextFormat{"cffOrvantSwis", 16, 0x404858});
      label->setPlace(at.x, at.y - 12);
      addChild(label);
      const auto field = stage::make<Field>(0, width, height, fontSize, 0x2C4A6B, isCentred);
      field->setBackgroundColor(0xFFFFFFFF);
      field->setupKeyboardParameters();
      field->setPlace(at.x, at.y);
      addComponent(field);
      return field;
    }
  };

  stage::Ref<Screen> screen_ = stage::make<Screen>();
  stage::Ref<common::KeyboardView> keyboard_ = stage::make<common::KeyboardView>();
  stage::Ref<mvc::Facade> core_ = mvc::Facade::getInstance<common::QMFacade>(CORE);
};

}  // namespace gallery
