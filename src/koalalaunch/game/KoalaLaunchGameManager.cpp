#include "koalalaunch/game/KoalaLaunchGameManager.h"

#include <cmath>
#include <numbers>

#include "common/tools/MathTools.h"
#include "common/tools/QMLogger.h"
#include "koalalaunch/game/FruitExplosion.h"
#include "koalalaunch/terrain/TerrainTools.h"
#include "stage/time/Random.h"

namespace koalalaunch {

using common::MathTools;
using stage::Body;
using stage::Point;
using stage::Shape;
using Sprites = KoalaLaunchSpriteConsts;

namespace {

constexpr const char* RIPPER_KEY = "DefaultGameRipper";

constexpr arcade::QMGameRipper::Sprite SPRITES[] = {
    {"assets.koalalaunch.Background", Sprites::BACKGROUND},
    {"Koala", Sprites::KOALA},
    {"OrangeFruit", Sprites::ORANGE},
    {"RedFruit", Sprites::RED},
    {"PurpleFruit", Sprites::PURPLE},
    {"GreenFruit", Sprites::GREEN},
    {"Tree", Sprites::TREE},
    {"Shooter", Sprites::SHOOTER},
    {"Sling", Sprites::SLING},
    {"Explosion", Sprites::EXPLOSION},
};

constexpr double TERRAIN_WIDTH = 1400;
constexpr std::uint32_t TERRAIN_COLOUR = 0x004F00;

constexpr Point TREE_IN_GROUND{25, 25};
constexpr double SHOOTER_RIGHT = 924;
constexpr double SHOOTER_IN_GROUND = 5;
constexpr Point SLING_ON_SHOOTER{32, 5};
constexpr double STEEPEST_UP = -1.15;
constexpr double STEEPEST_DOWN = 1.3;

constexpr int ROWS = 10;
constexpr int COLUMNS = 10;
constexpr double FIRST_COLUMN = 100;
constexpr double BETWEEN_FRUITS = 50;
constexpr double LAST_COLUMN = FIRST_COLUMN + (COLUMNS - 1) * BETWEEN_FRUITS;
constexpr double SPECIAL_FRUIT = 0.95;

constexpr double KOALA_RADIUS = 20;
constexpr double FALLEN_ALPHA = 0.5;

bool isSpecial() { return stage::Random::instance().next() >= SPECIAL_FRUIT; }

// Its outline closed by a straight base. A line hides the seam between two pieces.
stage::Ref<stage::Container> drawingOf(const PointLine& line) {
  const auto drawing = stage::make<stage::Container>();
  const double base = line.lastPoint().y;
  for (std::size_t i = 1; i < line.points().size(); ++i) {
    const Point& from = line.points()[i - 1];
    const Point& to = line.points()[i];
    drawing->graphics().fill({{from, to, {to.x, base}, {from.x, base}}}, TERRAIN_COLOUR);
    if (i > 1) drawing->graphics().line(from, {from.x, base}, 2, TERRAIN_COLOUR);
  }
  return drawing;
}

}  // namespace

void KoalaLaunchGameManager::setupGame() {
  QMGameManager::setupGame();
  listen();
  gameRipper()->ripArray(SPRITES, RIPPER_KEY);
  addToLayer(obtainLayer(backgroundLayer_), Sprites::BACKGROUND);
  obtainLayer(sceneryLayer_);
  obtainLayer(gameLayer_);
  const auto tree = addToLayer(*sceneryLayer_, Sprites::TREE);
  tree->setPlace(TREE_IN_GROUND.x, height() - tree->height() + TREE_IN_GROUND.y);
  setupTerrain();
  generateLauncher();
  setupTargets(tree->y());
}

void KoalaLaunchGameManager::listen() {
  using Game = KoalaLaunchGameManager;
  space()->onBreak(fruitConstraint_, {this, &Game::onGoalFruitScored});
  space()->onBreak(bombConstraint_, {this, &Game::onBombActivate});
  space()->onBreak(dropConstraint_, {this, &Game::onDropActivate});
  space()->onCollision(goalTarget_, terrain_, {this, &Game::onGoalFruitFell});
}

void KoalaLaunchGameManager::setupTerrain() {
  terrainLine_ = TerrainTools::generateFractalTerrainLine(TERRAIN_WIDTH, 4, 10, 2);
  const Point size{terrainLine_.width(), terrainLine_.height()};
  gameRipper()->ripManualObject(drawingOf(terrainLine_), Sprites::TERRAIN, RIPPER_KEY);
  const auto ground = stage::make<arcade::QMPhysicsEntity>(Sprites::TERRAIN, nullptr, Body::Type::STATIC);
  for (const auto& piece : Shape::pieces(terrainLine_.points())) ground->body()->add(piece);
  ground->body()->moveShapes({-size.x / 2, -size.y / 2});
  ground->body()->addTag(terrain_);
  ground->setPlace(size.x / 2 + TERRAIN_OFFSET_X, height() - size.y / 2);
  sceneryLayer_->addChild(ground);
}

double KoalaLaunchGameManager::getNormalTerrainY(double x) const {
  return height() - terrainLine_.height() + terrainLine_.heightAtX(x - TERRAIN_OFFSET_X);
}

void KoalaLaunchGameManager::generateLauncher() {
  sling_ = stage::make<KoalaSling>();
  obtainLayer(launcherLayer_).addChild(sling_);
  const auto shooter = addToLayer(*launcherLayer_, Sprites::SHOOTER);
  const double x = SHOOTER_RIGHT - shooter->width();
  shooter->setPlace(x, getNormalTerrainY(x) - shooter->height() + SHOOTER_IN_GROUND);
  sling_->setPlace(shooter->x() + SLING_ON_SHOOTER.x, shooter->y() + SLING_ON_SHOOTER.y);
}

void KoalaLaunchGameManager::setupTargets(double treeY) {
  for (int row = 0; row < ROWS; ++row)
    for (int column = 0; column < COLUMNS; ++column)
      generateTarget(FIRST_COLUMN + column * BETWEEN_FRUITS, treeY + row * BETWEEN_FRUITS);
}

void KoalaLaunchGameManager::generateTarget(double x, double y) {
  const bool isRed = isSpecial();
  const bool isPurple = !isRed && isSpecial();
  const auto fruit = stage::make<FruitTarget>(isRed      ? Sprites::RED
                                              : isPurple ? Sprites::PURPLE
                                                         : Sprites::ORANGE,
                                              Point{x, y});
  fruit->constraint()->addTag(isRed ? bombConstraint_ : isPurple ? dropConstraint_ : fruitConstraint_);
  if (!isRed && !isPurple) {
    fruit->body()->addTag(goalTarget_);
    ++goalCount_;
  }
  space()->add(fruit->anchor());
  space()->add(fruit->constraint());
  gameLayer_->addChild(fruit);
}

std::vector<stage::Ref<FruitTarget>> KoalaLaunchGameManager::fruits() const {
  std::vector<stage::Ref<FruitTarget>> fruits;
  for (const auto& entity : gameLayer_->entities())
    if (auto* fruit = dynamic_cast<FruitTarget*>(entity.get())) fruits.emplace_back(fruit);
  return fruits;
}

void KoalaLaunchGameManager::startLaunch(double x, double y) {
  if (std::hypot(x - sling_->x(), y - sling_->y()) < sling_->maxLength()) launcherActive_ = true;
}

void KoalaLaunchGameManager::dragLaunch(double x, double y) {
  if (!launcherActive_) return;
  const Point pull{x - sling_->x(), y - sling_->y()};
  const double angle = std::atan2(pull.y, pull.x);
  if (!MathTools::inRange(angle, STEEPEST_UP, STEEPEST_DOWN)) return;
  launchAngle_ = angle;
  sling_->drawSling(angle * 180 / std::numbers::pi, std::hypot(pull.x, pull.y));
}

void KoalaLaunchGameManager::attemptLaunch() {
  if (!std::exchange(launcherActive_, false) || !launchAngle_) return;
  const double speed = sling_->power() * MAX_KOALA_POWER;
  makeKoala({sling_->x(), sling_->y()}, {speed * std::cos(*launchAngle_), speed * std::sin(*launchAngle_)});
  sling_->snapBack();
}

void KoalaLaunchGameManager::makeKoala(Point place, Point velocity) {
  const auto koala = stage::make<arcade::QMPhysicsEntity>(Sprites::KOALA);
  koala->body()->add(Shape::circle(KOALA_RADIUS));
  koala->setPlace(place.x, place.y);
  koala->body()->setVelocity(velocity);
  gameLayer_->addChild(koala);
}

void KoalaLaunchGameManager::onGoalFruitScored() {
  addHUDEvent(GOAL_COUNT, --goalCount_);
  common::QMLogger::debug("There are " + std::to_string(goalCount_) + " edible fruit remaining");
}

void KoalaLaunchGameManager::onBombActivate(const stage::Joint& joint) {
  auto* bomb = joint.entity<FruitTarget>();
  const Point centre = bomb->body()->position();
  generateExplosion(centre);
  for (const auto& body : space()->bodiesInCircle(centre, BOMB_POWER)) {
    const Point way{body->position().x - centre.x, body->position().y - centre.y};
    const double push = (BOMB_POWER - std::hypot(way.x, way.y)) / BOMB_POWER;
    if (push > 0 && body != bomb->body()) body->applyImpulse({way.x * push, way.y * push}, body->position());
  }
  bomb->markForDeletion();
}

void KoalaLaunchGameManager::generateExplosion(Point place) {
  const auto explosion = stage::make<FruitExplosion>();
  explosion->setPlace(place.x, place.y);
  gameLayer_->addChild(explosion);
  explosion->play();
}

void KoalaLaunchGameManager::onDropActivate() {
  makeKoala({MathTools::randomNumber(FIRST_COLUMN, LAST_COLUMN), -10});
}

void KoalaLaunchGameManager::onGoalFruitFell(const stage::Contact& contact) {
  contact.a->entity<FruitTarget>()->setAlpha(FALLEN_ALPHA);
}

}  // namespace koalalaunch
