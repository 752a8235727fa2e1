#pragma once

#include <optional>
#include <set>
#include <vector>

#include "flights/Course.h"

namespace flights {

// One way through a course, from the start to the portal.
struct Flight {
  // Frame by frame.
  std::vector<bool> presses;
  std::vector<double> heights;
  // Records of the prizes that it takes.
  std::set<size_t> prizes;
};

// Looks for a flight of somebody who presses or lets go only in every `rhythm`th frame and wants some fuel
// left at the portal: one that takes many of the wanted prizes, and flies gently.
//
// It goes through all flights at once. Those that come within two pixels of each other at about the same
// speed go on as one, the better one; so it may miss a better flight, but what it finds can be flown.
std::optional<Flight> findFlight(const Course& course, int rhythm, const std::set<size_t>& wanted = {});

// So many flights that together they take all that can be taken; none when the portal is out of reach.
std::vector<Flight> findFlights(const Course& course, int rhythm);

}  // namespace flights
