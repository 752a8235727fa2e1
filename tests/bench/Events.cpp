#include <new>

#include "bench/Figures.h"
#include "stage/Runtime.h"

namespace {

// Counts what is taken from the heap, to show that listeners cost nothing there.
long allocations = 0;

constexpr int EVENTS = 100'000;
constexpr int PARENTS = 8;
constexpr int LISTENERS = 3;
constexpr int RUNS = 30;

class Hearer : public stage::Object {
 public:
  void hear(stage::Event&) { ++heard; }
  long heard = 0;
};

}  // namespace

void* operator new(std::size_t size) {
  ++allocations;
  if (void* memory = std::malloc(size)) return memory;
  throw std::bad_alloc();
}
void operator delete(void* memory) noexcept { std::free(memory); }
void operator delete(void* memory, std::size_t) noexcept { std::free(memory); }

void measureEvents() {
  using namespace stage;
  Runtime runtime(StartOptions::driven());
  std::vector<Ref<Hearer>> hearers;
  for (int i = 0; i < LISTENERS; ++i) hearers.push_back(make<Hearer>());
  Container* place = &runtime.stage();
  for (int i = 0; i <= PARENTS; ++i) {
    if (i > 0) {
      auto next = make<Container>();
      place->addChild(next);
      place = next;
    }
    if (i < PARENTS)
      for (const auto& hearer : hearers) place->addEventListener("tick", hearer.get(), &Hearer::hear);
  }
  std::vector<double> times;
  const long before = allocations;
  for (int run = 0; run < RUNS; ++run)
    times.push_back(figures::milliseconds([place] {
      for (int i = 0; i < EVENTS; ++i) place->dispatchEvent(Event("tick", true));
    }));
  if (hearers[0]->heard != 1L * RUNS * EVENTS * PARENTS) throw std::runtime_error("events got lost");
  figures::print("100,000 events through 8 parents with 3 listeners each", figures::fastest(times), "ms");
  figures::print("allocations for an event there", static_cast<double>(allocations - before) / EVENTS / RUNS,
                 "");
}
