#include "bench/Figures.h"
#include "child/visit/Visit.h"
#include "common/records/UserVO.h"
#include "common/widgets/avatar/AvatarManager.h"
#include "common/widgets/buttons/ButtonComponent.h"

namespace {

constexpr const char* HATS[] = {"party_hat",  "bobble_hat",    "propeller_cap", "headphones",
                                "pirate_hat", "pancake_stack", "wizard_hat"};

template <class T>
T& shown(visit::Visit& visit, std::string_view name) {
  return const_cast<T&>(dynamic_cast<const T&>(*visit.child().find(name)));
}

// From the touch to the picture of the avatar that wears it.
double tryOn(visit::Visit& visit, const char* item) {
  auto& avatar = shown<common::AvatarManager>(visit, std::to_string(common::UserVO::getInstance().id()));
  auto& button = shown<common::ButtonComponent>(visit, item);
  bool isWorn = false;
  const auto listener = stage::make<stage::Container>();
  avatar.addEventListener(common::AvatarManager::AVATAR_UPDATE_COMPLETE, listener.get(),
                          [&isWorn] { isWorn = true; });
  return figures::milliseconds([&] {
    button.dispatchEvent(stage::Event(common::ButtonComponent::CLICK, true));
    while (!isWorn) visit.runtime().pass(1);
    visit.runtime().picture();
  });
}

}  // namespace

void measureShop() {
  visit::Visit visit(figures::realTime());
  visit.signIn("mia", "otterhat");
  visit.reachTile("MainMenuShopBtnComponent");
  visit.tap("MainMenuShopBtnComponent");
  visit.tap("ShopTypeManager.headwearBtn");
  visit.awaitObject(HATS[0]);
  visit.child().wait(1000);
  for (const char* name : {"a hat is worn after", "a hat that was tried on before is worn after"}) {
    std::vector<double> times;
    for (const char* hat : HATS) times.push_back(tryOn(visit, hat));
    figures::print(name, figures::median(times), "ms");
  }
}
