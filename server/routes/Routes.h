#pragma once

#include "server/web/Route.h"

#include <vector>

struct School;

// The tables of everything the app asks of the school, by subject.
std::vector<Route> signInRoutes(School& school);
std::vector<Route> menuRoutes(School& school);
std::vector<Route> questionRoutes(School& school);
std::vector<Route> resultRoutes(School& school);
std::vector<Route> studentRoutes(School& school);
std::vector<Route> taskRoutes(School& school);
std::vector<Route> ownListRoutes(School& school);
std::vector<Route> shopRoutes(School& school);
std::vector<Route> arcadeRoutes(School& school);
std::vector<Route> assetRoutes(School& school);
