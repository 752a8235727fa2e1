#include "minigames/breakoutpenguin/BreakoutPenguinView.h"

#include "common/tools/MathConvertor.h"
#include "common/tools/consts/AccomplishmentConsts.h"
#include "common/tools/consts/SoundEffectConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "minigames/breakoutpenguin/Ice.h"
#include "minigames/breakoutpenguin/SideComponent.h"

namespace minigames {

using common::ExerciseAsset;
using common::SoundEffectConsts;
using stage::Point;

namespace {

constexpr ExerciseAsset ASSETS[] = {
    {"assets.breakoutpenguin.Background", ExerciseAsset::BACKGROUND},
    {"Bouncer", ExerciseAsset::CLIP, PaddleComponent::PADDLE_NAME},
    {"assets.breakoutpenguin.Penguin", ExerciseAsset::CLIP, PenguinComponent::PENGUIN_NAME},
    {"Ball", ExerciseAsset::CLIP, BallComponent::BALL_NAME},
    {"Block", ExerciseAsset::CLIP, BlockComponent::BLOCK_NAME},
    {"LeftSide", ExerciseAsset::CLIP, LeftSideComponent::SIDE_NAME},
    {"RightSide", ExerciseAsset::CLIP, RightSideComponent::SIDE_NAME},
};

constexpr common::ExerciseSound SOUNDS[] = {
    {"SFX_BlockHit", SoundEffectConsts::BREAKOUT_PENGUIN_BLOCK_HIT},
    {"SFX_FloorHit", SoundEffectConsts::BREAKOUT_PENGUIN_FLOOR_HIT},
    {"SFX_PaddleHit", SoundEffectConsts::BREAKOUT_PENGUIN_PADDLE_HIT},
};

constexpr Minigame GAME{.accomplishmentName = common::AccomplishmentConsts::NAME_BREAKOUT_PENGUIN,
                        .assetBuilderName = "BreakoutPenguinAssetBuilder",
                        .package = "breakoutpenguin",
                        .assets = ASSETS,
                        .sounds = SOUNDS,
                        .thresholds = {500, 1000, 2000}};

constexpr BlockComponent::Row ROWS[] = {
    {.frame = 0, .width = 87, .height = 40, .points = 10, .blocks = 12, .first = {40, 290}},
    {.frame = 1, .width = 100, .height = 49, .points = 20, .blocks = 10, .first = {65, 244}},
    {.frame = 2, .width = 109, .height = 56, .points = 40, .blocks = 9, .first = {75, 200}},
    {.frame = 3, .width = 142, .height = 67, .points = 80, .blocks = 7, .first = {85, 142}},
    {.frame = 4, .width = 167, .height = 102, .points = 200, .blocks = 6, .first = {100, 60}},
};
// From the first to the last block of a row, in degrees.
constexpr double BEND = 10;

// Flush with the edges of the background, in design units.
constexpr Point LEFT_SIDE{-128, 0};
constexpr Point RIGHT_SIDE{829, 0};

constexpr double STEP = 1.0 / 60;
// Thick enough that the board can't press the ball through.
constexpr double WALL = 200;

// In design units.
constexpr double PADDLE_LEFT_OF_MIDDLE = 100;
constexpr double PADDLE_ABOVE_FLOOR = 140;
constexpr double PENGUIN_ABOVE_PADDLE = 20;
constexpr double PENGUIN_LEFT_OF_PADDLE = 90;

}  // namespace

BreakoutPenguinView::BreakoutPenguinView() : MinigameShell(GAME) {}

void BreakoutPenguinView::buildGame() {
  MinigameShell::buildGame();
  space_->onCollision(ballType_, paddleType_, {this, &BreakoutPenguinView::paddleCollision});
  space_->onCollision(ballType_, floorType_, {this, &BreakoutPenguinView::floorCollision});
  space_->onCollision(blockType_, ballType_, {this, &BreakoutPenguinView::blockCollision});
  for (const BlockComponent::Row& row : ROWS) createBlocks(row);
  createPaddle();
  createWalls();
  createSides();
  createBall();
}

void BreakoutPenguinView::createBlocks(const BlockComponent::Row& row) {
  const double step = BEND / row.blocks;
  double degrees = -BEND / 2;
  Point centre = translatePoint(row.first.x, row.first.y);
  for (int i = 0; i < row.blocks; ++i) {
    const auto block = stage::make<BlockComponent>();
    block->setupBlockBody(spriteRipper, space_, row, centre, common::MathConvertor::degreesToRadians(degrees),
                          blockType_);
    addTo(gameStage(), block);
    ++blocksLeft_;
    degrees += step;
    const double angle = common::MathConvertor::degreesToRadians(degrees);
    centre.x += row.width * scaleAmount() * std::cos(angle);
    centre.y += row.width * scaleAmount() * std::sin(angle);
  }
}

void BreakoutPenguinView::createPaddle() {
  paddle_ = stage::make<PaddleComponent>();
  paddle_->createPaddleBody(spriteRipper, space_,
                            {getStageWidth() / 2.0 - PADDLE_LEFT_OF_MIDDLE * scaleAmount(),
                             getStageHeight() - PADDLE_ABOVE_FLOOR * scaleAmount()},
                            paddleType_);
  addTo(gameStage(), paddle_);
  penguin_ = stage::make<PenguinComponent>();
  penguin_->setupAnimatedSpriteComponent(spriteRipper, PenguinComponent::PENGUIN_NAME);
  penguin_->setY(paddle_->y() - PENGUIN_ABOVE_PADDLE * scaleAmount());
  addTo(gameStage(), penguin_);
  movePenguin();
}

void BreakoutPenguinView::createWalls() {
  const double width = getStageWidth();
  const double height = getStageHeight();
  // From the edge of the screen inwards.
  const double edge = 10 - 10 * scaleAmount();
  createWall({edge - WALL, 0, WALL, height}, SMOOTH_WALL);
  createWall({width - edge, 0, WALL, height}, SMOOTH_WALL);
  createWall({0, edge - WALL, width, WALL}, SMOOTH_WALL);
  stage::Material floor = SMOOTH_WALL;
  floor.elasticity = 0;
  createWall({0, height - edge, width, WALL}, floor)->addTag(floorType_);
}

stage::Ref<stage::Body> BreakoutPenguinView::createWall(const stage::Rectangle& area,
                                                        const stage::Material& material) {
  const auto wall = stage::make<stage::Body>(stage::Body::Type::STATIC);
  const auto box = stage::Shape::rectangle(area);
  box->setMaterial(material);
  wall->add(box);
  space_->add(wall);
  return wall;
}

void BreakoutPenguinView::createSides() {
  const auto left = stage::make<LeftSideComponent>();
  left->createSideBody(spriteRipper, space_, translatePoint(LEFT_SIDE.x, LEFT_SIDE.y));
  addTo(gameStage(), left);
  const auto right = stage::make<RightSideComponent>();
  right->createSideBody(spriteRipper, space_, translatePoint(RIGHT_SIDE.x, RIGHT_SIDE.y));
  addTo(gameStage(), right);
}

void BreakoutPenguinView::createBall() {
  ball_ = stage::make<BallComponent>();
  ball_->setupBallBody(spriteRipper, space_, {getStageWidth() / 2.0, getStageHeight() / 2.0}, ballType_);
  addTo(gameStage(), ball_);
  ball_->startBall();
}

void BreakoutPenguinView::gameLoop() {
  if (isGameOver()) return;
  MinigameShell::gameLoop();
  paddle_->applyForce(xAccel());
  handleKeyboardInput();
  space_->step(STEP);
  movePenguin();
}

void BreakoutPenguinView::movePenguin() {
  const double x = paddle_->x() - PENGUIN_LEFT_OF_PADDLE * scaleAmount();
  x == penguin_->x() ? penguin_->stopMe() : penguin_->moveMe();
  penguin_->setX(x);
}

void BreakoutPenguinView::paddleCollision() {
  ball_->bounce();
  paddle_->bounce();
  soundManager().playSFX(SoundEffectConsts::BREAKOUT_PENGUIN_PADDLE_HIT);
}

void BreakoutPenguinView::blockCollision(const stage::Contact& contact) {
  soundManager().playSFX(SoundEffectConsts::BREAKOUT_PENGUIN_BLOCK_HIT);
  auto* block = contact.a->entity<BlockComponent>();
  if (!block) return;
  addToScore(block->points());
  clearSingleComponent(block, true);
  if (--blocksLeft_ == 0) gameOver();
}

void BreakoutPenguinView::floorCollision() {
  gameOver();
  soundManager().playSFX(SoundEffectConsts::BREAKOUT_PENGUIN_FLOOR_HIT);
}

}  // namespace minigames
