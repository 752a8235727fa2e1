#pragma once

#include "common/frame/commands/StartupCommand.h"
#include "launcher/App1LauncherJunctionMediator.h"
#include "launcher/App1LauncherMediator.h"

namespace launcher {

// The junction comes first, to hear what the launcher's set-up sends.
using App1LauncherStartupCommand =
    common::StartupCommand<App1Launcher, App1LauncherJunctionMediator, App1LauncherMediator>;

}  // namespace launcher
