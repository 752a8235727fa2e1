// How the sanitizers look at a test program, whoever starts it.

// Libraries that were loaded stay loaded, so that the leak checker can still name them when it reports.
extern "C" int dlclose(void*) { return 0; }

extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig"; }
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }

// The leak checker itself crashes now and then when it looks into what libraries keep for each thread.
extern "C" const char* __asan_default_options() { return "intercept_tls_get_addr=0"; }

extern "C" const char* __ubsan_default_options() { return "print_stacktrace=1"; }
