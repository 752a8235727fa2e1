#include "knocks/Search.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <iostream>
#include <random>

#include "child/players/turtleknock/KnockPlayer.h"
#include "common/tools/QMJson.h"
#include "knocks/Copies.h"
#include "stage/time/Random.h"
#include "turtleknock/records/TKLevelStarCalculator.h"
#include "turtleknock/records/TurtleKnockModuleVO.h"

namespace knocks {

namespace {

using players::KnockPlayer;
using turtleknock::TKLevelLayoutObject;

constexpr double FIRST_ANGLE = 0.5;
constexpr double ANGLE_STEP = 1;
constexpr int ANGLES = 86;
constexpr int BEAM = 4;
constexpr int LUCKY_TRIES = 200;
constexpr int SKILLED_TRIES = 100;
// A shot whose neighbours so far away moved nothing before the first shot is not tried after it.
constexpr int REACH = 3;
constexpr std::size_t MOST_PASSING = 12;
// No further shot is tried after that.
constexpr std::chrono::seconds PATIENCE{45};

// What a copy tells the process that waits for it.
struct Told {
  double points;
  int turtlesLeft;
  int stars;
  bool isPassed;
  bool hasMovedSomething;
  // A bit for each turtle that swims.
  unsigned swimming;
};

void choose(const std::string& levelText) {
  auto& chosen = turtleknock::TurtleKnockModuleVO::getInstance();
  chosen.levelTest = true;
  chosen.worldNum = chosen.levelNum = 1;
  chosen.level = levelText;
}

// Plays one level in many ways, each from where the pieces have come to rest.
class Search {
 public:
  Search(const std::string& levelText, int processes)
      : level_(common::QMJson::parse(levelText)), shots_(int(level_.numOfShots())), processes_(processes) {
    for (const auto& pob : player_->round().dryDynamicPhysEntities())
      if (turtleknock::TKPobKind::isTurtle(pob->itemType())) turtles_.push_back(pob);
  }

  Findings run() {
    Findings findings;
    findings.fault = fault();
    if (!findings.fault.empty()) return findings;
    search(findings);
    if (findings.ofBest.isPassed && !findings.isSteady) polish(findings);
    tryLuck(findings);
    if (findings.isSteady) return findings;
    if (const Shots steady = steadyShots(); !steady.empty()) findings.clumsy = steady;
    return findings;
  }

  std::string fault() const {
    if (!player_->isAtRest()) return "it does not come to rest";
    if (player_->round().points() != 0) return "something falls into the sea by itself";
    for (const auto& pob : player_->round().dryDynamicPhysEntities())
      if (turtleknock::TKPobKind::isTurtle(pob->itemType()) && pob->frame() != 0) return "a turtle is hurt";
    return "";
  }

  Outcome play(const Shots& shots) const {
    const Told told = playToTheEnd(shots);
    return {told.isPassed, told.points, told.stars};
  }

  // Whether the shots pass the level as they are, and half a degree too low and too high.
  bool isSteady(const Shots& shots) const {
    const std::vector<Told> told = playAll({shots, shifted(shots, -0.5), shifted(shots, 0.5)});
    return std::ranges::all_of(told, &Told::isPassed);
  }

  double luck() const {
    Findings findings;
    tryLuck(findings);
    return findings.luck;
  }

  double skill() const {
    constexpr double ERROR = 1;
    Shared<bool> isPassed(SKILLED_TRIES);
    inCopies(SKILLED_TRIES, processes_, [&](int i) {
      stage::Random::instance().seed(i + 1);
      player_->shootAtTurtles(ERROR);
      player_->finish();
      isPassed[i] = player_->isPassed();
    });
    int passed = 0;
    for (int i = 0; i < SKILLED_TRIES; ++i) passed += isPassed[i];
    return double(passed) / SKILLED_TRIES;
  }

