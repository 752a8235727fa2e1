#include "turtleknock/records/TKLevelStarCalculator.h"
