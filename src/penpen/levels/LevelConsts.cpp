#include "penpen/levels/LevelConsts.h"

#include "penpen/levels/ALL_GOLD.h"
#include "penpen/levels/ALL_SILVER_REWARD.h"
#include "penpen/levels/ARCHES.h"
#include "penpen/levels/BIG_JELLYFISH.h"
#include "penpen/levels/DEAD_END.h"
#include "penpen/levels/EASY_DOES_IT.h"
#include "penpen/levels/FUEL_LESSON.h"
#include "penpen/levels/GETTING_TRICKY.h"
#include "penpen/levels/JELLYFISH_INTRO.h"
#include "penpen/levels/LONG_ROCKY_ROAD.h"
#include "penpen/levels/MINEFIELD.h"
#include "penpen/levels/MISTS.h"
#include "penpen/levels/ROCK_INTRO.h"
#include "penpen/levels/SIDE_WINDER.h"
#include "penpen/levels/SNAKE.h"
#include "penpen/levels/STEPS.h"

namespace penpen {

const std::array<Level, 16> LevelConsts::LEVELS_AR = {
    EASY_DOES_IT,    SIDE_WINDER,     FUEL_LESSON, GETTING_TRICKY, STEPS,         ALL_SILVER_REWARD,
    JELLYFISH_INTRO, DEAD_END,        SNAKE,       MINEFIELD,      BIG_JELLYFISH, ALL_GOLD,
    ROCK_INTRO,      LONG_ROCKY_ROAD, ARCHES,      MISTS};

}  // namespace penpen