  void showFirstShots() {
    Shared<Told> told(ANGLES);
    inCopies(ANGLES, processes_, [&](int i) {
      player_->shoot(FIRST_ANGLE + i * ANGLE_STEP);
      told[i] = tell(*player_);
    });
    for (std::size_t turtle = 0; turtle < turtles_.size(); ++turtle) {
      std::cout << "  " << turtles_[turtle]->x() << "," << turtles_[turtle]->y() << " by";
      for (int i = 0; i < ANGLES; ++i)
        if (told[i].swimming >> turtle & 1) std::cout << " " << FIRST_ANGLE + i * ANGLE_STEP;
      std::cout << "\n";
    }
    std::cout << "  points";
    for (int i = 0; i < ANGLES; ++i)
      if (told[i].points > 0) std::cout << " " << FIRST_ANGLE + i * ANGLE_STEP << ":" << told[i].points;
    std::cout << "\n";
  }

  // Shots that pass the level also when all are aimed half a degree too high or too low: at each step the
  // angle by which the three players together lose the most turtles. Empty when that leads nowhere.
  Shots steadyShots() {
    constexpr int PLAYERS = 3;
    Shots shots;
    while (int(shots.size()) < shots_) {
      const std::vector<double> angles = usefulAngles();
      const int count = int(angles.size());
      Shared<Told> told(PLAYERS * count);
      inCopies(PLAYERS, processes_, [&](int player) {
        const double by = (player - 1) * 0.5;
        player_->shootAll(shifted(shots, by));
        for (int i = 0; i < count; ++i)
          inCopies(1, 1, [&](int) {
            player_->shoot(angles[i] + by);
            told[player * count + i] = tell(*player_);
          });
      });
      const auto turtlesLeft = [&](int i) {
        int left = 0;
        for (int player = 0; player < PLAYERS; ++player) left += told[player * count + i].turtlesLeft;
        return left;
      };
      int best = 0;
      for (int i = 1; i < count; ++i)
        if (turtlesLeft(i) < turtlesLeft(best)) best = i;
      shots.push_back(angles[best]);
      if (turtlesLeft(best) == 0) return shots;
    }
    return {};
  }

 private:
  struct Try {
    Shots shots;
    double worth;
  };

  Told tell(const KnockPlayer& player) const {
    const auto& round = player.round();
    return {round.points(), round.turtlesLeft(), 0, player.isPassed(), false, swimming()};
  }

  Told playToTheEnd(const Shots& shots) const {
    player_->shootAll(shots);
    player_->finish();
    Told told = tell(*player_);
    if (told.isPassed)
      told.stars = turtleknock::TKLevelStarCalculator::calculateLevelStarRating(told.points, level_);
    return told;
  }

  std::vector<Told> playAll(const std::vector<Shots>& all) const {
    Shared<Told> told(all.size());
    inCopies(int(all.size()), processes_, [&](int i) { told[i] = playToTheEnd(all[i]); });
    std::vector<Told> results;
    for (std::size_t i = 0; i < all.size(); ++i) results.push_back(told[i]);
    return results;
  }

