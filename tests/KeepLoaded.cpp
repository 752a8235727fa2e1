// Libraries that were loaded stay loaded, so that the leak checker can still name them when it reports.
extern "C" int dlclose(void*) { return 0; }
