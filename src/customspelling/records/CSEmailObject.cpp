#include "customspelling/records/CSEmailObject.h"

#include <algorithm>

namespace customspelling {

CSEmailObject::CSEmailObject(const stage::Value& addresses) {
  for (const stage::Value& address : addresses.items())
    emails_.push_back(stage::make<CSEmailListObject>(address));
}

void CSEmailObject::deleteEmail(const CSEmailListObject& address) {
  const auto last = std::find_if(emails_.rbegin(), emails_.rend(),
                                 [&](const auto& each) { return each->email() == address.email(); });
  if (last != emails_.rend()) emails_.erase(std::next(last).base());
}

bool CSEmailObject::hasEmail(const std::string& email) const {
  return std::any_of(emails_.begin(), emails_.end(),
                     [&](const auto& each) { return each->email() == email; });
}

}  // namespace customspelling
