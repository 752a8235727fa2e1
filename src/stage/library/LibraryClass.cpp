#include "stage/library/LibraryClass.h"

#include <stdexcept>

#include "stage/files/WholeFile.h"

namespace stage {

Ref<Clip> LibraryClass::makeClip() {
  try {
    if (!document_) document_ = make<ClipDocument>(wholefile::read(path_), true);
  } catch (const std::exception& fault) {
    throw std::runtime_error(name_ + ": " + fault.what());
  }
  return make<Clip>(document_);
}

Ref<Sound> LibraryClass::makeSound() {
  try {
    if (!samples_) samples_ = Samples::read(wholefile::read(path_));
  } catch (const std::exception& fault) {
    throw std::runtime_error(name_ + ": " + fault.what());
  }
  return make<Sound>(samples_);
}

}  // namespace stage
