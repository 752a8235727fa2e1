#include "shop/view/ShopItemManager.h"

#include "common/RunningApp.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/UserVO.h"
#include "shop/module/ShopModuleVO.h"
#include "stage/library/Library.h"

namespace shop {
namespace {

using common::AvatarThumbItemObject;

class ShopItemManagerTest : public common::RunningApp {
 protected:
  ShopItemManagerTest() {
    common::UserVO::getInstance().setCredits(50);
    runtime.stage().addChild(grid);
    grid->setupShopItemManager(ripper);
    grid->setSlideInDestX(0);
    grid->slideIn();
  }

  void offer(const char* name, double price, bool isPurchased) {
    const auto item =
        stage::make<AvatarThumbItemObject>("headwear", name, price, name, "", true, isPurchased);
    common::DownloadedAssetsVO::getInstance().addSwfObject(
        item->thumbSWFKey(), stage::Library::instance().find("ItemPlaceholder")->makeClip());
    ShopModuleVO::getInstance().addAvatarThumbItemObj(item);
  }
  // The names in their cells, row by row; "-" for an empty one.
  std::string cells() {
    std::map<std::pair<int, int>, std::string> found;
    collect(*grid, found);
    std::string text;
    int next = 0;
    for (const auto& [place, name] : found) {
      for (; next < place.first * 3 + place.second; ++next) text += "- ";
      text += name + " ";
      ++next;
    }
    return text;
  }

  const stage::Ref<common::SpriteRipper> ripper = stage::make<common::SpriteRipper>();
  const stage::Ref<ShopItemManager> grid = stage::make<ShopItemManager>();

 private:
  static void collect(const stage::Container& parent, std::map<std::pair<int, int>, std::string>& found) {
    for (int i = 0; i < parent.childCount(); ++i) {
      const stage::DisplayObject* child = parent.childAt(i);
      const auto* button = dynamic_cast<const common::ButtonComponent*>(child);
      if (button)
        found[{std::lround(child->y() / 107), std::lround(child->x() / 107)}] =
            dynamic_cast<const ShopItemThumbComponent*>(child) ? child->name() : "clear";
      else if (const auto* container = dynamic_cast<const stage::Container*>(child))
        collect(*container, found);
    }
  }
};

TEST_F(ShopItemManagerTest, WhatTheStudentOwnsComesFirstAndEachGroupByPrice) {
  ShopModuleVO::getInstance().setSelectedItemType("headwear");
  offer("dear", 90, false);
  offer("own", 40, true);
  offer("cheap", 20, false);
  offer("gift", 0, true);
  offer("middle", 30, false);
  grid->createRealItems();
  EXPECT_EQ(cells(), "clear gift own cheap middle dear ");

  grid->handlePurchaseSuccess("headwear", "cheap");
  runtime.pass(1000);
  EXPECT_EQ(cells(), "clear gift own cheap - - middle dear ");
}

TEST_F(ShopItemManagerTest, ColoursAndFacesCantBeTakenOff) {
  ShopModuleVO::getInstance().setSelectedItemType("faces");
  grid->createRealItems();
  EXPECT_EQ(cells(), "");
  offer("cheeky", 25, false);
  grid->createRealItems();
  EXPECT_EQ(cells(), "cheeky ");
}

}  // namespace
}  // namespace shop
