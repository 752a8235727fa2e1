/*
 * Puts a single menu view on a stage, drives it with a simulated user and collects as texts what
 * the view tells through its events. The screen is a member, so its sprites are ripped before the
 * constructor body runs and before show() hands the ripper to a view. Events are noted only from
 * the moment keep() has been called, so a test calls it before the action. The destructor clears
 * the screen while the members are still alive.
 */
#pragma once

#include "child/driver/User.h"
#include "common/RunningApp.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/QMView.h"
#include "common/widgets/menus/GestureMenu.h"
#include "common/widgets/text/App1Fonts.h"
#include "common/widgets/text/DefaultFonts.h"
#include "launcher/TrialMenu.h"
#include "launcher/menu/MenuSprites.h"
#include "launcher/menu/NodeMenuView.h"
#include "launcher/records/App1LauncherVO.h"

namespace launcher {

// Shows views of the trial menu on a screen of their own, and keeps what they tell it.
class MenuViewTest : public common::RunningApp {
 protected:
  class Screen : public common::QMView {
   public:
    Screen() {
      setFlashVarsVO(common::FlashVarsVO::getInstance());
      MenuSprites::rip(*spriteRipper);
    }
    void show(NodeMenuView* view) {
      addComponent(view);
      enable();
    }
    common::SpriteRipper* ripper() const { return spriteRipper; }
  };

  MenuViewTest() {
    common::DefaultFonts();
    common::App1Fonts();
    App1LauncherVO::getInstance().populateVO({.passrate = 80});
    runtime.stage().addChild(screen);
  }
  ~MenuViewTest() override { screen->clearViewData(); }

  template <class View, class... Arguments>
  stage::Ref<View> show(NoDataMenuNode* node, Arguments... arguments) {
    const auto view = stage::make<View>(node, screen->ripper(), arguments...);
    screen->show(view);
    // Until the picture stands still.
    user.wait(1100);
    return view;
  }

  // Keeps the member of each event's body as a text, for a node its title.
  void keep(const char* eventType, const char* member) {
    // A body member that is no node gives null here, and its plain text is kept instead.
    screen->addEventListener(eventType, {screen.get(), [this, member](stage::Event& event) {
                                           const stage::Value& body =
                                               dynamic_cast<common::CustomEvent&>(event).eventBody();
                                           const auto* node = body.get(member).as<NoDataMenuNode>();
                                           told.push_back(node ? node->title() : body.get(member).toText());
                                         }});
  }

  // All components of the class on the screen, from the bottom up.
  template <class Component>
  std::vector<Component*> all() const {
    std::vector<Component*> found;
    // The screen itself is only the start of the walk and is not among the results.
    collect(*screen, found);
    return found;
  }
  template <class Component>
  static void collect(const stage::Container& place, std::vector<Component*>& found) {
    for (int i = 0; i < place.childCount(); ++i) {
      auto* inner = dynamic_cast<stage::Container*>(place.childAt(i));
      // A hidden container ends the walk, so visible components inside it are not found either.
      if (!inner || !inner->visible()) continue;
      // The parent is noted before its children, which gives the order from the bottom up.
      if (auto* component = dynamic_cast<Component*>(inner)) found.push_back(component);
      collect(*inner, found);
    }
  }

  stage::Ref<TrialMenu> menu = stage::make<TrialMenu>();
  stage::Ref<Screen> screen = stage::make<Screen>();
  driver::User user{runtime};
  std::vector<std::string> told;
};

}  // namespace launcher
