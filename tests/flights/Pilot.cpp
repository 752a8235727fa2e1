/*
 * Turns a planned flight into presses of the pointer. The plan is made once, on construction, as
 * one height per frame. Each steer call then finds its place in the plan from how far the flight
 * has come in x, not from a count of calls.
 */
#include "flights/Pilot.h"

#include <algorithm>
#include <stdexcept>

#include "flights/LevelFaults.h"

namespace flights {

using penpen::PenpenFlight;

namespace {

// How many frames he looks ahead.
constexpr int FORESIGHT = 8;

}  // namespace

Pilot::Pilot(int levelNum) {
  const Course course(penpen::LevelConsts::LEVELS_AR[levelNum - 1], clearance(levelNum));
  std::set<size_t> wanted;
  for (const Course::Prize& prize : course.prizes()) wanted.insert(prize.record);
  const std::optional<Flight> flight = findFlight(course, rhythm(levelNum), wanted);
  if (!flight) throw std::runtime_error("no way through level " + std::to_string(levelNum));
  heights_ = flight->heights;
}

void Pilot::steer(driver::User& child, const PenpenFlight& flight) {
  const int frame = int((flight.x - PenpenFlight().x) / flight.xVeloc());
  // Near the end of the plan its last height stays the goal.
  hold(child, presses(flight, heights_[std::min(frame + FORESIGHT, int(heights_.size()) - 1)]));
  child.wait(stage::Loop::STEP);
}

void Pilot::letGo(driver::User& child) { hold(child, false); }

void Pilot::hold(driver::User& child, bool presses) {
  if (presses != isPressed_) presses ? child.press() : child.release();
  isPressed_ = presses;
}

bool Pilot::presses(const PenpenFlight& flight, double height) {
  // At y 300 and yVeloc 2 he expects 316 in eight frames, so a wanted height of 310 gives a press
  // and 320 does not.
  return flight.y + FORESIGHT * flight.yVeloc > height;
}

}  // namespace flights
