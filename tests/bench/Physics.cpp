#include "bench/Figures.h"
#include "stage/physics/Space.h"

namespace {

constexpr int PIECES = 90;
constexpr int COLUMNS = 9;
constexpr int STEPS = 180;
constexpr int RUNS = 10;

}  // namespace

// A wall of loose pieces comes to rest, as at the start of a level.
void measurePhysics() {
  std::vector<double> times;
  for (int run = 0; run < RUNS; ++run) {
    auto space = stage::make<stage::Space>(stage::Point{0, 600});
    auto ground = stage::make<stage::Body>(stage::Body::Type::STATIC);
    ground->add(stage::Shape::rectangle({-100, 0, 1000, 50}));
    space->add(ground);
    for (int i = 0; i < PIECES; ++i) {
      const stage::Point place{i % COLUMNS * 75.0, -17.0 - i / COLUMNS * 34};
      auto piece = stage::make<stage::Body>(stage::Body::Type::DYNAMIC, place);
      piece->add(stage::Shape::box(70, 33));
      space->add(piece);
    }
    times.push_back(figures::milliseconds([&] {
      for (int step = 0; step < STEPS; ++step) space->step(1 / 60.0);
    }));
  }
  figures::print("a step of physics with 90 bodies", figures::fastest(times) / STEPS, "ms");
}