  // From the best beginnings on, one shot after the other, until some pass with three stars for sure.
  void search(Findings& findings) {
    std::vector<Try> beginnings{{}};
    std::vector<Try> passing;
    int shotsSincePassed = 0;
    const auto end = std::chrono::steady_clock::now() + PATIENCE;
    for (int shot = 0; shot < shots_ && shotsSincePassed < 3 && std::chrono::steady_clock::now() < end;
         ++shot) {
      const std::vector<double> angles = usefulAngles();
      const int count = int(angles.size());
      const int groups = shot == 0 ? 2 * processes_ : 2;
      Shared<Told> told(beginnings.size() * count);
      inCopies(int(beginnings.size()) * groups, processes_, [&](int task) {
        const int from = task / groups;
        player_->shootAll(beginnings[from].shots);
        const double before = placesOfPieces();
        for (int i = task % groups; i < count; i += groups)
          inCopies(1, 1, [&](int) {
            player_->shoot(angles[i]);
            told[from * count + i] = tell(*player_);
            told[from * count + i].hasMovedSomething = std::abs(placesOfPieces() - before) > 1;
          });
      });
      std::vector<Try> next;
      for (int from = 0; from < int(beginnings.size()); ++from)
        for (int i = 0; i < count; ++i) {
          const Told& here = told[from * count + i];
          if (shot == 0 && here.hasMovedSomething) useful_.push_back(angles[i]);
          Shots shots = beginnings[from].shots;
          shots.push_back(angles[i]);
          // Who aims a little off should get the same turtles.
          const int turtles = here.turtlesLeft;
          const bool isSafe = told[from * count + std::max(0, i - 1)].turtlesLeft == turtles &&
                              told[from * count + std::min(count - 1, i + 1)].turtlesLeft == turtles;
          next.push_back({shots, here.points * (isSafe ? 1 : 0.6)});
          findings.fewestTurtles = std::min(findings.fewestTurtles, turtles);
          if (here.turtlesLeft == 0) passing.push_back(next.back());
        }
      std::ranges::stable_sort(next, std::ranges::greater(), &Try::worth);
      beginnings = different(next);
      if (shot == 0)
        for (const Try& plain : plainShots(angles, told)) passing.push_back(plain);
      std::ranges::stable_sort(passing, std::ranges::greater(), &Try::worth);
      if (passing.size() > MOST_PASSING) passing.resize(MOST_PASSING);
      chooseBest(passing, findings);
      if (findings.isSteady && findings.ofBest.stars == 3) return;
      if (findings.ofBest.stars == 3) ++shotsSincePassed;
    }
  }

  unsigned swimming() const {
    unsigned bits = 0;
    for (std::size_t i = 0; i < turtles_.size(); ++i) bits |= unsigned(turtles_[i]->hasEnteredWater()) << i;
    return bits;
  }

  // One safe shot for each turtle, in either order. Empty when one of them can't be hit at first.
  std::vector<Try> plainShots(const std::vector<double>& angles, Shared<Told>& told) const {
    Shots shots;
    for (std::size_t turtle = 0; turtle < turtles_.size(); ++turtle) {
      int best = 0, length = 0;
      for (int i = 0; i < int(angles.size()); ++i) {
        length = told[i].swimming >> turtle & 1 ? length + 1 : 0;
        if (length <= best) continue;
        best = length;
        if (length == 1) shots.push_back(0);
        shots.back() = angles[i] - (length - 1) * ANGLE_STEP / 2;
      }
      if (best == 0) return {};
    }
    if (int(shots.size()) > shots_) return {};
    return {{shots, 1e9}, {Shots(shots.rbegin(), shots.rend()), 1e9}};
  }

  std::vector<double> usefulAngles() const {
    std::vector<double> angles;
    for (int i = 0; i < ANGLES; ++i) {
      const double angle = FIRST_ANGLE + i * ANGLE_STEP;
      const auto isNear = [&](double useful) { return std::abs(useful - angle) <= REACH; };
      if (useful_.empty() || std::ranges::any_of(useful_, isNear)) angles.push_back(angle);
    }
    return angles;
  }

  double placesOfPieces() const {
    double sum = 0;
    for (const auto& pob : player_->round().dryDynamicPhysEntities())
      if (pob->itemType() != turtleknock::TKPobObject::CANNONBALL) sum += pob->x() + 2 * pob->y();
    return sum;
  }

  static std::vector<Try> different(const std::vector<Try>& sorted) {
    std::vector<Try> chosen;
    for (const Try& each : sorted) {
      const bool isNew = std::ranges::none_of(chosen, [&](const Try& other) {
        return other.worth == each.worth ||
               (std::equal(other.shots.begin(), other.shots.end() - 1, each.shots.begin()) &&
                std::abs(other.shots.back() - each.shots.back()) < 2);
      });
      if (isNew) chosen.push_back(each);
      if (chosen.size() == BEAM) break;
    }
    return chosen;
  }

