#pragma once

#include <functional>
#include <string>
#include <unordered_map>

#include "stage/drawing/PixelBuffer.h"
#include "stage/events/Ref.h"
#include "stage/time/Service.h"

namespace stage {

// Keeps drawn pictures (words above all) by a key that says all that decides their look, so that the same
// word is drawn once. When the limit is reached, the half that was not asked for longest goes. The buffers
// are shared: never write to one.
class PictureCache : public Service<PictureCache> {
 public:
  explicit PictureCache(std::size_t limitInBytes = 48 << 20) : limit_(limitInBytes) {}

  Ref<PixelBuffer> get(const std::string& key, const std::function<Ref<PixelBuffer>()>& draw);
  void clear();
  // Lets go of large pictures that are not shown any more; for when a screen has gone.
  void forgetLargeOnes();

 private:
  struct Entry {
    Ref<PixelBuffer> picture;
    std::uint64_t lastAsked;
  };

  void makeRoom();

  std::size_t limit_;
  std::size_t bytes_ = 0;
  std::uint64_t asked_ = 0;
  std::unordered_map<std::string, Entry> entries_;
};

}  // namespace stage
