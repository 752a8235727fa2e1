#include "server/visitor/Pupil.h"

#include <httplib.h>
#include <nlohmann/json.hpp>

struct Pupil::Http {
  explicit Http(const std::string& address) : client(address) {
    // A kept connection may be ended just as the next request goes out, and nothing here repeats it.
    client.set_keep_alive(false);
    client.set_tcp_nodelay(true);
    client.set_url_encode(false);
    client.set_read_timeout(60);
  }

  httplib::Headers headers() const {
    return cookie.empty() ? httplib::Headers{} : httplib::Headers{{"Cookie", cookie}};
  }

  Answer take(const httplib::Result& result) {
    if (!result) return {};
    if (const std::string set = result->get_header_value("Set-Cookie"); !set.empty()) {
      cookie = set.substr(0, set.find(';'));
    }
    return {result->status, result->get_header_value("Content-Type"), result->body};
  }

  httplib::Client client;
  std::string cookie;
};

Pupil::Pupil(const std::string& address) : http_(std::make_unique<Http>(address)) {}

Pupil::~Pupil() = default;

Answer Pupil::signIn(const std::string& login, const std::string& password) {
  const auto opened = nlohmann::json::parse(get("/api/tablet/v1/authtoken.json").body, nullptr, false);
  if (opened.is_object()) token_ = opened.value("authtoken", "");
  const Answer answer = post("/api/tablet/v1/sessions.json", {{"login", login}, {"password", password}});
  const auto record = nlohmann::json::parse(answer.body, nullptr, false);
  if (record.is_object()) id_ = record.value("id", 0);
  return answer;
}

Answer Pupil::get(const std::string& path) { return http_->take(http_->client.Get(path, http_->headers())); }

Answer Pupil::post(const std::string& path, Form form) {
  form.insert({{"authenticity_token", token_}, {"user_id", std::to_string(id_)}});
  return http_->take(http_->client.Post(path, http_->headers(), httplib::Params(form.begin(), form.end())));
}

const std::string& Pupil::webToken() {
  if (!webToken_.empty()) return webToken_;
  const Answer answer = get("/api/users/" + std::to_string(id_) + "/jwt");
  return webToken_ = nlohmann::json::parse(answer.body).at("token");
}

Answer Pupil::getWithWebToken(const std::string& path, const std::string& query) {
  return get(path + "?user_id=" + std::to_string(id_) + "&authorization=" + webToken() + query);
}

Answer Pupil::postRecord(const std::string& path, const std::string& members, const std::string& key) {
  nlohmann::json record{{"user_id", id_}, {"authorization", webToken()}};
  record.update(nlohmann::json::parse(members));
  httplib::Headers headers = http_->headers();
  if (!key.empty()) headers.emplace("Idempotency-Key", key);
  return http_->take(http_->client.Post(path, headers, record.dump(), "application/json"));
}

Answer Pupil::postText(const std::string& path, const std::string& body, const std::string& type) {
  return http_->take(http_->client.Post(path, http_->headers(), body, type));
}

Answer Pupil::remove(const std::string& path) {
  return http_->take(http_->client.Delete(path, http_->headers()));
}

Answer Pupil::saveMilestones(const std::string& game, const std::vector<std::string>& milestones,
                             const std::string& reportToken) {
  nlohmann::json entries = nlohmann::json::array();
  for (const std::string& milestone : milestones) entries.push_back({{"milestone", milestone}});
  const nlohmann::json data{{"type", game == "prizewheel" ? "prizeWheel" : "game"},
                            {"token", reportToken},
                            {"name", game},
                            {"accomplishments", entries}};
  return post("/api/tablet/v1/accomplishments.json", {{"data", data.dump()}});
}

Answer Pupil::saveResult(const std::string& exercise, int correct, int outOf, const std::string& reportToken,
                         int seconds) {
  const nlohmann::json results{
      {"correct", correct}, {"out_of", outOf}, {"time", seconds}, {"report", "cat: cat"}, {"hints", 1}};
  const nlohmann::json data{{"type", "exercise"},
                            {"token", reportToken},
                            {"exercise_key", exercise},
                            {"accomplishments", {{{"exercise_results", results}}}}};
  return post("/api/tablet/v1/accomplishments.json", {{"data", data.dump()}});
}
