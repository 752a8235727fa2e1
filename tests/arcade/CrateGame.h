#pragma once

#include "arcade/game/QMKeyboardDevice.h"
#include "arcade/game/QMMouseDevice.h"
#include "arcade/game/QMPhysicsEntity.h"
#include "arcade/play/GameShell.h"
#include "arcade/play/HUDShell.h"
#include "common/tools/MathTools.h"
#include "stage/input/Keys.h"
#include "stage/library/Library.h"

namespace arcade {

// A small game for trials of the kit: crates fall on a raft. A tap or the space bar drops the next one; the
// game is over when three have fallen into the sea.
class CrateGameManager : public QMGameManager {
 public:
  static constexpr const char* GAME_OVER = "CrateGame.GameOver";  // the score
  static constexpr const char* SCORE = "score";
  static constexpr const char* LOST = "lost";
  static constexpr const char* DROP = "drop";

  using QMGameManager::QMGameManager;

  void drop(double x) {
    const auto crate = add("Crate", stage::Body::Type::DYNAMIC, x, 60);
    crate->setRotation(common::MathTools::randomNumber(0, 40));
    crates_.push_back(crate);
    addHUDEvent(SCORE, static_cast<int>(crates_.size()));
  }

 protected:
  void setupGame() override {
    QMGameManager::setupGame();
    for (const char* key : {"Crate", "Raft", "TK_World01_Cloud01", "CharacterSheepWhite"})
      gameRipper()->rip(stage::Library::instance().find(key), key, "CrateGame");
    addToLayer(obtainLayer(sky_, 0.3), "TK_World01_Cloud01", 150, 130);
    addToLayer(obtainLayer(world_), "CharacterSheepWhite", 1050, 380)->play();
    add("Raft", stage::Body::Type::STATIC, width() / 2, 600);
    addHUDEvent(SCORE, 0);
    addHUDEvent(LOST, 0);
    drop(width() / 2);
  }

  void update(double dt) override {
    if (isOver_) return;
    QMGameManager::update(dt);
    for (const auto& crate : std::vector(crates_))
      if (crate->y() > height() + 100) lose(crate);
  }

  void onUIEvent(const std::string& key, const stage::Value& body) override {
    if (key == DROP) drop(body.toNumber());
  }

 private:
  stage::Ref<QMPhysicsEntity> add(const char* key, stage::Body::Type type, double x, double y) {
    const auto entity = stage::make<QMPhysicsEntity>(key, nullptr, type);
    const auto shape = stage::Shape::box(std::max(20., entity->width()), std::max(20., entity->height()));
    shape->setMaterial(stage::Material::wood());
    entity->body()->add(shape);
    world_->addChild(entity);
    entity->setPlace(x, y);
    return entity;
  }
  void lose(QMPhysicsEntity* crate) {
    crate->markForDeletion();
    std::erase(crates_, crate);
    addHUDEvent(LOST, ++lost_);
    isOver_ = lost_ == 3;
    if (isOver_) sendCustomEvent(GAME_OVER, static_cast<int>(crates_.size()));
  }

  stage::Ref<QMGameLayer> sky_;
  stage::Ref<QMGameLayer> world_;
  std::vector<stage::Ref<QMPhysicsEntity>> crates_;
  int lost_ = 0;
  bool isOver_ = false;
};

class CrateInputState : public QMInputState {
 public:
  explicit CrateInputState(const stage::Ref<QMGameManager>& manager) : QMInputState(manager) {
    whitelistKey(stage::keys::SPACE);
  }
  void execute(const std::vector<QMInputEntry>& entries) override {
    QMInputState::execute(entries);
    if (mouseWasClicked() || isKeyReleased(stage::keys::SPACE))
      gameManager<CrateGameManager>()->drop(getMouseUp().value_or(stage::Point{640, 0}).x);
  }
};

// Shows the game twice, the second time small in a corner.
class CrateGameView : public GameShell {
 public:
  static constexpr double MAP_SCALE = 0.15;

  QMCamera& gameCamera() { return *camera; }
  bool isPaused() const { return pausedFromQuitPopup(); }

 protected:
  void initGameManager() override {
    setGameManager(stage::make<CrateGameManager>(gameRipper));
    GameShell::initGameManager();
  }
  void initInputManager() override {
    GameShell::initInputManager();
    inputManager->addDevice(stage::make<QMKeyboardDevice>(stage()));
    inputManager->addDevice(stage::make<QMMouseDevice>(inputLayer));
    inputState = stage::make<CrateInputState>(gameManager());
  }
  void renderScene() override {
    GameShell::renderScene();
    if (!gameManager()) return;
    if (!map_) {
      map_ = stage::make<QMSceneManager>(gameRipper->clone(MAP_SCALE), MAP_SCALE);
      map_->setPlace(20, 80);
      addChild(map_);
    }
    map_->updateScene(gameManager()->scene());
  }

 private:
  stage::Ref<QMSceneManager> map_;
};

class CrateHUDView : public HUDShell {
 public:
  CrateHUDView() : HUDShell(ITEMS) {}

 protected:
  void ripSprites() override { spriteRipper->ripSprite(art("UiHUDIconTime"), "Icon"); }

 private:
  static constexpr HUDItem ITEMS[] = {
      {.key = CrateGameManager::SCORE, .iconOrLabel = "Crates"},
      {.key = CrateGameManager::LOST, .iconOrLabel = "Icon", .delimiter = "x"}};
};

}  // namespace arcade
