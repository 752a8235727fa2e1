#pragma once

#include <algorithm>
#include <string_view>
#include <vector>

#include "common/tools/MathTools.h"
#include "stage/values/Text.h"

namespace common {

// Operations on lists of any elements. Texts are compared by content, objects by identity.
struct ArrayTool {
  // In place; each step swaps with any element. Gives the same list. For letters see also UnwantedWords.
  template <class List>
  static List& randomise(List& list) {
    for (std::size_t i = 0; i < list.size(); ++i)
      std::swap(list[i], list[MathTools::randomIndex(list.size())]);
    return list;
  }

  // In place, until no element stands where it stood. Where no such order exists the last one tried stays.
  template <class List>
  static List& randomiseNoOriginalIndexes(List& list) {
    constexpr int MOST_TRIES = 1000;
    if (list.size() < 2) return list;
    const List old = list;
    for (int tries = 0; tries < MOST_TRIES; ++tries)
      if (compareArrayObjectPositions(old, randomise(list))) break;
    return list;
  }

  // True when no element of the first list stands at the same place in the second.
  template <class List>
  static bool compareArrayObjectPositions(const List& a, const List& b) {
    for (std::size_t i = 0; i < std::min(a.size(), b.size()); ++i)
      if (same(a[i], b[i])) return false;
    return true;
  }

  // The default value (none, null, 0) for an empty list.
  template <class List>
  static typename List::value_type chooseRandomElement(const List& list) {
    return list.empty() ? typename List::value_type() : list[MathTools::randomIndex(list.size())];
  }

  template <class List>
  static List duplicateThenRandomise(List list) {
    return randomise(list);
  }

  // The first of equal elements stays.
  template <class List>
  static void removeDuplicates(List& list) {
    List kept;
    for (const auto& each : list)
      if (!checkForMatch(each, kept)) kept.push_back(each);
    list = std::move(kept);
  }

  template <class Item, class List>
  static bool checkForMatch(const Item& item, const List& list) {
    return std::any_of(list.begin(), list.end(), [&](const auto& each) { return same(each, item); });
  }

  // The texts must be sorted as stage::text::compare() has them.
  static bool checkForMatchViaBinarySearch(const std::vector<std::string>& sorted, std::string_view item) {
    return std::binary_search(sorted.begin(), sorted.end(), item, stage::text::before);
  }

 private:
  template <class A, class B>
  static bool same(const A& a, const B& b) {
    if constexpr (std::is_convertible_v<A, std::string_view> && std::is_convertible_v<B, std::string_view>)
      return std::string_view(a) == std::string_view(b);
    else
      return a == b;
  }
};

}  // namespace common
