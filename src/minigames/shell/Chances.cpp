#include "minigames/shell/Chances.h"

#include <algorithm>
#include <numeric>

#include "common/tools/MathTools.h"

namespace minigames {

const char* Chances::choose() const {
  const int total = std::accumulate(kinds_.begin(), kinds_.end(), 0,
                                    [](int sum, const Kind& kind) { return sum + kind.weighting; });
  int rest = static_cast<int>(common::MathTools::randomNumber(0, total));
  for (const Kind& kind : kinds_) {
    if (rest < kind.weighting) return kind.name;
    rest -= kind.weighting;
  }
  return otherwise_;
}

void Chances::changeWeighting(int second) {
  constexpr int MOST = 100;
  for (Kind& kind : kinds_)
    kind.weighting = std::clamp(kind.weighting + kind.change(second, kind.weighting), 0, MOST);
}

}  // namespace minigames
