/*
 * Takes picture and genre from the metadata's extract, then hands the whole metadata to the base
 * class, which runs with both already set.
 */
#include "app1/launcher/view/components/menus/components/learningmenu/menunodes/CompreExerciseNode.h"

#include "common/tools/StringTool.h"

namespace launcher {

void CompreExerciseNode::populateQuartzData(const stage::Value& metadata) {
  const stage::Value& extract = metadata.get("extract");
  image_ =
      common::StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(extract.get("image").text());
  genre_ = extract.get("genre").text();
  QuartzExerciseNode::populateQuartzData(metadata);
}

}  // namespace launcher
