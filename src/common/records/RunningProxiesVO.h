#pragma once

#include <string_view>
#include <vector>

#include "common/records/requests/QMProxy.h"
#include "common/tools/Singleton.h"

namespace common {

// The live proxies of all cores, in the order in which they were made.
class RunningProxiesVO : public Singleton<RunningProxiesVO> {
 public:
  explicit RunningProxiesVO(Token) {}

  void addProxy(QMProxy* proxy);
  void removeProxy(const QMProxy* proxy);
  // It lives until it is removed, also when its core lets go of it.
  void keep(const stage::Ref<QMProxy>& proxy) { kept_.push_back(proxy); }

  // Lists of their own, so that a proxy may go while somebody walks along.
  std::vector<stage::Ref<QMProxy>> proxies() const;
  std::vector<stage::Ref<QMProxy>> proxiesOf(std::string_view coreKey) const;
  // Whether something that the student did has not reached the server yet.
  bool areSaving() const;

 private:
  std::vector<stage::Weak<QMProxy>> proxies_;
  std::vector<stage::Ref<QMProxy>> kept_;
};

}  // namespace common
