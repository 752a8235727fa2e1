#pragma once

#include <string>

#include "common/tools/QMLogger.h"
#include "common/tools/objects/Disposable.h"

namespace common {

// What the records of worn and of offered avatar items share: the type ("faces") and the name ("pleasant";
// none for no item of that type).
template <class T>
class AvatarItemObject : public Disposable<T> {
 public:
  const std::string& itemType() const { return itemType_; }
  const std::string& itemName() const { return itemName_; }
  bool isPurchased() const { return isPurchased_; }
  bool is(std::string_view itemType, std::string_view itemName) const {
    return itemType_ == itemType && itemName_ == itemName;
  }

  // All who hold the record see it.
  void justPurchased() {
    QMLogger::debug("justPurchased " + itemName_);
    isPurchased_ = true;
  }

  static int itemArLength() { return Disposable<T>::instanceCount(); }
  // Writes which records still live.
  static void reportItemAr() {
    QMLogger::bigBreak();
    for (int i = 0; i < 3; ++i) QMLogger::debug(".", false);
    std::string names;
    for (const Disposable<T>* each : Disposable<T>::living()) {
      const T* item = static_cast<const T*>(each);
      names += item->itemType() + "/" + item->itemName() + ", ";
    }
    QMLogger::debug(names.empty() ? "Array is now empty" : "Still in array: " + names);
  }

 protected:
  AvatarItemObject(std::string itemType, std::string itemName, bool isPurchased)
      : itemType_(std::move(itemType)), itemName_(std::move(itemName)), isPurchased_(isPurchased) {}

  void clear() override {
    itemType_.clear();
    itemName_.clear();
  }

  std::string itemType_;
  std::string itemName_;
  bool isPurchased_;
};

}  // namespace common
