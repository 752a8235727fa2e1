#pragma once

#include <vector>

namespace minigames {

// The kinds of a thing that appears in a minigame, and how likely each of them is. A game changes that second
// by second.
class Chances {
 public:
  struct Kind {
    const char* name;
    // 0 to 100; 0 never comes.
    int weighting;
    // What a new second adds to the weighting.
    int (*change)(int second, int weighting);
  };

  // `otherwise` has one more chance than its weighting gives it.
  Chances(std::vector<Kind> kinds, const char* otherwise) : kinds_(std::move(kinds)), otherwise_(otherwise) {}

  const char* choose() const;
  void changeWeighting(int second);
  const std::vector<Kind>& kinds() const { return kinds_; }

 private:
  std::vector<Kind> kinds_;
  const char* otherwise_;
};

}  // namespace minigames
