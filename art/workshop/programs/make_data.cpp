// make_data ART-FOLDER DATA-FOLDER: fills the app's data folder with pictures, sounds and fonts.
#include <cstdio>

#include "workshop/DataFolder.h"

int main(int count, char** arguments) {
  if (count != 3) return std::puts("make_data ART-FOLDER DATA-FOLDER"), 2;
  try {
    workshop::DataFolder(arguments[1], arguments[2]).make();
  } catch (const std::exception& fault) {
    std::fprintf(stderr, "%s\n", fault.what());
    return 1;
  }
}
