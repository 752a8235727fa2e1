#include "arcade/game/QMGameManager.h"
#include "arcade/game/QMSceneManager.h"
#include "bench/Figures.h"
#include "common/records/FlashVarsVO.h"
#include "stage/Runtime.h"

namespace {

using namespace arcade;

constexpr int SPRITES = 150;
constexpr int FRAMES = 120;

// Sheep over a scenery of three layers; every second one of them turns.
class Flock : public QMGameManager {
 public:
  using QMGameManager::QMGameManager;

 private:
  void setupGame() override {
    show("Scenery_Mountain_Static", 0);
    show("Scenery_Mountain_Middleground", 0.4);
    show("Scenery_Mountain_Foreground", 0.6);
    const auto layer = show("CharacterSheepWhite", 1);
    for (int i = 0; i < SPRITES; ++i) {
      sheep_.push_back(stage::make<QMGameEntity>("CharacterSheepWhite"));
      sheep_.back()->setPlace(i % 15 * 85, i / 15 * 75);
      sheep_.back()->play();
      layer->addChild(sheep_.back());
    }
  }
  stage::Ref<QMGameLayer> show(const char* key, double ratio) {
    gameRipper()->rip(stage::Library::instance().find(key), key, "Flock");
    const auto layer = stage::make<QMGameLayer>(ratio, ratio);
    layer->addChild(stage::make<QMGameEntity>(key));
    addLayer(layer);
    return layer;
  }
  void update(double dt) override {
    QMGameManager::update(dt);
    for (std::size_t i = 0; i < sheep_.size(); ++i) {
      sheep_[i]->setX(sheep_[i]->x() + 1);
      if (i % 2 == 0) sheep_[i]->setRotation(sheep_[i]->rotation() + 2);
    }
  }

  std::vector<stage::Ref<QMGameEntity>> sheep_;
};

}  // namespace

// A full arcade game in a window that draws in software.
void measureArcade() {
  setenv("SDL_RENDER_DRIVER", "software", 1);
  common::FlashVarsVO::getInstance().populateVO({.screenResolutionX = 1280, .screenResolutionY = 768});
  stage::StartOptions options = stage::StartOptions::driven();
  options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
  stage::Runtime runtime(options);
  const auto ripper = stage::make<QMGameRipper>();
  const auto game = stage::make<Flock>(ripper);
  game->setup();
  const auto scene = stage::make<QMSceneManager>(ripper);
  runtime.stage().addChild(scene);
  std::vector<double> frames;
  QMCamera camera;
  for (int frame = 0; frame < FRAMES; ++frame)
    frames.push_back(figures::milliseconds([&] {
      game->onUpdateGameManager();
      camera.moveX(2);
      scene->updateCamera(camera);
      scene->updateScene(game->scene());
      runtime.pass(1000.0 / 60);
    }));
  figures::print("a frame of a game with 150 moving sprites", figures::fastest(frames), "ms");
  game->dispose();
  unsetenv("SDL_RENDER_DRIVER");
}
