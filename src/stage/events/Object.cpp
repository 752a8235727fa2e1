#include "stage/events/Object.h"

#include <cxxabi.h>

#include <cstdlib>
#include <typeinfo>

namespace stage {

namespace {

std::vector<Object*>& graves() {
  static auto* list = new std::vector<Object*>;
  return *list;
}

void let(Life* life) {
  if (life && --life->holders == 0) delete life;
}

}  // namespace

Object::~Object() {
  if (life_) life_->object = nullptr;
  let(life_);
}

void Object::drop() noexcept {
  if (life_) life_->object = nullptr;
  if (!std::exchange(buried_, true)) Graveyard::bury(this);
}

void Object::takeUpAgain() noexcept {
  if (life_) life_->object = this;
}

void Object::endBonds() noexcept {
  if (life_) ++life_->epoch;
}

Life* Object::life() const {
  if (!life_) life_ = new Life{references_ ? const_cast<Object*>(this) : nullptr};
  return life_;
}

std::string Object::className() const {
  int status = 0;
  char* full = abi::__cxa_demangle(typeid(*this).name(), nullptr, nullptr, &status);
  std::string name = status == 0 ? full : typeid(*this).name();
  std::free(full);
  const auto arguments = name.find('<');
  const auto colon = name.rfind("::", arguments);
  return colon == std::string::npos ? name : name.substr(colon + 2);
}

void Graveyard::bury(Object* object) noexcept { graves().push_back(object); }

std::size_t Graveyard::size() noexcept { return graves().size(); }

void Graveyard::empty() noexcept {
  while (!graves().empty()) {
    std::vector<Object*> dead;
    dead.swap(graves());
    for (Object* object : dead) {
      if (object->references_ == 0)
        delete object;
      else
        object->buried_ = false;
    }
  }
}

}  // namespace stage
