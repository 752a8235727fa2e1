#include "common/widgets/avatar/AvatarAssembler.h"

namespace common {
namespace {

using Items = std::vector<std::pair<const char*, const char*>>;

stage::Ref<AvatarMainItemObject> item(const char* type, const char* name) {
  return stage::make<AvatarMainItemObject>(type, name, false);
}

struct Change {
  const char* what;
  Items worn;
  Items added;
  const char* result;
};

const Change CHANGES[] = {
    {"a new avatar", {}, {}, "classic_green pleasant no_headwear"},
    {"older looks name what is not there",
     {},
     {{"tops", "no_top"}, {"bottoms", "no_bottom"}, {"suits", "no_suit"}, {"faces", "cheeky"}},
     "classic_green cheeky no_headwear"},
    {"a suit takes the place of clothes, also of those that come with it",
     {{"headwear", "cap"}, {"tops", "shirt"}},
     {{"suits", "robot"}, {"bottoms", "jeans"}},
     "classic_green pleasant robot"},
    {"clothes take the place of a suit",
     {{"suits", "robot"}},
     {{"tops", "shirt"}},
     "classic_green pleasant no_headwear shirt"},
    {"a colour or face leaves the suit on",
     {{"suits", "robot"}},
     {{"colours", "blue"}},
     "blue pleasant robot"},
    {"a hat is taken off", {{"headwear", "cap"}}, {{"headwear", ""}}, "classic_green pleasant no_headwear"},
    {"there is always a colour",
     {{"colours", "blue"}},
     {{"colours", ""}},
     "classic_green pleasant no_headwear"},
};

TEST(AvatarAssemblerTest, ClothesFollowTheRules) {
  for (const Change& change : CHANGES) {
    AvatarItemMap worn;
    for (const Items& items : {change.worn, change.added}) {
      std::vector<stage::Ref<AvatarMainItemObject>> list;
      for (const auto& [type, name] : items) list.push_back(item(type, name));
      AvatarAssembler::assembleAvatar(worn, list);
    }
    std::string names;
    for (const auto& [type, worn] : worn)
      if (worn) names += (names.empty() ? "" : " ") + worn->itemName();
    EXPECT_EQ(names, change.result) << change.what;
  }
}

TEST(AvatarAssemblerTest, WhatIsWornAlreadyStaysTheStudentsOwn) {
  AvatarItemMap worn{{"tops", stage::make<AvatarMainItemObject>("tops", "shirt", true)}};
  const stage::Ref<AvatarMainItemObject> again = item("tops", "shirt");
  AvatarAssembler::assembleAvatar(worn, std::span(&again, 1));
  EXPECT_TRUE(worn["tops"]->isPurchased());
}

}  // namespace
}  // namespace common
