#pragma once

#include "common/frame/commands/QMController.h"
#include "mvc/Facade.h"
#include "spelling/proxies/SpellingDataLoaderProxy.h"

namespace spelling {

// The words of the exercise are to be loaded, and their sounds.
class SpellingController : public common::QMController {
 public:
  void execute(const mvc::Notification&) override {
    facade()->obtainProxy<SpellingDataLoaderProxy>()->loadData();
  }
};

}  // namespace spelling
