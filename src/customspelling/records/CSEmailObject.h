#pragma once

#include <vector>

#include "customspelling/records/CSEmailListObject.h"

namespace customspelling {

// The addresses that the school keeps for the student, in its order.
class CSEmailObject : public stage::Object {
 public:
  explicit CSEmailObject(const stage::Value& addresses);

  const std::vector<stage::Ref<CSEmailListObject>>& emails() const { return emails_; }
  void addEmail(const stage::Ref<CSEmailListObject>& address) { emails_.push_back(address); }
  // The last of the same address.
  void deleteEmail(const CSEmailListObject& address);
  bool hasEmail(const std::string& email) const;

 private:
  std::vector<stage::Ref<CSEmailListObject>> emails_;
};

}  // namespace customspelling
