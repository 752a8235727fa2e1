#include "arcade/play/HUDShell.h"

#include "common/tools/QMLogger.h"

namespace arcade {

namespace {

constexpr double SPACING = 20;
constexpr double ROW_Y = 15;

}  // namespace

HUDShell::HUDShell(std::span<const HUDItem> items) : items_(items) {
  setTakesInput(false);
  setChildrenTakeInput(false);
}

void HUDShell::buildStage() {
  const auto row = stage::make<common::HBox>(SPACING);
  for (const HUDItem& item : items_) {
    if (!item.iconOrLabel) continue;
    const auto component = stage::make<HUDComponent>(spriteRipper.get(), item.iconOrLabel, item.delimiter,
                                                     "0", item.maxValueWidth, item.fontSize);
    components_[item.key] = component;
    row->addComponent(component);
  }
  addComponent(row);
  centreXMC(row);
  alignMCToTop(row, ROW_Y);
}

void HUDShell::update(const stage::Value& values) {
  for (const auto& [key, value] : values.members()) {
    const auto item =
        std::find_if(items_.begin(), items_.end(), [&](const HUDItem& each) { return each.key == key; });
    if (item == items_.end())
      common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", key}});
    else if (const auto component = components_.find(key); component != components_.end())
      component->second->updateValue(item->format(value.toNumber()));
  }
}

}  // namespace arcade
