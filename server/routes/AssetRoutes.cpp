#include "server/School.h"
#include "server/routes/Routes.h"
#include "server/web/Json.h"
#include "server/web/Refusal.h"

#include <fstream>
#include <iostream>
#include <iterator>
#include <nlohmann/json.hpp>

namespace {

constexpr const char* SPOKEN_LANGUAGE = "en";

Reply sound(School& school, const Request& request, const std::optional<std::string>& text) {
  if (!text || request.part("language") != SPOKEN_LANGUAGE) throw Refusal(404, "There is no such sound.");
  return Reply::sound(school.sounds.sound(*text));
}

Reply spokenText(School& school, const Request& request, const char* group) {
  return sound(school, request, school.texts.text(group, request.part("name")));
}

Reply bookPage(School& school, const Request& request) {
  const std::optional<std::string> page = school.narration.page(request.part("book"), request.part("page"));
  return sound(school, request, page ? std::optional(school.texts.respelt(*page)) : std::nullopt);
}

// The parts of an address are names without a way out of their folder.
Reply picture(const School& school, const std::filesystem::path& address) {
  std::ifstream stream(school.options.served / "support2/global" / address, std::ios::binary);
  if (!stream) throw Refusal(404, "There is no such picture.");
  return Reply::picture({std::istreambuf_iterator<char>(stream), {}});
}

Reply bookPages(const School& school, const Request& request) {
  return picture(school, "1point7/books/bookpages/" + request.part("book") + ".swf");
}

Reply avatarItem(const School& school, const Request& request) {
  return picture(school, "1point5/avatar/" + request.part("type") + "/" + request.part("item") + ".swf");
}

Reply avatarThumb(const School& school, const Request& request) {
  return picture(school, "avatar/thumbs/" + request.part("type") + "/" + request.part("item") + "_thumb.swf");
}

Reply keepNotice(School& school, const Request& request) {
  if (!school.notices.accepts(request.part("project"), request.variable("key"))) {
    throw Refusal(403, "The key is not this project's.");
  }
  const nlohmann::json notice = readJson(request.body);
  if (!notice.is_object()) throw Refusal(400, "The notice is no JSON object.");
  std::cerr << "The app reports " << notice.value("errors", notice).dump() << std::endl;
  const std::string number = std::to_string(school.notices.files.add(request.body));
  const std::string address = "http://127.0.0.1:" + std::to_string(request.port) + "/errors/" + number;
  return Reply::json({{"id", number}, {"url", address}}, 201);
}

}  // namespace

std::vector<Route> assetRoutes(School& school) {
  return {
      {"GET", "/assets/support2/global/1point7/{testFile}", Access::Anybody,
       [](const Request&) { return Reply::text("online"); }},
      {"GET", "/assets/support2/{language}/mp3/{word}.mp3", Access::Anybody,
       [&](const Request& request) {
         return sound(school, request, school.texts.word(request.part("word")));
       }},
      {"GET", "/assets/support2/{language}/1point7/instructions/{name}.mp3", Access::Anybody,
       [&](const Request& request) { return spokenText(school, request, "instructions"); }},
      {"GET", "/assets/support2/{language}/1point7/feedback/{name}.mp3", Access::Anybody,
       [&](const Request& request) { return spokenText(school, request, "feedback"); }},
      {"GET", "/assets/support2/{language}/1point7/books/pageaudio/{book}/{page}.mp3", Access::Anybody,
       [&](const Request& request) { return bookPage(school, request); }},
      {"GET", "/assets/support2/global/1point7/books/bookpages/{book}.swf", Access::Anybody,
       [&](const Request& request) { return bookPages(school, request); }},
      {"GET", "/assets/support2/global/1point5/avatar/{type}/{item}.swf", Access::Anybody,
       [&](const Request& request) { return avatarItem(school, request); }},
      {"GET", "/assets/support2/global/1point7/compre/extracts/{picture}.swf", Access::Anybody,
       [&](const Request& request) {
         return picture(school, "1point7/compre/extracts/" + request.part("picture") + ".swf");
       }},
      {"GET", "/assets/support2/global/avatar/thumbs/{type}/{item}_thumb.swf", Access::Anybody,
       [&](const Request& request) { return avatarThumb(school, request); }},
      {"POST", "/errors/api/v3/projects/{project}/notices", Access::Anybody,
       [&](const Request& request) { return keepNotice(school, request); }},
  };
}
