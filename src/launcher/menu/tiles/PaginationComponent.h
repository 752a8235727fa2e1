#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace launcher {

// A row of dots that tell how far a row of tiles has been moved.
class PaginationComponent : public common::QMComponent {
 public:
  static constexpr const char* PAGINATION_GRAPHIC_NAME = "PaginationGraphicName";

  // No dot is marked yet.
  void setupPaginationComponent(common::SpriteRipper* spriteRipper, int numPaginations);
  // From 0 to 1.
  void setPercentage(double fraction);

 private:
  std::vector<stage::Ref<common::AnimatedSpriteComponent>> paginationAr_;
};

}  // namespace launcher
