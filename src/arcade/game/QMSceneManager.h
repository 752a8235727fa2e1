#pragma once

#include <set>

#include "arcade/game/QMCamera.h"
#include "arcade/game/QMGameRipper.h"
#include "arcade/game/QMScene.h"
#include "stage/display/Bitmap.h"
#include "stage/display/Container.h"

namespace arcade {

// Draws a scene. Several may draw the same one, each with its own camera; a smaller one takes its pictures
// from a clone of the ripper at its scale.
class QMSceneManager : public stage::Container {
 public:
  explicit QMSceneManager(const stage::Ref<QMGameRipper>& gameRipper, double scale = 1);

  void updateCamera(const QMCamera& camera) { corner_ = {camera.x, camera.y}; }
  void updateScene(const QMScene& scene);
  // The entity of that id is not drawn here.
  void blackListElement(const std::string& entityId) { blackList_.insert(entityId); }

 private:
  struct Element {
    std::shared_ptr<QMScene::Entry> model;
    stage::Ref<stage::Bitmap> object;
    QMGameRipper::Frames frames;
  };
  struct Layer {
    std::shared_ptr<QMScene::Layer> model;
    stage::Ref<stage::Container> object;
    std::vector<Element> elements;
  };

  Layer makeLayer(const std::shared_ptr<QMScene::Layer>& layer) const;
  Element makeElement(const std::shared_ptr<QMScene::Entry>& entry) const;
  void draw(const Element& element, stage::Point corner) const;
  void findWindow();

  stage::Ref<QMGameRipper> gameRipper_;
  double scale_;
  stage::Point corner_;
  // What can be seen of this object.
  stage::Rectangle window_;
  std::set<std::string, std::less<>> blackList_;
  std::vector<Layer> layers_;
};

}  // namespace arcade
