#include "sheepbounce/game/SheepBounceGameManager.h"

#include <cmath>

#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeConsts.h"
#include "common/tools/MathTools.h"
#include "common/tools/sound/SoundManager.h"
#include "sheepbounce/assets/SheepBounceAssets.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"
#include "stage/time/Random.h"

namespace sheepbounce {

using arcade::SecretCodeConsts;
using common::MathTools;
using stage::Body;
using stage::Point;
using stage::Shape;
using A = SheepBounceAssets;

namespace {

// Also the push of a bounce.
constexpr double GRAVITY = 2000;
constexpr double SPIN = 10000;
constexpr Point SPLIT_PUSH{200, -3000};
constexpr double FASTEST_INTO_BOUNCER = 1000;

constexpr double GROUND_HEIGHT = 40;
constexpr double SHADOW_HEIGHT = 45;
constexpr double BOUND_THICKNESS = 50;
constexpr double CEILING_Y = -232;

constexpr const char* LEFT_PAD = "bouncePadLeft";
constexpr const char* RIGHT_PAD = "bouncePadRight";
constexpr double PAD_WIDTH = 73;
constexpr double PAD_HEIGHT = 768;
constexpr double PAD_ABOVE_BOTTOM = 23;

constexpr stage::Rectangle USER_BIT{0, 0, 50, 2};
constexpr Point USER_BIT_FROM_POINTER{-20, -30};
constexpr Point USER_BIT_PARKED{-100, -100};
// Below a character's middle the bar surely meets its body.
constexpr double SURE_TAP = 10;

double chance() { return stage::Random::instance().next(); }

PlayerEntity& characterOf(const stage::Ref<Body>& body) { return *body->entity<PlayerEntity>(); }

}  // namespace

SheepBounceGameManager::SheepBounceGameManager(const stage::Ref<arcade::QMGameRipper>& gameRipper)
    : QMGameManager(gameRipper),
      allTimeHighScore_(static_cast<int>(SheepBounceUserDataVO::getInstance().allTimeHighScore())) {}

void SheepBounceGameManager::setupGame() {
  createSpace({0, GRAVITY});
  addHUDEvent(ALL_TIME_HIGH_SCORE, allTimeHighScore_);
  addHUDEvent(TIME, remainingTime_);
  addHUDEvent(CURRENT_HIGH_SCORE, currentHighScore_);
  addHUDEvent(CURRENT_SCORE, currentScore_);
  A::ripSprites(*gameRipper(), playerCharacter_.libraryClass, playerCharacter_.shadowScale);
  A::precacheSounds();
  createLayers();
  createBounds();
  createSidePads();
  createUserBit();
  listenToContacts();
  // So deep in the floor that it touches it in the first step.
  const auto first = createCharacter(0, height() - GROUND_HEIGHT - playerCharacter_.kind->feetY + 1);
  first->setX((width() - first->width()) / 2);
  startItemCycle();
}

void SheepBounceGameManager::createLayers() {
  addToLayer(obtainLayer(bgLayer_), A::ASSET_SHEEPBOUNCE_GAME_BG)
      ->setFrame(static_cast<int>(MathTools::randomNumber(0, 1)));
  obtainLayer(staticEntitiesLayer_);
  obtainLayer(midLayer_);
  obtainLayer(gameLayer_);
}

void SheepBounceGameManager::createBounds() {
  // It is smooth: friction at the ceiling and a wall would hold a character in the corner.
  createBound({0, CEILING_Y, width(), BOUND_THICKNESS})
      ->shapes()
      .front()
      ->setMaterial({.dynamicFriction = 0, .staticFriction = 0});
  createBound({0, height() - GROUND_HEIGHT, width(), BOUND_THICKNESS})->addTag(floor_);
  for (const double x : {-BOUND_THICKNESS, width()})
    createBound({x, CEILING_Y, BOUND_THICKNESS, height() + 300});
}

stage::Ref<Body> SheepBounceGameManager::createBound(const stage::Rectangle& area) {
  const auto bound = stage::make<Body>(Body::Type::STATIC);
  bound->add(Shape::rectangle(area));
  space()->add(bound);
  return bound;
}

void SheepBounceGameManager::createSidePads() {
  const double x = PAD_WIDTH / 2 + BOUNCE_PADS_INDENT;
  createSidePad(LEFT_PAD, x, 0);
  createSidePad(RIGHT_PAD, width() - x, 180);
}

void SheepBounceGameManager::createSidePad(const char* id, double x, double rotation) {
  const auto pad = stage::make<arcade::QMPhysicsEntity>(A::ASSET_SHEEPBOUNCE_BOUNCEPAD, nullptr,
                                                        Body::Type::KINEMATIC, id);
  pad->body()->add(Shape::box(PAD_WIDTH, PAD_HEIGHT));
  pad->body()->addTag(bumper_);
  pad->setPlace(x, height() - pad->height() / 2 - PAD_ABOVE_BOTTOM);
  pad->setRotation(rotation);
  staticEntitiesLayer_->addChild(pad);
}

void SheepBounceGameManager::createUserBit() {
  userInput_ = stage::make<Body>(Body::Type::KINEMATIC);
  const auto bar = Shape::rectangle(USER_BIT);
  bar->setSensor(true);
  userInput_->add(bar);
  userInput_->addTag(user_);
  space()->add(userInput_);
}

void SheepBounceGameManager::listenToContacts() {
  using Game = SheepBounceGameManager;
  space()->onSensor(character_, user_, {this, &Game::onBounce});
  space()->onCollision(character_, floor_, {this, &Game::onLanding});
  space()->onCollision(character_, bumper_, {this, &Game::onSidePad});
  space()->onSensor(character_, bouncer_, {this, &Game::onBouncer});
  space()->onSensor(character_, star_, {this, &Game::onStar});
  space()->onSensor(character_, multiCharacter_, {this, &Game::onMultiSheep});
}

stage::Ref<PlayerEntity> SheepBounceGameManager::createCharacter(double x, double y) {
  const auto character = stage::make<PlayerEntity>(*playerCharacter_.kind);
  character->body()->addTag(character_);
  character->setPlace(x, y);
  gameLayer_->addChild(character);
  const auto shadow = stage::make<Shadow>(character, height() - SHADOW_HEIGHT);
  midLayer_->addChild(shadow);
  character->setShadow(shadow);
  characters_.push_back(character);
  return character;
}

void SheepBounceGameManager::updateUserBit(double x, double y) {
  userInput_->setPosition({x + USER_BIT_FROM_POINTER.x, y + USER_BIT_FROM_POINTER.y});
}

void SheepBounceGameManager::tapWithUserBit(double x, double y) {
  for (const auto& character : characters_)
    if (std::abs(x - character->x()) <= character->width() / 2 &&
        std::abs(y - character->y()) <= character->height() / 2)
      y = std::max(y, character->y() + SURE_TAP);
  updateUserBit(x, y);
}

void SheepBounceGameManager::onMouseUp() { userInput_->setPosition(USER_BIT_PARKED); }

void SheepBounceGameManager::update(double dt) {
  if (timerFinished_) return;
  updateTime();
  if (!timerFinished_) updateItems();
  QMGameManager::update(dt);
}

void SheepBounceGameManager::updateTime() {
  if (remainingTime_ == 0) {
    if (++overtimeCounter_ == OVERTIME_AMOUNT) loseUserBit();
    return;
  }
  if (++gameTimer_ % 60 != 0) return;
  addHUDEvent(TIME, --remainingTime_);
  gameFinished();
}

void SheepBounceGameManager::loseUserBit() {
  space()->remove(userInput_);
  overtimeCompleted = true;
}

void SheepBounceGameManager::startItemCycle() {
  randomItemTimer_ = 0;
  randomItemTimeMarker_ = static_cast<int>(MathTools::randomNumber(MIN_TIMER_DURATION, MAX_TIMER_DURATION));
}

void SheepBounceGameManager::updateItems() {
  if (++randomItemTimer_ < randomItemTimeMarker_) return;
  generateRandomItem();
  startItemCycle();
}

void SheepBounceGameManager::generateRandomItem() {
  enum { STAR_UP_TO = 3, BOUNCER, MULTI_SHEEP };
  const auto isOn = [](const char* code) {
    return arcade::ArcadeSecretCodeVO::getInstance().isCodeEnabled(code);
  };
  const int kind = isOn(SecretCodeConsts::SHEEP_ALL_BOUNCERS_CODE)    ? BOUNCER
                   : isOn(SecretCodeConsts::SHEEP_ALL_MULTIBALL_CODE) ? MULTI_SHEEP
                   : isOn(SecretCodeConsts::SHEEP_ALL_POINTS_PICKUPS_CODE)
                       ? STAR_UP_TO
                       : static_cast<int>(MathTools::randomNumber(0, MULTI_SHEEP));
  if (kind == BOUNCER) return addItem(stage::make<Bouncer>(), bouncer_, 150, width() - 130);
  if (kind == MULTI_SHEEP) {
    const auto item = stage::make<MultiSheep>();
    const double margin = std::floor(120 + item->width());
    return addItem(item, multiCharacter_, margin, width() - margin);
  }
  const auto type = static_cast<PointsPickup::Type>(MathTools::randomNumber(0, PointsPickup::TYPE_GREEN));
  addItem(stage::make<PointsPickup>(type), star_, 120, width() - 100);
}

void SheepBounceGameManager::addItem(const stage::Ref<InteractableItem>& item, stage::Tag tag, double left,
                                     double right) {
  item->body()->addTag(tag);
  item->setPlace(left + chance() * (right - left), 100 + chance() * (height() - 240));
  gameLayer_->addChild(item);
}

std::vector<stage::Ref<InteractableItem>> SheepBounceGameManager::items() const {
  std::vector<stage::Ref<InteractableItem>> items;
  for (const auto& entity : gameLayer_->entities())
    if (auto* item = dynamic_cast<InteractableItem*>(entity.get())) items.emplace_back(item);
  return items;
}

void SheepBounceGameManager::onBounce(const Contact& contact) {
  PlayerEntity& character = characterOf(contact.a);
  soundManager().playSFX(A::SFX_BOING);
  character.bouncing();
  keepOffSidePads(character);

  // The further to one side of the bar's end, the more sideways it flies.
  const Point bar = userInput_->position();
  const Point way{character.x() - bar.x, character.y() - (bar.y - (character.height() / 2 - 20))};
  const double distance = std::hypot(way.x, way.y);
  const double aside = distance > 0 ? GRAVITY * way.x / distance : 0;

  contact.a->setVelocity({contact.a->velocity().x, 0});
  contact.a->applyImpulse({aside, -GRAVITY});
  contact.a->applyAngularImpulse(aside > 0 ? SPIN : -SPIN);
  addScore(BOUNCE_SCORE);
  allPlayersOnGround_ = false;
}

void SheepBounceGameManager::keepOffSidePads(PlayerEntity& character) const {
  constexpr double NEAR = 78, STEP = 10;
  const double reach = NEAR + character.width() / 2;
  if (character.x() >= width() - reach)
    character.setX(character.x() - STEP);
  else if (character.x() < reach)
    character.setX(character.x() + STEP);
}

void SheepBounceGameManager::onLanding(const Contact& contact) {
  PlayerEntity& character = characterOf(contact.a);
  const bool isLast = characters_.size() == 1;
  if (std::exchange(firstCharacterFloorHit_, false)) {
    character.standUp();
  } else {
    soundManager().playSFX(A::SFX_GROUND_HIT);
    if (isLast) {
      resetScore();
      character.groundHit();
    } else {
      character.stopMovement();
    }
  }
  if (isLast) {
    allPlayersOnGround_ = true;
    return gameFinished();
  }
  character.meGoBoomNow();
  contact.a->clearTags();
  std::erase(characters_, &character);
}

void SheepBounceGameManager::onSidePad(const Contact& contact) {
  soundManager().playSFX(A::SFX_BUMPER);
  auto* pad = contact.b->entity<arcade::QMPhysicsEntity>();
  const double inwards = pad->id() == LEFT_PAD ? 1 : -1;
  contact.a->applyImpulse({inwards * GRAVITY / 2, -GRAVITY});
  pad->setPlayBackMode(arcade::QMGameEntity::PlayBackMode::FORWARD);
  pad->play(2, 4);
}

void SheepBounceGameManager::onBouncer(const Contact& contact) {
  soundManager().playSFX(A::SFX_BOUND_HIT);
  characterOf(contact.a).bouncing();
  contact.b->entity<Bouncer>()->hasBeenCollected();
  const Point velocity = contact.a->velocity();
  contact.a->setVelocity({velocity.x, std::clamp(velocity.y, -FASTEST_INTO_BOUNCER, 0.)});
  contact.a->applyImpulse({0, -GRAVITY});
}

void SheepBounceGameManager::onStar(const Contact& contact) {
  soundManager().playSFX(A::SFX_STAR_HIT);
  auto* star = contact.b->entity<PointsPickup>();
  star->hasBeenCollected();
  addScore(star->points());
}

void SheepBounceGameManager::onMultiSheep(const Contact& contact) {
  soundManager().playSFX(A::SFX_MULTISHEEP);
  contact.b->entity<MultiSheep>()->hasBeenCollected();

  PlayerEntity& one = characterOf(contact.a);
  const double size = one.width();
  const double least = 80 + size / 2 + BOUNCE_PADS_INDENT;
  const double most = width() - size - 100 - BOUNCE_PADS_INDENT;
  double x = std::trunc(one.x() - size / 2);
  if (x < least)
    x = std::trunc(least + 10);
  else if (x > most)
    x = std::trunc(most);
  one.setX(x);
  const auto other = createCharacter(x + size, one.y());

  for (PlayerEntity* each : {&one, other.get()}) each->body()->setVelocity({});
  other->body()->setAngularVelocity(-one.body()->angularVelocity());
  other->body()->applyImpulse(SPLIT_PUSH);
  one.body()->applyImpulse({-SPLIT_PUSH.x, SPLIT_PUSH.y});
}

void SheepBounceGameManager::addScore(int points) {
  currentScore_ += points;
  addHUDEvent(CURRENT_SCORE, currentScore_);
  if (currentScore_ <= currentHighScore_) return;
  currentHighScore_ = currentScore_;
  addHUDEvent(CURRENT_HIGH_SCORE, currentHighScore_);
  if (currentHighScore_ <= allTimeHighScore_) return;
  allTimeHighScore_ = currentHighScore_;
  addHUDEvent(ALL_TIME_HIGH_SCORE, allTimeHighScore_);
}

void SheepBounceGameManager::resetScore() {
  currentScore_ = 0;
  addHUDEvent(CURRENT_SCORE, currentScore_);
}

void SheepBounceGameManager::gameFinished() {
  if (timerFinished_ || remainingTime_ > 0 || !allPlayersOnGround_) return;
  timerFinished_ = true;
  gameLayer_->markAllEntitiesForDeletion();
  midLayer_->markAllEntitiesForDeletion();
  sendCustomEvent(GAME_COMPLETE, stage::Record{{"highScore", currentHighScore_}});
}

}  // namespace sheepbounce
