/*
 * Searches a course for presses that bring the penguin to the portal, by carrying many states
 * forward step by step and keeping the best one for each small range of height and speed. Search
 * notes where each kept state came from, and find() follows that trail back from the best end.
 * findFlight() flies the result once more to collect heights and prizes. findFlights() repeats
 * this for the prizes still missing, then forces the way through those that are left.
 */
#include "flights/Flight.h"

#include <algorithm>

#include "penpen/flight/PenpenFlight.h"

namespace flights {
namespace {

using penpen::PenpenFlight;
using Rules = penpen::PenpenGameRules;

constexpr double FUEL_LEFT = 100;

class Search {
 public:
  Search(const Course& course, int rhythm, const std::set<size_t>& wanted)
      : course_(course), rhythm_(rhythm) {
    // A gain sits only at the middle frame of its touches, so a prize touched in several frames
    // counts once.
    gains_.resize(course.frames() + 1);
    for (const Course::Prize& prize : course.prizes())
      if (wanted.contains(prize.record)) gains_[prize.middleFrame()].push_back({&prize, PRIZE_WORTH, 0});
    for (const Course::Prize& fuel : course.fuel())
      gains_[fuel.middleFrame()].push_back({&fuel, FUEL_WORTH, Rules::FUEL_BONUS_AMOUNT});
  }

  // For each step whether he presses; nothing when he doesn't get through.
  std::vector<bool> find() {
    // Both are used again and again: they grow large.
    std::vector<Moment> moments = {{}}, next;
    for (int frame = 0; frame < course_.frames(); frame += rhythm_) {
      flyOn(moments, next, frame);
      std::swap(moments, next);
    }
    std::erase_if(moments, [](const Moment& moment) { return moment.flight.remainingFuel < FUEL_LEFT; });
    if (moments.empty()) return {};
    int place = std::ranges::max_element(moments, {}, &Moment::worth)->place;
    std::vector<bool> presses;
    for (size_t step = steps_.size(); step-- > 0;) {
      presses.push_back(steps_[step][place].press);
      place = steps_[step][place].from;
    }
    std::reverse(presses.begin(), presses.end());
    return presses;
  }

 private:
  // Fuel comes first, for without it there is no portal.
  static constexpr double FUEL_WORTH = 1000;
  static constexpr double PRIZE_WORTH = 1;
  // At most 18 * 0.0005 = 0.009 a step, so even a hundred fast steps cost less than one prize.
  static constexpr double SPEED_COST = 0.0005;

  struct Gain {
    const Course::Prize* prize;
    double worth;
    double fuel;
  };
  struct Moment {
    PenpenFlight flight;
    double worth = 0;
    int place = 0;
  };
  struct Step {
    int from;
    bool press;
  };

  void flyOn(const std::vector<Moment>& moments, std::vector<Moment>& next, int frame) {
    next.clear();
    std::vector<Step>& steps = steps_.emplace_back();
    std::ranges::fill(known_, -1);
    for (const Moment& from : moments) {
      for (const bool press : {false, true}) {
        Moment moment = from;
        if (!fly(moment, frame, press)) continue;
        // Holds the index in next of the state that has this range, or -1. A better arrival
        // overwrites state and step together, as find() looks up steps by the same index. On a tie
        // the first one stays.
        int& known = known_[placeOf(moment.flight)];
        if (known < 0) {
          known = int(next.size());
          next.push_back(moment);
          steps.push_back({});
        } else if (next[known].worth >= moment.worth) {
          continue;
        }
        moment.place = known;
        next[known] = moment;
        steps[known] = {from.place, press};
      }
    }
  }

  bool fly(Moment& moment, int frame, bool press) const {
    PenpenFlight& flight = moment.flight;
    const int end = std::min(frame + rhythm_, course_.frames());
    // The press holds for the whole step, but the height is checked in each frame, so nothing is
    // skipped between two steps. With rhythm 6 and 100 frames the last step starts at 96 and has 4
    // frames.
    while (++frame <= end) {
      flight.setSlowmo(course_.isSlowmo(frame));
      if (press && !flight.thrust()) return false;
      flight.move();
      const int height = Course::heightOf(flight.y);
      if (!course_.isOpen(frame, height)) return false;
      for (const Gain& gain : gains_[frame]) {
        if (!gain.prize->touches(frame, height)) continue;
        moment.worth += gain.worth;
        flight.remainingFuel += gain.fuel;
      }
    }
    moment.worth -= SPEED_COST * std::abs(flight.yVeloc);
    return std::abs(flight.yVeloc) < FASTEST;
  }

  static constexpr double FASTEST = 18;
  static constexpr int SPEEDS = int(FASTEST) * 4 + 1;

  // Two pixels of height and half a unit of speed share a place: y 401 and speed -3.2 give 200 *
  // 73 + 30 = 14630. fly() must have accepted the flight, since other heights or speeds could fall
  // outside the table.
  static int placeOf(const PenpenFlight& flight) {
    return int(flight.y / 2) * SPEEDS + int(std::lround((flight.yVeloc + FASTEST) * 2));
  }

  const Course& course_;
  int rhythm_;
  std::vector<std::vector<Gain>> gains_;
  std::vector<std::vector<Step>> steps_;
  std::vector<int> known_ = std::vector<int>((int(Rules::BOTTOM_BOUNDARY) / 2 + 1) * SPEEDS);
};

}  // namespace

std::optional<Flight> findFlight(const Course& course, int rhythm, const std::set<size_t>& wanted) {
  const std::vector<bool> steps = Search(course, rhythm, wanted).find();
  if (steps.empty()) return {};
  Flight found;
  PenpenFlight flight;
  for (int frame = 1; frame <= course.frames(); ++frame) {
    // With rhythm 6, frames 1 to 6 belong to step 0, and frame 7 opens step 1.
    const bool press = steps[(frame - 1) / rhythm];
    flight.setSlowmo(course.isSlowmo(frame));
    if (press) flight.thrust();
    flight.move();
    found.presses.push_back(press);
    found.heights.push_back(flight.y);
    for (const Course::Prize& prize : course.prizes())
      if (prize.touches(frame, Course::heightOf(flight.y))) found.prizes.insert(prize.record);
  }
  return found;
}

std::vector<Flight> findFlights(const Course& course, int rhythm) {
  std::vector<Flight> flights;
  std::set<size_t> missing;
  for (const Course::Prize& prize : course.prizes()) missing.insert(prize.record);
  const auto take = [&](const Course& through) {
    std::optional<Flight> flight = findFlight(through, rhythm, missing);
    if (!flight) return false;
    const size_t before = missing.size();
    for (const size_t record : flight->prizes) missing.erase(record);
    // The first flight is kept even without prizes, as it shows that the portal can be reached.
    // Later ones must take something that is missing, which also brings the loop below to an end.
    const bool isNew = flights.empty() || missing.size() < before;
    if (isNew) flights.push_back(*flight);
    return isNew;
  };
  while (take(course) && !missing.empty()) {
  }
  if (flights.empty()) return {};
  for (const Course::Prize& prize : course.prizes()) {
    if (!missing.contains(prize.record)) continue;
    // A copy, so that the heights forced for one prize don't bind the search for the next.
    Course through = course;
    through.mustTake(prize);
    take(through);
  }
  return flights;
}

}  // namespace flights
