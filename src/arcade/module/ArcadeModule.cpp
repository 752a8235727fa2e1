/*
 * Leads an arcade game through its screens by the makers in its ArcadeGame table. The constructor
 * fills the shared ArcadeModuleVO, created() prepares the secret codes, and the main menu opens
 * once the start-up data is complete. Each screen goes through createCurView(), which first clears
 * the popup and the overlays of the screen before. New overlays are then added one by one, each
 * announced by its own lobby event.
 */
#include "arcade/module/ArcadeModule.h"

#include "arcade/play/UIShell.h"
#include "arcade/records/ArcadeSecretCodeVO.h"
#include "arcade/records/SecretCodeUserDataVO.h"
#include "arcade/screens/ArcadeMenuShell.h"
#include "common/records/UserVO.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/SecondTap.h"
#include "common/widgets/text/ArcadeModuleFonts.h"

namespace arcade {

namespace {

void reportMissing(const char* operation) {
  common::QMLogger::error(common::QMError(std::string(operation) + " needs to be overridden!"));
}

}  // namespace

ArcadeModule::ArcadeModule(const ArcadeGame& game) : QMModule(game.lobbyName), game_(game) {
  ArcadeModuleVO& shared = ArcadeModuleVO::getInstance();
  // Comes first, so that it cannot undo the values set below.
  shared.resetVO();
  shared.setGameId(game.id);
  shared.setGameName(game.name);
  // userData is called without a test, so every table must name one, even if the module's own
  // userData() gives none.
  shared.setUserDataStoreKey(game.userData().key());
  shared.setCostPerPlay(game.costPerPlay);
}

void ArcadeModule::created() {
  QMModule::created();
  // Those of the last visit may be left when the launcher took the module away.
  ArcadeSecretCodeVO::getInstance().clearVO();
  initSecretCodeVO();
}

void ArcadeModule::initSecretCodeVO() {
  // A game without this function goes on after the warning.
  if (!game_.initSecretCodeVO) return common::QMLogger::warning("initSecretCodeVO needs to be overriden");
  game_.initSecretCodeVO();
}

void ArcadeModule::loadFonts() {
  QMModule::loadFonts();
  common::ArcadeModuleFonts();
}

void ArcadeModule::startupDataProcessComplete() {
  const int userId = common::UserVO::getInstance().id();
  // The records get the student's id before the main menu is made, as its screens may read them.
  SecretCodeUserDataVO::getInstance().belongTo(userId);
  if (userData()) userData()->belongTo(userId);
  QMModule::startupDataProcessComplete();
  createMainMenuView();
}

void ArcadeModule::createMainMenuView() { openMenu(game_.mainMenu, "createMainMenuView"); }
void ArcadeModule::createHighScoreView() { openMenu(game_.highScore, "createHighScoreView"); }
void ArcadeModule::createInstructionsView() { openMenu(game_.instructions, "createInstructionsView"); }
void ArcadeModule::createSecretCodeView() { openMenu(game_.secretCode, "createSecretCodeView"); }
void ArcadeModule::createLevelSelectView() { openMenu(game_.levelSelect, "createLevelSelectView"); }

void ArcadeModule::openMenu(const ArcadeGame::Menu& menu, const char* operation) {
  // Without a maker it stops before createCurView(), so the present screen and its overlays stay.
  if (!menu.make) return reportMissing(operation);
  common::SecondTap::ignore(stage());
  const stage::Ref<ArcadeMenuShell> view = menu.make();
  // The view has to know its game and background before it is shown. The menu bar follows last,
  // because createCurView() takes the old one away.
  view->setGame(game_, menu.background);
  createCurView(view);
  createMenuUI();
}

// The mediator of each sets it up before the next one comes.
void ArcadeModule::createGameView() {
  // Only play is tested. A missing bar is replaced by UIShell, but a table with play needs a hud
  // too.
  if (!game_.play) return reportMissing("createGameView");
  createCurView(game_.play());
  showOverlay(uiView_, game_.bar ? game_.bar() : ArcadeGame::view<UIShell>(), REGISTER_UI_MEDIATOR);
  showOverlay(hudView_, game_.hud(), REGISTER_HUD_MEDIATOR);
}

void ArcadeModule::createCurView(const stage::Ref<common::QMView>& newView) {
  clearAllPopups();
  // Each slot is emptied before its view leaves the holder, so nothing that asks meanwhile finds
  // the old one. An empty uiView_ also makes isPlaying() false in the menus.
  for (stage::Ref<common::QMView>* overlay : {&menuUIView_, &uiView_, &hudView_})
    if (const stage::Ref<common::QMView> old = std::exchange(*overlay, nullptr))
      curViewHolder->removeChild(old);
  QMModule::createCurView(newView);
}

void ArcadeModule::showMenuUI(const stage::Ref<common::QMView>& view) {
  showOverlay(menuUIView_, view, REGISTER_MENU_UI_MEDIATOR);
}

void ArcadeModule::showOverlay(stage::Ref<common::QMView>& place, const stage::Ref<common::QMView>& view,
                               const char* lobbyEvent) {
  // The slot is filled before the event goes out, so that whoever answers it finds the view
  // through menuUIView(), uiView() or hudView(). An older view in the slot is not removed here;
  // createCurView() has to do that first.
  place = view;
  view->setFlashVarsVO(common::FlashVarsVO::getInstance());
  curViewHolder->addChild(view);
  sendLobbyEvent(lobbyEvent);
}

void ArcadeModule::openPopup(const stage::Ref<common::PopupShell>& popup,
                             const std::vector<PopupAnswer>& answers) {
  // Who has just played may still tap.
  common::SecondTap::ignoreEverywhere(stage());
  popup_.open(popup, popupHolder);
  // Each listener takes its own copy of the action, because the answers need not outlive this
  // call.
  for (const PopupAnswer& answer : answers)
    popup->addEventListener(answer.popupEvent, {this, [this, action = answer.action](stage::Event&) {
                                                  // The popup goes before the action runs; otherwise
                                                  // an action that opens the next popup would lose it
                                                  // at once.
                                                  clearAllPopups();
                                                  action();
                                                }});
}

}  // namespace arcade
