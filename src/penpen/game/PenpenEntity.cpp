/*
 * Shows the penguin's states as frame ranges of one sprite and gives him a round sensor for
 * touching things. His place is set from outside, by the game manager.
 */
#include "penpen/game/PenpenEntity.h"

#include "penpen/pobs/PobEntity.h"

namespace penpen {

namespace {

constexpr double RADIUS = 22;
constexpr stage::Point PICTURE_OFFSET{15, 12};

constexpr int DEFAULT_FRAME_NUM = 1;
constexpr int FLAME_START_FRAME_NUM = 5;
constexpr int FLAME_END_FRAME_NUM = 12;
constexpr int KNOCKED_OUT_START_FRAME_NUM = 16;
constexpr int KNOCKED_OUT_END_FRAME_NUM = 40;

}  // namespace

PenpenEntity::PenpenEntity(stage::Tag penpenCollisionType)
    : QMPhysicsEntity(SPRITE_KEY, nullptr, stage::Body::Type::KINEMATIC) {
  const auto shape = stage::Shape::circle(RADIUS);
  shape->setSensor(true);
  // The groups pair him with the things of a level, which PobEntity defines.
  shape->setGroups(PobEntity::PENPEN_GROUP, PobEntity::POBS_GROUP);
  body()->add(shape);
  body()->addTag(penpenCollisionType);
  setOffset(PICTURE_OFFSET);
}

void PenpenEntity::flameOn() {
  setPlayBackMode(PlayBackMode::YOYO_LOOP);
  play(FLAME_START_FRAME_NUM, FLAME_END_FRAME_NUM);
}

// Also serves as flameOff, so it has to stop either animation before it sets the resting frame.
void PenpenEntity::wakeUpPenpen() {
  pause();
  setFrame(DEFAULT_FRAME_NUM);
}

void PenpenEntity::knockOutPenpen() {
  // flameOn leaves the sprite in a yoyo loop; without this the knock-out would repeat.
  setPlayBackMode(PlayBackMode::FORWARD);
  play(KNOCKED_OUT_START_FRAME_NUM, KNOCKED_OUT_END_FRAME_NUM);
}

}  // namespace penpen
