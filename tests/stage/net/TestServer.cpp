#include "stage/net/TestServer.h"

#include <httplib.h>
#include <openssl/evp.h>
#include <openssl/x509.h>

#include <condition_variable>
#include <mutex>
#include <thread>

namespace stage {

namespace {

// A server whose certificate nobody vouches for.
std::unique_ptr<httplib::Server> selfSigned() {
  EVP_PKEY* key = EVP_EC_gen("P-256");
  X509* certificate = X509_new();
  X509_gmtime_adj(X509_getm_notBefore(certificate), 0);
  X509_gmtime_adj(X509_getm_notAfter(certificate), 3600);
  X509_set_pubkey(certificate, key);
  X509_NAME* name = X509_get_subject_name(certificate);
  X509_NAME_add_entry_by_txt(name, "CN", MBSTRING_ASC, reinterpret_cast<const unsigned char*>("localhost"),
                             -1, -1, 0);
  X509_set_issuer_name(certificate, name);
  X509_sign(certificate, key, EVP_sha256());
  auto server = std::make_unique<httplib::SSLServer>(certificate, key);
  X509_free(certificate);
  EVP_PKEY_free(key);
  return server;
}

}  // namespace

struct TestServer::Parts {
  std::unique_ptr<httplib::Server> server;
  std::string root;
  std::map<std::string, std::string> files;
  std::mutex mutex;
  std::condition_variable changed;
  bool ending = false;
  std::thread thread;
};

TestServer::TestServer(bool safe) : parts_(std::make_unique<Parts>()) {
  parts_->server = safe ? selfSigned() : std::make_unique<httplib::Server>();
  httplib::Server& server = *parts_->server;
  server.set_keep_alive_max_count(1);
  const auto echo = [](const httplib::Request& request, httplib::Response& response) {
    response.set_content(request.method + "\n" + request.target + "\n" +
                             request.get_header_value("Content-Type") + "\n" +
                             request.get_header_value("Cookie") + "\n" + request.body,
                         "text/plain");
  };
  server.Get("/echo", echo)
      .Post("/echo", echo)
      .Put("/echo", echo)
      .Delete("/echo", echo)
      .Options("/echo", echo);
  server.Get(R"(/status/(\d+))", [](const httplib::Request& request, httplib::Response& response) {
    response.status = std::stoi(request.matches[1]);
    response.set_content("status " + request.matches[1].str(), "text/plain");
  });
  server.Get("/go", [](const httplib::Request& request, httplib::Response& response) {
    response.set_redirect(request.get_param_value("to"));
  });
  server.Get("/cookie", [](const httplib::Request&, httplib::Response& response) {
    response.set_header("Set-Cookie", "session=mia; Path=/");
  });
  server.Get("/silent", [parts = parts_.get()](const httplib::Request&, httplib::Response&) {
    std::unique_lock lock(parts->mutex);
    parts->changed.wait(lock, [parts] { return parts->ending; });
  });
  server.Get("/trickle", [](const httplib::Request&, httplib::Response& response) {
    response.set_content_provider(12, "text/plain", [](std::size_t, std::size_t, httplib::DataSink& sink) {
      std::this_thread::sleep_for(std::chrono::milliseconds(100));
      return sink.write(".", 1);
    });
  });
  server.Get("/cut", [](const httplib::Request&, httplib::Response& response) {
    response.set_content_provider(100, "text/plain", [](std::size_t, std::size_t, httplib::DataSink& sink) {
      sink.write("half", 4);
      return false;
    });
  });
  server.Get("/files/(.*)",
             [parts = parts_.get()](const httplib::Request& request, httplib::Response& response) {
               std::lock_guard lock(parts->mutex);
               const auto found = parts->files.find(request.matches[1]);
               if (found == parts->files.end())
                 response.status = 404;
               else
                 response.set_content(found->second, "application/octet-stream");
             });
  int listening = 0;
  server.set_socket_options([&listening](int socket) { listening = socket; });
  const int port = server.bind_to_any_port("127.0.0.1");
  ::listen(listening, 100);
  parts_->root = (safe ? "https://localhost:" : "http://localhost:") + std::to_string(port);
  parts_->thread = std::thread([&server] { server.listen_after_bind(); });
  while (!server.is_running()) std::this_thread::yield();
}

TestServer::~TestServer() {
  {
    std::lock_guard lock(parts_->mutex);
    parts_->ending = true;
  }
  parts_->changed.notify_all();
  parts_->server->stop();
  parts_->thread.join();
}

std::string TestServer::address(const std::string& path) const { return parts_->root + path; }

void TestServer::serve(const std::string& name, const std::string& bytes) {
  std::lock_guard lock(parts_->mutex);
  parts_->files[name] = bytes;
}

}  // namespace stage
