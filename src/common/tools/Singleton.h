#pragma once

#include <utility>

#include "common/tools/Singletons.h"
#include "stage/events/Ref.h"

namespace common {

// Base of a class that has one instance for the whole app, made when it is first asked for. The token sees to
// it that nobody else makes one:
//   class UserVO : public Singleton<UserVO> {
//    public:
//     explicit UserVO(Token) {}
template <class T>
class Singleton {
 public:
  static T& getInstance() {
    if (!instance_) make();
    return *instance_;
  }

 protected:
  class Token {
    friend class Singleton;
    Token() = default;
  };

 private:
  static void make() {
    if constexpr (std::is_base_of_v<stage::Object, T>) {
      const stage::Ref<T> made = stage::make<T>(Token());
      made->retain();
      instance_ = made;
      Singletons::ends().push_back([] { std::exchange(instance_, nullptr)->release(); });
    } else {
      instance_ = new T(Token());
      Singletons::ends().push_back([] { delete std::exchange(instance_, nullptr); });
    }
  }

  static inline T* instance_ = nullptr;
};

}  // namespace common
