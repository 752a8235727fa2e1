#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace minigames {

// Something that comes and goes in a minigame. While it is destroyed it is hidden, stands still and waits to
// be used again. It shows one picture of its sequence at a time.
class PieceComponent : public common::AnimatedSpriteComponent {
 public:
  bool destroyed() const { return destroyed_; }
  virtual void destroyMe();

  void moveLoop() override {
    if (!destroyed_) move();
  }

 protected:
  void appear(common::SpriteRipper* spriteRipper, std::string_view sequenceName, stage::Point place,
              int frame);
  // One frame of its life.
  virtual void move() {}
  void defaultStateFunc() override {}

 private:
  bool destroyed_ = false;
};

// The first destroyed piece, else a new one, which `add` brings into the game.
template <class Piece, class Add>
stage::Ref<Piece> nextPiece(std::vector<stage::Ref<Piece>>& pieces, Add add) {
  for (const auto& piece : pieces)
    if (piece->destroyed()) return piece;
  const auto piece = stage::make<Piece>();
  pieces.push_back(piece);
  add(piece.get());
  return piece;
}

}  // namespace minigames
