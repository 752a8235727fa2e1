#include "launcher/requests/QuartzExerciseMetadataProxy.h"

#include <algorithm>

#include "common/records/requests/QuartzExerciseMetadataRequest.h"
#include "common/tools/consts/PopupConsts.h"
#include "launcher/menu/nodes/Exercises.h"

namespace launcher {

namespace {

void describe(const DataMenuNode& folder, const stage::List& exercises) {
  for (const auto& child : folder.childNodes()) {
    auto* exercise = dynamic_cast<QuartzExerciseNode*>(child.get());
    if (!exercise) continue;
    const auto found = std::find_if(exercises.begin(), exercises.end(), [&](const stage::Value& metadata) {
      return metadata.get("id").toText() == exercise->exeID();
    });
    if (found != exercises.end()) exercise->populateQuartzData(*found);
  }
}

}  // namespace

void QuartzExerciseMetadataProxy::requestData(const stage::Ref<DataMenuNode>& folder) {
  stage::List ids;
  for (const auto& child : folder->childNodes())
    if (const auto* exercise = dynamic_cast<ExerciseNode*>(child.get())) ids.push_back(exercise->exeID());
  ask(
      folder, stage::make<common::QuartzExerciseMetadataRequest>(ids),
      [folder](const common::APIRequest& reply) {
        describe(*folder, reply.responseJSON().get("exercises").items());
      },
      "Error loading QUARTZ Exercise Metadata",
      common::PopupConsts::EXERCISE_MENU_LOAD_QUARTZ_METADATA_ERROR);
}

}  // namespace launcher
