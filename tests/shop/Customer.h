#pragma once

#include "common/ModuleAtSchool.h"
#include "common/records/UserVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/widgets/popups/NotificationPopupView.h"
#include "shop/module/ShopModule.h"
#include "shop/module/ShopModuleFacade.h"
#include "shop/module/ShopModuleVO.h"
#include "shop/view/ShopView.h"

namespace shop {

// Mia in the shop, with 50 credits and nothing bought.
class Customer : public common::ModuleAtSchool<ShopModule> {
 protected:
  Customer() : ModuleAtSchool(ShopModuleFacade::FACADE_KEY, {ShopModuleFacade::EXIT_MODULE}) {
    steer("POST", "/reset");
  }

  void enter() {
    open();
    EXPECT_TRUE(await([this] { return module->curView() && sees(BACK); }));
    user.wait(500);
  }
  void choose(const char* typeButton) {
    touch(typeButton);
    user.wait(700);
  }
  void buy(const char* item) {
    user.click(item);
    user.wait(500);
    user.click(BUY);
    user.wait(100);
    user.click(YES);
    user.wait(100);
  }
  void answer(const char* button) {
    ASSERT_TRUE(await([&] { return sees(button); })) << button;
    user.wait(600);
    user.click(button);
    user.wait(100);
  }
  ShopView& screen() { return dynamic_cast<ShopView&>(*module->curView()); }

  common::AvatarManager& avatar() {
    const stage::DisplayObject* shown = user.find(std::to_string(common::UserVO::getInstance().id()));
    return const_cast<common::AvatarManager&>(dynamic_cast<const common::AvatarManager&>(*shown));
  }

  // What each save since then has said that the avatar wears, by name and in the order of the types.
  static std::vector<std::string> savedLooks() {
    std::vector<std::string> looks;
    for (const stage::Value& call : calls({SAVE})) {
      std::string names;
      const auto look = stage::Xml::parse(call.get("variables").get("data").text());
      for (const stage::Xml* item : look.descendants("itemName"))
        names += (names.empty() ? "" : " ") + item->text();
      looks.push_back(names);
    }
    return looks;
  }
  static int credits() { return common::UserVO::getInstance().credits(); }
  static int creditsAtSchool() {
    return stage::json::parse(
               Pupil(school->steering()).postText("/student/mia", "{}", "application/json").body)
        .get("credits")
        .toInteger();
  }

  static constexpr const char* BACK = "ShopTypeManager.BackBtn";
  static constexpr const char* COLOURS = "ShopTypeManager.colourBtn";
  static constexpr const char* FACES = "ShopTypeManager.faceBtn";
  static constexpr const char* HATS = "ShopTypeManager.headwearBtn";
  static constexpr const char* TOPS = "ShopTypeManager.topsBtn";
  static constexpr const char* RANDOMISE = "ShopRandomiseBtn.RandomiseBtn";
  static constexpr const char* CLEAR = "ShopClearBtnComponent.clearBtn";
  static constexpr const char* BUY = "ShopItemInfoComponent.BuyBtn";
  static constexpr const char* YES = "ShopItemInfoComponent.YesBtn";
  static constexpr const char* OK = "OkBtnAsset";
  static constexpr const char* RETRY = "RetryBtnAsset";

  static constexpr const char* SAVE = "POST /user_data_store";
  static constexpr const char* PURCHASE = "POST /purchase";
  static constexpr const char* LOOK = "GET /api/avatars/";
  static constexpr const char* PICTURES = "GET /assets/support2/global/1point5/avatar/";
  static constexpr const char* MERCHANDISE = "GET /merchandise/";
};

}  // namespace shop
