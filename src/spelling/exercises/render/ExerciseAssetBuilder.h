#pragma once

#include <span>

#include "common/render/AssetBuilder.h"

namespace spelling {

// A picture of a game: the key under which the game's builder has its class, and what the screen's ripper
// makes of it.
struct ExerciseAsset {
  enum Kind { BACKGROUND, SPRITE, CLIP, BUTTON };

  const char* key;
  const char* libraryClass;
  Kind kind;
  // Its title in the ripper; a background has none.
  const char* title = "";
  double scale = 1;
};

// The asset builder of every game: a table.
class ExerciseAssetBuilder : public common::AssetBuilder {
 public:
  ExerciseAssetBuilder(std::string_view assetBuilderName, std::span<const ExerciseAsset> assets)
      : AssetBuilder(assetBuilderName) {
    for (const ExerciseAsset& asset : assets) classListObj[asset.key] = asset.libraryClass;
  }
};

}  // namespace spelling
