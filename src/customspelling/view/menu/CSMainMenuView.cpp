#include "customspelling/view/menu/CSMainMenuView.h"

#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "customspelling/records/CSModuleVO.h"

namespace customspelling {

using common::ButtonComponent;

namespace {

constexpr const char* EDIT_BTN = "CSMainMenuView.EditBtn";
constexpr const char* RESULTS_BTN = "CSMainMenuView.ResultsBtn";
constexpr const char* HELP_BTN = "CSMainMenuView.HelpBtn";

constexpr double TOP_ROW_Y = 54;
constexpr double GRID_Y = 174;
constexpr double NAME_WIDTH = 550;
constexpr double NARROW_NAME_WIDTH = 375;
// The name and its button stand over them.
constexpr int EMPTY_COLUMNS = 3;

}  // namespace

void CSMainMenuView::setupMe() {
  createBackground(art("CSBacking"));
  listSelect_ = stage::make<CSListSelectComponent>();
  listSelect_->setupCSListSelectComponent(spriteRipper);
  addComponent(listSelect_);
  addEventListener(ButtonComponent::CLICK, this, &CSMainMenuView::onClick);
  addEventListener(CSListSelectComponent::LOAD_LIST_INFO, this, &CSMainMenuView::onListWanted);
  addEventListener(CSTutorialManager::REMOVE_ME, this, &CSMainMenuView::removeTutorial);
  enable();
}

void CSMainMenuView::populateListNames() {
  if (!CSModuleVO::getInstance().hasAtLeastOneSpellingList()) return createTutorial();
  const double x = listSelect_->width() / scaleAmount() + CSConsts::UNSCALED_LEFT_MARGIN;
  const double width = unscaledStageWidth() - x - CSConsts::UNSCALED_RIGHT_MARGIN;
  createTopRow(x, width);
  gameGrid_ = stage::make<CSGameGridComponent>();
  gameGrid_->setupCSGameGrid(spriteRipper, width);
  gameGrid_->setPosition({x * scaleAmount(), translateY(GRID_Y)});
  addComponent(gameGrid_);
  enable();
  listSelect_->populateListComponent();
}

void CSMainMenuView::createTopRow(double x, double width) {
  const auto row = stage::make<common::HBox>(0, width);
  for (int i = 0; i < EMPTY_COLUMNS; ++i)
    row->addComponent(stage::make<common::EmptyBox>(CSConsts::UNSCALED_BIG_GAME_ICON_W,
                                                    CSConsts::UNSCALED_BIG_GAME_ICON_H));
  for (const auto& [title, libraryClass] :
       {std::pair{RESULTS_BTN, "CSResultsBtn"}, {HELP_BTN, "CSHelpBtn"}}) {
    spriteRipper->ripButton(art(libraryClass), title);
    const auto button = stage::make<ButtonComponent>();
    button->setupButtonComponent(spriteRipper, title, {}, title);
    row->addComponent(button);
  }
  row->applyStyle(common::QMAlignment::JUSTIFY_LEFT);
  row->setPosition({x * scaleAmount(), translateY(TOP_ROW_Y)});
  addComponent(row);
  editBtn_ = createButton(EDIT_BTN, art("CSEditBtn"));
  editBtn_->setVisible(false);
}

void CSMainMenuView::showList() {
  isListShown_ = true;
  listSelect_->selectCurrentList();
  writeListName(CSModuleVO::getInstance().currentListObj->name(), NAME_WIDTH, NARROW_NAME_WIDTH,
                gameGrid_->x() / scaleAmount());
  placeBehindListName({editBtn_});
  editBtn_->setVisible(true);
  gameGrid_->populateGameScores();
}

void CSMainMenuView::onClick(const stage::Event& event) {
  const auto* button = dynamic_cast<const ButtonComponent*>(event.target());
  if (!button) return;
  if (button->name() == HELP_BTN) return createTutorial();
  if (!isListShown_) return;
  if (button->name() == RESULTS_BTN) sendEvent(LOAD_RESULTS);
  if (button->name() == EDIT_BTN) sendEvent(VIEW_LIST);
}

void CSMainMenuView::createTutorial() {
  if (tutorial_) return;
  tutorial_ = stage::make<CSTutorialManager>();
  addComponent(tutorial_);
  tutorial_->setupCSTutorialManager(spriteRipper, listSelect_->width());
  enable();
}

void CSMainMenuView::removeTutorial() { clearSingleComponent(std::exchange(tutorial_, nullptr), true); }

}  // namespace customspelling
