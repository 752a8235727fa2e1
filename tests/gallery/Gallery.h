#pragma once

#include "gallery/Pages.h"

namespace gallery {

// Shows one page at a time, with its title below. The arrow keys and the two arrows turn the pages.
class Gallery : public stage::Container {
 public:
  void show(int page);

 protected:
  void created() override;

 private:
  void onKey(stage::Event& event);
  void addArrow(std::string_view name, double x, int step);

  int page_ = 0;
  stage::Ref<Page> shown_;
  stage::Ref<stage::TextLine> title_;
};

}  // namespace gallery
