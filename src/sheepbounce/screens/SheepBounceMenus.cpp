#include "sheepbounce/screens/SheepBounceMenus.h"

#include "common/records/AccomplishmentVO.h"
#include "common/tools/consts/AccomplishmentConsts.h"

namespace sheepbounce {

using arcade::SecretCodeConsts;
using common::AccomplishmentConsts;

namespace {

struct Milestone {
  std::string_view code;
  const char* name;
};
constexpr Milestone MILESTONES[] = {
    {SecretCodeConsts::SHEEP_BLUE_SHEEP_CODE, AccomplishmentConsts::MS_SHEEP_BOUNCE_BLUE_SHEEP},
    {SecretCodeConsts::SHEEP_BLACK_SHEEP_CODE, AccomplishmentConsts::MS_SHEEP_BOUNCE_BLACK_SHEEP},
    {SecretCodeConsts::SHEEP_PINK_SHEEP_CODE, AccomplishmentConsts::MS_SHEEP_BOUNCE_PINK_SHEEP},
};

}  // namespace

void SheepBounceSecretCodeView::unlockAccomplishment(const std::string& code) {
  for (const Milestone& milestone : MILESTONES) {
    if (milestone.code != code) continue;
    addToAccomplishmentsAr(common::AccomplishmentVO::MSTONE, milestone.name);
    sendAccomplishmentEvent(AccomplishmentConsts::NAME_SHEEP_BOUNCE);
  }
}

}  // namespace sheepbounce
