#pragma once

// The domain below which the app's servers lie. The build may set another.
#ifndef WEB_DOMAIN
#define WEB_DOMAIN "quillmoor.example"
#endif

#define QM_WHITELIST \
  "\n\nPlease ensure you have whitelisted *." WEB_DOMAIN ". \n Please note the *. as a subdomain wildcard."