  static Shots shifted(Shots shots, double by) {
    for (double& shot : shots) shot += by;
    return shots;
  }

  static double worthOf(const Outcome& outcome, bool isSteady) {
    return outcome.points + (isSteady ? 100'000 : 0) + (outcome.stars == 3 ? 200'000 : 0);
  }

  void chooseBest(const std::vector<Try>& passing, Findings& findings) const {
    std::vector<Shots> all;
    for (const Try& each : passing)
      for (const double by : {0., -0.5, 0.5}) all.push_back(shifted(each.shots, by));
    const std::vector<Told> told = playAll(all);
    double best = worthOf(findings.ofBest, findings.isSteady), worst = 1e9;
    for (std::size_t i = 0; i < told.size(); i += 3) {
      if (!told[i].isPassed) continue;
      const bool isSteady = told[i + 1].isPassed && told[i + 2].isPassed;
      const Outcome outcome{true, told[i].points, told[i].stars};
      if (worthOf(outcome, isSteady) > best) {
        best = worthOf(outcome, isSteady);
        findings.best = all[i];
        findings.ofBest = outcome;
        findings.isSteady = isSteady;
      }
      if (told[i].points < worst) {
        worst = told[i].points;
        findings.clumsy = all[i];
      }
    }
  }

  // Moves some of the shots a little.
  void polish(Findings& findings) const {
    std::mt19937 chance(3);
    std::vector<Try> variants;
    for (int i = 0; i < 16; ++i) {
      variants.push_back({findings.best, 0});
      for (double& shot : variants.back().shots) shot += (int(chance() % 5) - 2) / 4.;
    }
    chooseBest(variants, findings);
  }

  void tryLuck(Findings& findings) const {
    std::mt19937 chance(7);
    std::vector<Shots> tries(LUCKY_TRIES, Shots(shots_));
    for (Shots& shots : tries)
      for (double& shot : shots) shot = chance() % 870 / 10.;
    const std::vector<Told> told = playAll(tries);
    for (std::size_t i = 0; i < tries.size(); ++i) {
      if (!told[i].isPassed) continue;
      findings.luck += 1. / LUCKY_TRIES;
      if (told[i].stars < findings.ofBest.stars) findings.clumsy = tries[i];
    }
  }

  TKLevelLayoutObject level_;
  int shots_;
  int processes_;
  std::vector<stage::Ref<turtleknock::TKPobEntity>> turtles_;
  std::vector<double> useful_;
  stage::Ref<KnockPlayer> player_ = stage::make<KnockPlayer>();
};

}  // namespace

std::string faultOf(const std::string& levelText) {
  choose(levelText);
  return Search(levelText, 1).fault();
}

void showFirstShots(const std::string& levelText, int processes) {
  choose(levelText);
  Search(levelText, processes).showFirstShots();
}

Outcome playShots(const std::string& levelText, const Shots& shots) {
  choose(levelText);
  return Search(levelText, 1).play(shots);
}

bool isSteady(const std::string& levelText, const Shots& shots, int processes) {
  choose(levelText);
  return Search(levelText, processes).isSteady(shots);
}

double luckOf(const std::string& levelText, int processes) {
  choose(levelText);
  return Search(levelText, processes).luck();
}

double skillOf(const std::string& levelText, int processes) {
  choose(levelText);
  return Search(levelText, processes).skill();
}

Shots findSteadyShots(const std::string& levelText, int processes) {
  choose(levelText);
  return Search(levelText, processes).steadyShots();
}

Findings findShots(const std::string& levelText, int processes) {
  choose(levelText);
  return Search(levelText, processes).run();
}

}  // namespace knocks
