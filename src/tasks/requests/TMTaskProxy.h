#pragma once

#include "common/records/requests/APIProxy.h"

namespace tasks {

// Fetches the tasks of a tab into TaskModuleVO.
class TMTaskProxy : public common::APIProxy {
 public:
  static constexpr const char* NAME = "TMTaskProxy";

  explicit TMTaskProxy(std::string coreKey) : APIProxy(NAME, std::move(coreKey)) {}

  void downloadTasks(bool isLoadingCompletedTasks, int page = -1);

 private:
  void read(const stage::Value& reply, bool areCompleted);
};

}  // namespace tasks
