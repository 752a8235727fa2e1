#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace spelling {

// The stone door of the treasure cave, which covers the word. It is closed at first.
class SGateComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* GATE_ASSET = "GateAsset";
  static constexpr const char* GATE_ASSET_COVER = "GateAssetCover";

  void setupSGateComponent(common::SpriteRipper* spriteRipper, const stage::Point& position);

  // Just so far that the word is seen.
  void peek(const stage::Callback<>& then);
  void open(const stage::Callback<>& then);
  // The way it came.
  void close(const stage::Callback<>& then);

 private:
  void move(const stage::Callback<>& then, bool isClosing);

  Sequence way_;
  const char* scrape_ = "";
};

}  // namespace spelling
