#include "common/questions/TaskModifySentence.h"

#include "common/questions/TaskPictures.h"
#include "common/tools/elements/Action.h"
#include "common/widgets/boxes/HBox.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "common/widgets/text/TextBuilder.h"

namespace common {

namespace {

// For a screen of the design's width.
constexpr double ROW_WIDTH = 720;
constexpr int LABEL_SIZE = 20;

}  // namespace

void TaskModifySentence::setupModifySentence(const std::vector<stage::Ref<ModifySentenceElement>>& elements,
                                             SpriteRipper* spriteRipper, QuestionObject* question) {
  elements_ = elements;
  question_ = question;
  setAnswered(true);
  const auto row = stage::make<HBox>(0, ROW_WIDTH * widthScaleAmount());
  row->applyStyle(QMAlignment::JUSTIFY_LEFT);
  for (const auto& element : elements_) row->addComponent(makeBucket(*element, spriteRipper));
  addComponent(row);
  if (toggles_.size() == 1) {
    activeAction_ = toggles_.front()->action();
    toggles_.front()->toggleOn();
    toggles_.front()->lockMe();
  }
  for (ActionWordElement* word : Action::words(question->body))
    for (const auto& element : elements_)
      if (word->tag() == element->tag()) word->correctAction = element->action();
}

stage::Ref<QMComponent> TaskModifySentence::makeBucket(ModifySentenceElement& element,
                                                       SpriteRipper* spriteRipper) {
  const auto toggle = stage::make<ComprehensionActionToggleButton>(spriteRipper, TaskPictures::ACTION_TOGGLE,
                                                                   element.action());
  toggle->addEventListener(ToggleButtonComponent::TOGGLE_ON, this, &TaskModifySentence::onToggleOn);
  toggle->addEventListener(ToggleButtonComponent::TOGGLE_OFF, this, &TaskModifySentence::onToggleOff);
  toggles_.push_back(toggle);
  const auto bucket = stage::make<VBox>();
  bucket->applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  bucket->addComponent(toggle);
  bucket->addComponent(
      TextBuilder::buildTextLine(element.label, LABEL_SIZE, 0, 0, ComprehensionFonts::QUESTIONS));
  return bucket;
}

void TaskModifySentence::onToggleOn(const stage::Event& event) {
  const auto* chosen = dynamic_cast<const ComprehensionActionToggleButton*>(event.target());
  activeAction_ = chosen->action();
  for (const auto& toggle : toggles_)
    if (toggle != chosen) toggle->toggleOff();
}

void TaskModifySentence::onToggleOff(const stage::Event& event) {
  const auto* toggle = dynamic_cast<const ComprehensionActionToggleButton*>(event.target());
  if (activeAction_ == toggle->action()) activeAction_ = nullptr;
}

void TaskModifySentence::disableActions() {
  activeAction_ = nullptr;
  for (const auto& toggle : toggles_) {
    toggle->overrideCurAnimFrame(0);
    toggle->lockMe();
    toggle->disableMe();
  }
}

void TaskModifySentence::retrieveUserData() {
  for (const auto& element : elements_) {
    std::vector<int> ids;
    for (const ActionWordElement* word : Action::words(question_->body))
      if (word->userAction == element->action()) ids.push_back(word->id());
    std::sort(ids.begin(), ids.end());
    element->userAnswer().setData(ArrayAnswer::ofIds(ids));
  }
  question_->overrideReport = generateReport();
}

std::string TaskModifySentence::generateReport() const {
  std::string before;
  std::string expected;
  std::string given;
  for (const ActionWordElement* word : Action::words(question_->body)) {
    before += word->originalText() + " ";
    expected += word->correctReport() + " ";
    given += word->userReport() + " ";
  }
  before += "\n---\n";
  if (expected == given) return before + "Correct Response: " + given + "\n";
  return before + "Expected: " + expected + "\nResponse: " + given + "\n";
}

}  // namespace common
