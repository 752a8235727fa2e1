#pragma once

#include <span>

#include "common/widgets/pictures/AssetBuilder.h"
#include "common/widgets/pictures/ExerciseAsset.h"

namespace common {

// An asset builder made of a table.
class ExerciseAssetBuilder : public AssetBuilder {
 public:
  ExerciseAssetBuilder(std::string_view assetBuilderName, std::span<const ExerciseAsset> assets)
      : AssetBuilder(assetBuilderName) {
    for (const ExerciseAsset& asset : assets) classListObj[std::string(asset.key())] = asset.libraryClass;
  }
};

}  // namespace common
