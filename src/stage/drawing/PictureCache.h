#pragma once

#include <functional>
#include <list>
#include <string>
#include <unordered_map>

#include "stage/drawing/PixelBuffer.h"
#include "stage/events/Ref.h"
#include "stage/time/Service.h"

namespace stage {

// Keeps drawn pictures (words above all) by a key that says all that decides their look, so that the same word is drawn
// once. What was not asked for longest goes first when the limit is reached. The buffers are shared: never write to one.
class PictureCache : public Service<PictureCache> {
 public:
  explicit PictureCache(std::size_t limitInBytes = 48 << 20) : limit_(limitInBytes) {}

  Ref<PixelBuffer> get(const std::string& key, const std::function<Ref<PixelBuffer>()>& draw);
  void clear();

 private:
  struct Entry {
    std::string key;
    Ref<PixelBuffer> picture;
  };

  std::size_t limit_;
  std::size_t bytes_ = 0;
  std::list<Entry> entries_;
  std::unordered_map<std::string_view, std::list<Entry>::iterator> places_;
};

}  // namespace stage
