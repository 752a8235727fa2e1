#pragma once

#include "stage/values/Value.h"

namespace customspelling {

// An address to which results can be sent.
class CSEmailListObject : public stage::Object {
 public:
  // {email, label, read_only}; one that can't be removed is chosen from the start.
  explicit CSEmailListObject(const stage::Value& address)
      : selected(address.get("read_only").toFlag()),
        email_(address.get("email").text()),
        label_(address.get("label").text()),
        readOnly_(selected) {}

  const std::string& email() const { return email_; }
  const std::string& label() const { return label_; }
  bool readOnly() const { return readOnly_; }

  // Whether the results go there.
  bool selected;

 private:
  std::string email_;
  std::string label_;
  bool readOnly_;
};

}  // namespace customspelling
