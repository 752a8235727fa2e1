#include "common/records/RunningProxiesVO.h"

#include <algorithm>

namespace common {

void RunningProxiesVO::addProxy(QMProxy* proxy) { proxies_.emplace_back(proxy); }

void RunningProxiesVO::removeProxy(const QMProxy* proxy) {
  std::erase_if(proxies_, [&](const auto& each) { return !each || each.get() == proxy; });
  std::erase_if(kept_, [&](const auto& each) { return each.get() == proxy; });
}

std::vector<stage::Ref<QMProxy>> RunningProxiesVO::proxies() const {
  std::vector<stage::Ref<QMProxy>> alive;
  for (const auto& proxy : proxies_)
    if (proxy) alive.emplace_back(proxy.get());
  return alive;
}

std::vector<stage::Ref<QMProxy>> RunningProxiesVO::proxiesOf(std::string_view coreKey) const {
  std::vector<stage::Ref<QMProxy>> found = proxies();
  std::erase_if(found, [&](const auto& proxy) { return proxy->coreKey() != coreKey; });
  return found;
}

bool RunningProxiesVO::areSaving() const {
  return std::any_of(proxies_.begin(), proxies_.end(),
                     [](const auto& proxy) { return proxy && proxy->isSaving(); });
}

}  // namespace common
