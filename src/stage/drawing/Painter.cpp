#include "stage/drawing/Painter.h"

namespace stage {

Matrix placeForPixels(const Matrix& matrix) {
  const auto about = [](double value, double wanted) { return std::abs(value - wanted) < 1e-4; };
  if (!about(matrix.a, 1) || !about(matrix.b, 0) || !about(matrix.c, 0) || !about(matrix.d, 1)) return matrix;
  return {1, 0, 0, 1, std::floor(matrix.tx + 0.5), std::floor(matrix.ty + 0.5)};
}

}  // namespace stage
