#include "common/widgets/avatar/AvatarComponent.h"

#include "common/RunningApp.h"
#include "common/records/DownloadedAssetsVO.h"
#include "stage/library/Library.h"

namespace common {
namespace {

class AvatarComponentTest : public RunningApp {
 protected:
  AvatarComponentTest() {
    avatar->setupAvatarComponent(ripper, 0.5, true, true);
    runtime.stage().addChild(avatar);
  }

  void wear(const char* type, const char* name, const char* picture = "AvatarSilhouette") {
    worn[type] = stage::make<AvatarMainItemObject>(type, name, true);
    DownloadedAssetsVO::getInstance().addSwfObject(worn[type]->mainSWFKey(),
                                                   stage::Library::instance().find(picture)->makeClip());
  }
  // What is shown, from the bottom.
  std::string layers() { return layersOf(*avatar); }

  const stage::Ref<SpriteRipper> ripper = stage::make<SpriteRipper>();
  const stage::Ref<AvatarComponent> avatar = stage::make<AvatarComponent>();
  AvatarItemMap worn;

 private:
  static std::string layersOf(const stage::Container& parent) {
    std::string text;
    for (int i = 0; i < parent.childCount(); ++i) {
      const stage::DisplayObject* child = parent.childAt(i);
      if (dynamic_cast<const AvatarSilhouetteComponent*>(child))
        text += "silhouette ";
      else if (dynamic_cast<const StaticSpriteComponent*>(child))
        text += "shadow ";
      else if (dynamic_cast<const AvatarItemComponent*>(child))
        text += child->name() + " ";
      else if (const auto* container = dynamic_cast<const stage::Container*>(child))
        text += layersOf(*container);
    }
    return text;
  }
};

TEST_F(AvatarComponentTest, ASilhouetteStandsInUntilTheFirstDrawing) {
  EXPECT_EQ(layers(), "silhouette shadow ");
  for (const auto& [type, name] :
       {std::pair("headwear", "cap"), std::pair("colours", "blue"), std::pair("bottoms", "jeans"),
        std::pair("tops", "shirt"), std::pair("faces", "cheeky"), std::pair("pets", "dog")})
    wear(type, name);
  worn["suits"] = nullptr;
  avatar->addAllItems(worn);
  EXPECT_EQ(layers(), "shadow colours faces tops bottoms headwear ");
  worn["headwear"] = nullptr;
  avatar->addAllItems(worn);
  EXPECT_EQ(layers(), "shadow colours faces tops bottoms ");
}

TEST_F(AvatarComponentTest, APictureWithoutPosesLeavesItsPlaceEmpty) {
  wear("colours", "blue", "AvatarShadow");
  avatar->startPoseCycle();
  avatar->addAllItems(worn);
  runtime.pass(12000);
  EXPECT_EQ(layers(), "shadow colours ");
}

}  // namespace
}  // namespace common
