#pragma once

#include "app1/launcher/view/mediators/App1LauncherJunctionMediator.h"
#include "app1/launcher/view/mediators/App1LauncherMediator.h"
#include "common/specialcontroller/StartupCommand.h"

namespace launcher {

// The junction comes first, to hear what the launcher's set-up sends.
using App1LauncherStartupCommand =
    common::StartupCommand<App1Launcher, App1LauncherJunctionMediator, App1LauncherMediator>;

}  // namespace launcher
