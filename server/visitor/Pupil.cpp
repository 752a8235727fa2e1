#include "server/visitor/Pupil.h"

#include <httplib.h>
#include <nlohmann/json.hpp>

struct Pupil::Http {
  explicit Http(const std::string& address) : client(address) {
    client.set_keep_alive(true);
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

Answer Pupil::postText(const std::string& path, const std::string& body, const std::string& type) {
  return http_->take(http_->client.Post(path, http_->headers(), body, type));
}

Answer Pupil::remove(const std::string& path) {
  return http_->take(http_->client.Delete(path, http_->headers()));
}

Answer Pupil::saveResult(const std::string& exercise, int correct, int outOf,
                         const std::string& reportToken) {
  const nlohmann::json results{
      {"correct", correct}, {"out_of", outOf}, {"time", 95}, {"report", "cat: cat"}, {"hints", 1}};
  const nlohmann::json data{{"type", "exercise"},
                            {"token", reportToken},
                            {"exercise_key", exercise},
                            {"accomplishments", {{{"exercise_results", results}}}}};
  return post("/api/tablet/v1/accomplishments.json", {{"data", data.dump()}});
}
