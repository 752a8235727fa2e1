#include "child/mash/Diary.h"

#include <sys/mman.h>

#include <algorithm>
#include <iostream>
#include <new>

namespace mash {

Diary::Diary() {
  void* shared = mmap(nullptr, sizeof(Pages), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
  if (shared == MAP_FAILED) throw std::bad_alloc();
  pages_ = new (shared) Pages;
}

void Diary::write(std::string_view step) {
  Line& line = pages_->lines[static_cast<std::size_t>(pages_->written++ % LINES)];
  line[step.copy(line.data(), line.size() - 1)] = '\0';
}

void Diary::print() const {
  for (int i = std::max(0, pages_->written - LINES); i < pages_->written; ++i)
    std::cout << "  " << pages_->lines[static_cast<std::size_t>(i % LINES)].data() << '\n';
  std::cout << std::flush;
}

}  // namespace mash
