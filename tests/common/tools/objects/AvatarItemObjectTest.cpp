#include "common/Running.h"
#include "common/tools/objects/AvatarMainItemObject.h"
#include "common/tools/objects/AvatarThumbItemObject.h"

namespace common {
namespace {

class AvatarItemObjectTest : public Running {};

TEST_F(AvatarItemObjectTest, TheLivingRecordsAreKnown) {
  const auto face = stage::make<AvatarMainItemObject>("faces", "pleasant", true);
  const auto top = stage::make<AvatarMainItemObject>("tops", "shirt", true);
  auto colour = stage::make<AvatarMainItemObject>("colours", "classic_green", true);
  const auto thumb = stage::make<AvatarThumbItemObject>("faces", "pleasant");
  EXPECT_EQ(face->mainSWFKey(), "faces-pleasant_main");
  EXPECT_EQ(thumb->thumbSWFURL(), "faces/pleasant_thumb");
  top->dispose();
  top->dispose();
  EXPECT_EQ(AvatarMainItemObject::instanceCount(), 2);
  EXPECT_EQ(top->itemName(), "");
  AvatarMainItemObject::reportItemAr();
  EXPECT_NE(takeLog().find("Still in array: faces/pleasant, colours/classic_green, \n"), std::string::npos);
  colour = nullptr;
  stage::Graveyard::empty();
  EXPECT_EQ(AvatarMainItemObject::instanceCount(), 1);
  EXPECT_EQ(AvatarThumbItemObject::instanceCount(), 1);
}

}  // namespace
}  // namespace common
