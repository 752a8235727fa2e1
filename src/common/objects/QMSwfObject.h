#pragma once

#include "common/objects/Disposable.h"
#include "stage/library/Clip.h"

namespace common {

// A downloaded picture or movie in memory.
class QMSwfObject : public Disposable<QMSwfObject> {
 public:
  QMSwfObject(std::string key, const stage::Ref<stage::Clip>& swf) : key(std::move(key)), swf(swf) {}

  std::string key;
  stage::Ref<stage::Clip> swf;

 private:
  void clear() override { swf = nullptr; }
};

}  // namespace common
