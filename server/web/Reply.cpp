/*
 * Builds replies for the kinds of content the school sends, all through one helper that sets
 * status, type and body and leaves session, sent and dropped at their defaults.
 */
#include "server/web/Reply.h"

#include <nlohmann/json.hpp>

namespace {

Reply reply(int status, const char* type, std::string body) {
  Reply made;
  made.status = status;
  made.type = type;
  made.body = std::move(body);
  return made;
}

}  // namespace

Reply Reply::json(const nlohmann::json& value, int status) {
  // Bytes that are not valid UTF-8 become the replacement character; in its default mode dump
  // would throw on them.
  return reply(status, "application/json",
               value.dump(-1, ' ', false, nlohmann::json::error_handler_t::replace));
}

Reply Reply::xml(std::string document) { return reply(200, "text/xml; charset=utf-8", std::move(document)); }

Reply Reply::text(std::string text, int status) {
  return reply(status, "text/plain; charset=utf-8", std::move(text));
}

Reply Reply::sound(std::string mp3) { return reply(200, "audio/mpeg", std::move(mp3)); }

Reply Reply::picture(std::string svg) { return reply(200, "image/svg+xml", std::move(svg)); }
