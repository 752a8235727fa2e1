#include "stage/library/LibraryClass.h"

#include <stdexcept>

namespace stage {

Ref<Clip> LibraryClass::makeClip() {
  try {
    if (!document_) document_ = ClipDocument::fromFile(path_);
  } catch (const std::exception& fault) {
    throw std::runtime_error(name_ + ": " + fault.what());
  }
  return make<Clip>(document_);
}

}  // namespace stage
