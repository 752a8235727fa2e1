#include "turtleknock/game/TurtleKnockWaterManager.h"

#include "turtleknock/rules/TurtleKnockGameRules.h"

namespace turtleknock {

using Rules = TurtleKnockGameRules;

namespace {

constexpr stage::Fluid WATER{.density = 1, .viscosity = 4};

stage::Ref<stage::Body> makeGround(const stage::Rectangle& area) {
  const auto body = stage::make<stage::Body>(stage::Body::Type::STATIC, stage::Point{area.x, area.y});
  body->add(stage::Shape::rectangle({0, 0, area.width, area.height}));
  arcade::QMGameManager::space()->add(body);
  return body;
}

}  // namespace

void TurtleKnockWaterManager::setup(const TurtleKnockLayers& layers, const TKWorldSprites& world,
                                    stage::Tag waterCbType) {
  layers.showOfWorld(TKLayer::WATER, world.water, Rules::WATER_Y_POS);
  layers.showOfWorld(TKLayer::SEAWEED, world.seaweed, Rules::SEAWEED_Y_POS);
  layers.showOfWorld(TKLayer::WATER_OVERLAY, world.waterOverlay, Rules::WATER_Y_POS);
  arcade::QMGameManager::addToLayer(layers[TKLayer::WATER_SURFACE], TKSpriteConsts::WATER_SURFACE, 0,
                                    Rules::WATER_SURFACE_Y_POS);

  const auto sea = makeGround(Rules::WATER_BODY);
  sea->shapes().front()->setFluid(WATER);
  sea->addTag(waterCbType);
  makeGround(Rules::SEAFLOOR);
}

}  // namespace turtleknock
