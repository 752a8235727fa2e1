#include "stage/library/LibraryClass.h"

#include <stdexcept>

#include "stage/files/WholeFile.h"

#include "stage/files/WholeFile.h"

namespace stage {

namespace {

// Says whose file it is when the reading fails.
template <class Read>
void readFor(const std::string& name, Read&& read) {
  try {
    read();
  } catch (const std::exception& fault) {
    throw std::runtime_error(name + ": " + fault.what());
  }
}

}  // namespace

Ref<Clip> LibraryClass::makeClip() {
  if (!document_) readFor(name_, [this] { document_ = ClipDocument::fromFile(path_); });
  return make<Clip>(document_);
}

Ref<Sound> LibraryClass::sound() {
  if (!sound_) readFor(name_, [this] { sound_ = make<Sound>(Samples::read(wholefile::read(path_))); });
  return sound_;
}

}  // namespace stage
