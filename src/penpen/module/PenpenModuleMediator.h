#pragma once

#include "arcade/module/ArcadeModuleMediator.h"
#include "penpen/module/PenpenModule.h"

namespace penpen {

// Shows the popups at the end of levels and plays, and leads on from them. Each new play is paid for.
class PenpenModuleMediator : public arcade::ArcadeModuleMediator {
 public:
  static constexpr const char* NAME = "PenpenModuleMediator";

  explicit PenpenModuleMediator(const stage::Ref<PenpenModule>& module);

 protected:
  std::vector<Screen> screens() const override;
};

}  // namespace penpen
