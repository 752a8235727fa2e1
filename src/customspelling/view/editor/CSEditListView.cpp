#include "customspelling/view/editor/CSEditListView.h"

#include "common/records/FlashVarsVO.h"
#include "common/tools/StringTool.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/sound/SoundManager.h"
#include "customspelling/records/CSConsts.h"
#include "customspelling/records/CSDraft.h"
#include "customspelling/records/CSModuleVO.h"
#include "stage/input/Keys.h"
#include "stage/time/Clock.h"
#include "stage/time/Timers.h"

namespace customspelling {

using common::ButtonComponent;
using common::StringTool;
using Grid = CSAddedWordsGridComponent;

namespace {

constexpr const char* INPUT = "CSEditListView.InputText_SeqNameBase";
constexpr const char* ADD_WORD_BTN = "CSEditListView.AddWordBtn";
constexpr const char* SAVE_BTN = "CSEditListView.SaveBtn";
constexpr const char* DELETE_BTN = "CSEditListView.DeleteBtn";
constexpr const char* BACK_BTN = "CSEditListView.BackBtn";
constexpr const char* RENAME_BTN = "CSEditListView.RenameBtn";
constexpr const char* PANEL = "CSWordMonsterPanelComponent.Panel";

// In design units.
constexpr double NAME_WIDTH = 650;
constexpr double NARROW_NAME_WIDTH = 550;
constexpr double TOP_BTN_Y = 54;
constexpr stage::Point NOTE_PLACE = {532, 180};
constexpr double MONSTER_SIZE = 0.5;
constexpr stage::Point NARROW_MONSTER_PLACE = {830, 640};
constexpr double MONSTER_MARGIN = 30;
constexpr stage::Point PANEL_FROM_MONSTER = {-612, -15};

// ms. A line that answers sooner is not worth a word.
constexpr double PATIENCE = 400;
// Nobody has read a warning, or means a second press on Add, so soon.
constexpr double TOO_SOON = 800;

bool isJustNow(double time) { return time > 0 && stage::Clock::instance().now() - time < TOO_SOON; }

constexpr char DELETE_KEY = '\b';

}  // namespace

void CSEditListView::precacheSoundEffects() {
  CSView::precacheSoundEffects();
  static constexpr common::ExerciseSound SOUNDS[] = {
      {"SFX_WordMonsterMunch", CSWordMonsterComponent::MUNCH_SOUND}};
  soundManager().addToSFXLibrary(SOUNDS);
}

// ---- Building

void CSEditListView::setupMe() {
  list_ = CSModuleVO::getInstance().currentListObj;
  // All that matters stands above the keyboard.
  allowMouseControlledStageSliding = false;
  createBackground(art("CSBacking"));
  createButton(BACK_BTN, art("CSBackBtn"), CSConsts::UNSCALED_LEFT_MARGIN, TOP_BTN_Y);
  renameBtn_ = createButton(RENAME_BTN, art("CSRenameBtn"));
  if (list_->isNewList())
    createNewListPieces();
  else
    deleteBtn_ = createButton(DELETE_BTN, art("CSDeleteBtn"));
  updateLabel();
  createGrid();
  addEventListener(ButtonComponent::CLICK, this, &CSEditListView::onClick);
  enable();
  if (list_->isNewList()) sendEvent(SHOW_EDIT_LIST_NAME_POPUP);
}

void CSEditListView::createNewListPieces() {
  createInput({INPUT, "CSAddWordInput_Default", "CSAddWordInput_FocusIn", {-18, -11}}, ENTER_YOUR_WORD,
              {48, 185});
  createButton(ADD_WORD_BTN, art("CSAddWordBtn"), 332, 174);
  alignMCToRight(createButton(SAVE_BTN, art("CSSaveBtn"), 0, TOP_BTN_Y), CSConsts::UNSCALED_RIGHT_MARGIN);
  note_ = stage::make<CSNoteComponent>();
  note_->setupCSNoteComponent(spriteRipper);
  note_->setPosition(translatePoint(NOTE_PLACE.x, NOTE_PLACE.y));
  addComponent(note_);
  createWordMonster();
}

void CSEditListView::createWordMonster() {
  wordMonster_ = stage::make<CSWordMonsterComponent>();
  wordMonster_->setupWordMonsterComponent(spriteRipper, MONSTER_SIZE,
                                          translatePoint(NARROW_MONSTER_PLACE.x, NARROW_MONSTER_PLACE.y));
  if (!flashVarsVO->isSkinnyAspectRatio()) alignMCToRight(wordMonster_, MONSTER_MARGIN);

  spriteRipper->ripSprite(art("CSWordMonsterPanel"), PANEL);
  panel_ = stage::make<CSWordMonsterPanelComponent>();
  panel_->setupCSWordMonsterPanelComponent(spriteRipper, PANEL,
                                           {wordMonster_->x() + PANEL_FROM_MONSTER.x * scaleAmount(),
                                            wordMonster_->y() + PANEL_FROM_MONSTER.y * scaleAmount()});
  addComponent(panel_);
  addComponent(wordMonster_);
}

void CSEditListView::createGrid() {
  grid_ = stage::make<Grid>();
  grid_->setupCSAddedWordsGridComponent(spriteRipper, list_->isNewList());
  grid_->setPosition(placeOnGround(30, 260));
  addComponent(grid_);
  for (const auto& word : list_->words()) grid_->addWord(word->word());
  if (!wordMonster_) return;
  grid_->reachMonsterAt(wordMonster_->x());
  addEventListener(Grid::WORD_MONSTER_OPEN_MOUTH, this, [this] { wordMonster_->openMouth(); });
  addEventListener(Grid::WORD_MONSTER_CLOSE_MOUTH, this, [this] { wordMonster_->closeMouth(); });
  addEventListener(Grid::WORD_MONSTER_EAT, this, &CSEditListView::onWordEaten);
  addEventListener(Grid::SLIDE_UP_WORD_MONSTER_PANEL, this, &CSEditListView::slideUpPanel);
  // The monster sits behind the keyboard.
  addEventListener(Grid::WORD_CARRIED_OFF, this, &CSEditListView::hideKeyboard);
  addEventListener(Grid::REFUSED_WORD_TAPPED, this,
                   [this](const stage::Event& event) { correct(common::CustomEvent::bodyOf(event).text()); });
}

void CSEditListView::enable() {
  CSView::enable();
  if (input()) typeInto(input());
}

void CSEditListView::updateLabel() {
  writeListName(list_->name(), NAME_WIDTH, NARROW_NAME_WIDTH);
  centreListName();
  if (deleteBtn_)
    placeBehindListName({renameBtn_, deleteBtn_});
  else
    placeBehindListName({renameBtn_});
  if (grid_) showWordMonsterHint();
}

void CSEditListView::onClick(const stage::Event& event) {
  const auto* button = dynamic_cast<const ButtonComponent*>(event.target());
  if (!button) return;
  if (button->name() == BACK_BTN)
    return sendEvent(list_->isNewList() && !isSaved() ? SHOW_CANCEL_QUERY : LOAD_MAIN_MENU);
  if (isUnderWay()) return sendEvent(SAVE_MUST_WAIT);
  if (button->name() == ADD_WORD_BTN) submitInput();
  if (button->name() == SAVE_BTN) save();
  if (button->name() == RENAME_BTN) sendEvent(SHOW_EDIT_LIST_NAME_POPUP);
  if (button->name() == DELETE_BTN) sendEvent(SHOW_DELETE_LIST_QUERY);
}

// ---- Typing

void CSEditListView::appendCharacterToCurInputTextComponent(const std::string& character) {
  // The return key counts when it is let go. Who types fast has gone on to the next word by then.
  if (isKeyDown(stage::keys::RETURN)) {
    keysForNextWord_ += character;
    return;
  }
  clearTheWay();
  CSView::appendCharacterToCurInputTextComponent(character);
}

void CSEditListView::deleteLastCharacterFromCurInputTextComponent() {
  if (isKeyDown(stage::keys::RETURN))
    keysForNextWord_ += DELETE_KEY;
  else
    CSView::deleteLastCharacterFromCurInputTextComponent();
}

void CSEditListView::keyboardReturnPressed() {
  CSView::keyboardReturnPressed();
  for (const char key : std::exchange(keysForNextWord_, {})) {
    if (key == DELETE_KEY)
      deleteLastCharacterFromCurInputTextComponent();
    else
      appendCharacterToCurInputTextComponent({key});
  }
}

void CSEditListView::defaultKeyboardReturnFunc() {
  if (input() && (input()->isSelected() || !input()->isEmpty())) submitInput();
}

void CSEditListView::centreOnText(double relativeYPosOfInputText) {
  CSView::centreOnText(relativeYPosOfInputText);
  if (hearsKeys()) grid_->makeRoomForKeyboard(true);
}

void CSEditListView::closingKeyboard() {
  CSView::closingKeyboard();
  grid_->makeRoomForKeyboard(false);
}

// ---- Adding words

void CSEditListView::submitInput() {
  if (!isUnderWay() && takeWord()) lookUpNext();
}

bool CSEditListView::takeWord() {
  const std::string typed = input()->isEmpty() ? "" : input()->text();
  // The second press of a small finger, or another try with words that could not be looked up.
  if (typed.empty() && (isJustNow(enteredAt_) || !grid_->nextToLookUp().empty())) return true;
  note_->clearWarning();
  const std::string word = StringTool::removePunctuationFromStartAndEnd(typed);
  if (const char* fault = findFault(word)) {
    refuse(fault);
    return false;
  }
  grid_->addWord(word, Grid::Standing::LOOKED_UP);
  enteredAt_ = stage::Clock::instance().now();
  input()->write("");
  selectInput();
  return true;
}

const char* CSEditListView::findFault(const std::string& word) const {
  if (word.empty()) return WARNING_PLEASE_ENTER_A_WORD;
  if (StringTool::containsWhiteSpace(word)) return WARNING_SPACES_NOT_ALLOWED;
  if (StringTool::containsADigit(word)) return WARNING_DIGITS_NOT_ALLOWED;
  if (grid_->isWordInList(word)) return WARNING_ALREADY_IN_LIST;
  if (grid_->numOfWords() >= CSConsts::MAX_WORDS_PER_LIST) return WARNING_TOO_MANY_WORDS;
  return nullptr;
}

void CSEditListView::lookUpNext() {
  if (!lookedUp_.empty()) return;
  lookedUp_ = grid_->nextToLookUp();
  if (!lookedUp_.empty()) {
    stage::Timers::instance().callLater(PATIENCE, {this, &CSEditListView::tellThatItWaits});
    return sendCustomEvent(VALIDATE_WORD, lookedUp_);
  }
  note_->clearWaiting();
  if (!savesWhenAllIsKnown_) return;
  giveUpSaving();
  save();
}

void CSEditListView::tellThatItWaits() {
  if (!lookedUp_.empty() && !savesWhenAllIsKnown_) note_->tellThatItWaits();
}

void CSEditListView::addValidatedWordToGrid(const std::string& spelling) {
  const std::string word = std::exchange(lookedUp_, {});
  // The monster may have eaten it meanwhile.
  if (grid_->isLookedUp(word)) {
    // The school may spell it as one that is there already.
    if (grid_->takeIntoList(word, spelling)) {
      list_->addWord(spelling);
      CSDraft::keep(*list_);
    } else {
      giveBack(word, WARNING_ALREADY_IN_LIST);
    }
  }
  lookUpNext();
}

void CSEditListView::handleInvalidWord() {
  const std::string word = std::exchange(lookedUp_, {});
  if (grid_->isLookedUp(word)) giveBack(word, WARNING_INVALID_WORD);
  lookUpNext();
}

// The others are tried again with the next word.
void CSEditListView::handleFailedCheck() {
  const std::string word = std::exchange(lookedUp_, {});
  giveUpSaving();
  note_->clearWaiting();
  if (grid_->isLookedUp(word) && isFieldFree()) correct(word);
}

// ---- Refused words

bool CSEditListView::isFieldFree() const {
  return input()->isEmpty() && input()->enabled() && !grid_->isDragging();
}

void CSEditListView::giveBack(const std::string& word, const char* warning) {
  if (!isFieldFree()) {
    grid_->refuse(word);
    giveUpSaving();
    return note_->warn(warning);
  }
  correct(word);
  refuse(warning);
}

// What was being typed waits in its place.
void CSEditListView::correct(const std::string& word) {
  const std::string typed = input()->isEmpty() ? "" : input()->text();
  grid_->removeWord(word);
  if (!typed.empty()) grid_->addWord(typed, Grid::Standing::REFUSED);
  input()->write(word);
  selectInput();
}

void CSEditListView::refuse(const char* warning) {
  refused_ = input()->isEmpty() ? "" : input()->text();
  refusedAt_ = stage::Clock::instance().now();
  giveUpSaving();
  note_->warn(warning);
  selectInput();
}

void CSEditListView::clearTheWay() {
  if (!isJustNow(refusedAt_) || input()->isEmpty() || input()->text() != refused_) return;
  if (grid_->numOfWords() >= CSConsts::MAX_WORDS_PER_LIST) return;
  grid_->addWord(refused_, Grid::Standing::REFUSED);
  input()->write("");
}

// ---- Saving

// What is still in the field counts. Once it was refused, the list is saved without it.
void CSEditListView::save() {
  if (isSaved()) return sendEvent(LOAD_MAIN_MENU);
  if (!input()->isEmpty() && input()->text() != refused_ && !takeWord()) return;
  if (!grid_->nextToLookUp().empty()) {
    savesWhenAllIsKnown_ = true;
    sendEvent(SAVE_MUST_WAIT);
    return lookUpNext();
  }
  if (list_->words().size() < CSConsts::MIN_WORDS_PER_LIST) return note_->warn(WARNING_TOO_FEW_WORDS);
  sendEvent(CREATE_LIST);
}

void CSEditListView::giveUpSaving() {
  if (std::exchange(savesWhenAllIsKnown_, false)) sendEvent(SAVE_WAITS_NO_MORE);
}

// ---- The monster

void CSEditListView::onWordEaten(const common::CustomEvent& event) {
  list_->removeWord(event.eventBody().text());
  CSDraft::keep(*list_);
  note_->clearWarning();
  wordMonster_->eat();
}

void CSEditListView::showWordMonsterHint() {
  if (std::exchange(hasNotShownHintYet_, false)) slideUpPanel();
}

void CSEditListView::slideUpPanel() {
  if (panel_ && !wordMonster_->isEating()) panel_->slideUp();
}

}  // namespace customspelling
