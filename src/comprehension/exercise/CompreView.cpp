#include "comprehension/exercise/CompreView.h"

#include <cmath>

#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "common/widgets/text/FteWordComponent.h"
#include "comprehension/popups/PrefacePopup.h"

namespace comprehension {

using common::CompreModuleVO;
using common::FteWordComponent;
using stage::PointerEvent;

namespace {

// In design units
constexpr double LONGEST_TAP = 12;

bool isFieldOrWord(const stage::DisplayObject* object) {
  while (object && !dynamic_cast<const common::IInputText*>(object) &&
         !dynamic_cast<const FteWordComponent*>(object))
    object = object->parent();
  return object;
}

common::FteInputTextComponent* findFreeField(const stage::Container& place) {
  for (int i = 0; i < place.childCount(); ++i) {
    auto* field = dynamic_cast<common::FteInputTextComponent*>(place.childAt(i));
    if (field && !field->userInputted()) return field;
    const auto* inner = field ? nullptr : dynamic_cast<const stage::Container*>(place.childAt(i));
    if (auto* found = inner ? findFreeField(*inner) : nullptr) return found;
  }
  return nullptr;
}

}  // namespace

void CompreView::setup() {
  const CompreModuleVO& exercise = CompreModuleVO::getInstance();
  createBackground(chooseRandomAsset({art("LandscapeBackground1"), art("LandscapeBackground2")}));
  container_ = stage::make<ComprehensionExerciseContainer>();
  container_->setupComponent(spriteRipper);
  addComponent(container_);

  ui_ = stage::make<ComprehensionExerciseUI>();
  ui_->setupComponent(spriteRipper, exercise.outOf());
  componentsAr.push_back(ui_);
  questions().addChild(ui_);
  questions().addEventListener(QuestionManager::EVENT_SELECT_QUESTION, this, &CompreView::awaitTyping);
  awaitTyping();

  showPreface(exercise.extract.get("preface"));
  enable();
}

void CompreView::showPreface(const stage::Value& preface) {
  const auto popup = stage::make<PrefacePopup>();
  if (!popup->setupPrefacePopup(preface, spriteRipper)) return;
  popup->addEventListener(ComprehensionPopup::REMOVE_POPUP, this,
                          [this, popup = popup.get()] { clearSingleComponent(popup, true); });
  addComponent(popup);
}

void CompreView::raiseQuestionPopup(bool raised) {
  container_->swapLayers();
  questions().raiseQuestions(raised);
}

void CompreView::playSound(const stage::Ref<stage::Sound>& sound) {
  if (!sound) return;
  addToVocalPlaylist(sound);
  startPlayingVocalPlaylist();
}

void CompreView::enable() {
  QMView::enable();
  addEventListener(FteWordComponent::PLAY_WORD_REQUESTED, this, &CompreView::onWordTapped);
  addEventListener(PointerEvent::PRESS, this, &CompreView::onPress);
  addEventListener(PointerEvent::CLICK, this, &CompreView::onClick);
}

void CompreView::disable() {
  removeEventListener(FteWordComponent::PLAY_WORD_REQUESTED, this, &CompreView::onWordTapped);
  removeEventListener(PointerEvent::PRESS, this, &CompreView::onPress);
  removeEventListener(PointerEvent::CLICK, this, &CompreView::onClick);
  QMView::disable();
}

void CompreView::awaitTyping() {
  const QuestionComponent* question = questions().getCurQuestion();
  if (!question || question->state() != QuestionComponent::State::UNATTEMPTED) return;
  if (auto* field = findFreeField(*question)) typeInto(field);
}

void CompreView::onWordTapped(const common::CustomEvent& event) {
  sendCustomEvent(PLAY_WORD, event.eventBody());
}

void CompreView::onClick(const PointerEvent& event) {
  const stage::Point way{event.stagePoint().x - pressedAt_.x, event.stagePoint().y - pressedAt_.y};
  if (std::hypot(way.x, way.y) > LONGEST_TAP * scaleAmount()) return;
  if (!isFieldOrWord(dynamic_cast<const stage::DisplayObject*>(event.target()))) hideKeyboard();
}

void CompreView::onInputTextSelected(const common::InputTextEvent& event) {
  ui_->toggleNavigation(false, false, false);
  QMView::onInputTextSelected(event);
}

void CompreView::onInputTextDeselected(const common::InputTextEvent& event) {
  QMView::onInputTextDeselected(event);
  awaitTyping();
}

}  // namespace comprehension
