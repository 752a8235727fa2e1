#pragma once

#include <map>

#include "common/tools/ObjectPool.h"
#include "penpen/levels/LevelConsts.h"
#include "penpen/pobs/PobEntity.h"
#include "stage/physics/Contact.h"

namespace penpen {

class PenpenGameManager;

// Brings the things of a level on stage before the penguin gets there, takes them back behind him, and tells
// the game manager, which owns it, what he touches.
class PenpenPobManager : public stage::Object {
 public:
  PenpenPobManager(PenpenGameManager& gameManager, stage::Tag penpenCollisionType);

  // Levels count from 1.
  void setupNewLevel(int levelNum);
  // The same level from its beginning.
  void reset();
  // With the way that the penguin has gone in this frame.
  void update(double deltaX);

  void enterSlowmo();
  void exitSlowmo();

 private:
  using Pool = common::ObjectPool<PobEntity>;

  void resetBackstagePobObjects();
  void checkForSecretCodeOverride();
  void createPools();
  void clearPools();
  void spawn(const common::PobObject& record);
  void returnEntityToPool(PobEntity* entity);
  void pobInteraction(const stage::Contact& contact);

  PenpenGameManager& gameManager_;
  stage::Tag pobCollisionType_;
  stage::Ref<arcade::QMGameLayer> pobsLayer_;

  Level originalLevel_;
  // This round's records, and how many of them have come on stage.
  std::vector<common::PobObject> backstagePobObjects_;
  std::size_t numSpawned_ = 0;

  // By sprite key.
  std::map<std::string, Pool> pools_;
  std::vector<stage::Ref<PobEntity>> onStageEntities_;
  // They leave in the next frame.
  std::vector<stage::Ref<PobEntity>> dyingEntities_;

  // What stands left of it has come on stage.
  double stagePrepX_ = 0;
};

}  // namespace penpen
