#pragma once

// The domain below which the app's servers lie. The build may set another.
#ifndef WEB_DOMAIN
#define WEB_DOMAIN "quillmoor.example"
#endif

#define ALL_WEB_DOMAINS "*." WEB_DOMAIN ". \n Please note the *. as a subdomain wildcard."
#define QM_WHITELIST "\n\nPlease ensure you have whitelisted " ALL_WEB_DOMAINS
