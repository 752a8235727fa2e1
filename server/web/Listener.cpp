#include "server/web/Listener.h"

#include "server/web/Refusal.h"
#include "server/web/Text.h"

#include <httplib.h>

#include <iostream>

namespace {

constexpr std::size_t LONGEST_ADDRESS = 2048;
constexpr std::size_t LONGEST_BODY = 1 << 20;
constexpr int REQUESTS_PER_CONNECTION = 100000;
// An idle connection holds a thread for as long; many of them would keep the test file waiting.
constexpr int SECONDS_PER_IDLE_CONNECTION = 1;
constexpr int MOST_SOCKETS = 4096;
// The library's own 5 make a class that arrives at once wait for seconds.
constexpr int WAITING_CONNECTIONS = 1024;

std::string sessionCookie(const httplib::Request& http) {
  for (const std::string& pair : split(http.get_header_value("Cookie"), ';')) {
    const std::size_t start = pair.find_first_not_of(' ');
    if (start != std::string::npos && pair.compare(start, 8, "session=") == 0) return pair.substr(start + 8);
  }
  return {};
}

Request readRequest(const httplib::Request& http, std::string body) {
  const std::size_t mark = std::min(http.target.find('?'), http.target.size());
  Request request;
  request.method = http.method == "HEAD" ? "GET" : http.method;
  request.path = http.target.substr(0, mark);
  request.variables =
      formVariables(std::string_view(http.target).substr(std::min(mark + 1, http.target.size())));
  const std::string type = http.get_header_value("Content-Type");
  if (type.starts_with("application/x-www-form-urlencoded")) request.variables.merge(formVariables(body));
  if (type.starts_with("application/json")) request.variables.merge(jsonVariables(body));
  request.body = std::move(body);
  request.session = sessionCookie(http);
  request.repeatKey = http.get_header_value("Idempotency-Key");
  request.port = http.local_port;
  request.peerPort = http.remote_port;
  return request;
}

// The port of this machine at one end of a connection: getsockname for the own end, getpeername for the
// other.
int portOf(int socket, int (*end)(int, sockaddr*, socklen_t*)) {
  sockaddr_in address{};
  socklen_t size = sizeof address;
  const bool found =
      end(socket, reinterpret_cast<sockaddr*>(&address), &size) == 0 && address.sin_family == AF_INET;
  return found ? ntohs(address.sin_port) : 0;
}

// Shuts down the connections whose named end is at that port.
void hangUp(int (*end)(int, sockaddr*, socklen_t*), int port, int direction) {
  for (int socket = 3; socket < MOST_SOCKETS; ++socket) {
    if (portOf(socket, end) == port) shutdown(socket, direction);
  }
}

void writeReply(const Reply& reply, int peerPort, httplib::Response& http) {
  if (reply.dropped) return hangUp(getpeername, peerPort, SHUT_RDWR);
  http.status = reply.status;
  if (!reply.session.empty()) {
    http.set_header("Set-Cookie", "session=" + reply.session + "; Path=/; HttpOnly; SameSite=Strict");
  }
  if (reply.sent >= 1) return http.set_content(reply.body, reply.type);
  const std::size_t sent = static_cast<std::size_t>(reply.sent * static_cast<double>(reply.body.size()));
  http.set_content_provider(
      reply.body.size(), reply.type,
      [body = reply.body, sent](std::size_t offset, std::size_t, httplib::DataSink& sink) {
        return offset < sent && sink.write(body.data() + offset, sent - offset);
      });
}

}  // namespace

struct Listener::Http {
  httplib::Server server;
  socket_t socket = INVALID_SOCKET;
};

Listener::Listener(Handler handler, int threads) : http_(std::make_unique<Http>()), threads_(threads) {
  httplib::Server& server = http_->server;
  server.set_tcp_nodelay(true);
  server.set_keep_alive_max_count(REQUESTS_PER_CONNECTION);
  server.set_keep_alive_timeout(SECONDS_PER_IDLE_CONNECTION);
  server.set_payload_max_length(LONGEST_BODY);
  server.set_socket_options([this](socket_t socket) {
    const int yes = 1;
    http_->socket = socket;
    setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
  });
  server.set_pre_routing_handler([](const httplib::Request& http, httplib::Response& reply) {
    if (http.target.size() <= LONGEST_ADDRESS) return httplib::Server::HandlerResponse::Unhandled;
    reply.status = 414;
    return httplib::Server::HandlerResponse::Handled;
  });
  const auto reply = [handler = std::move(handler)](const httplib::Request& http, httplib::Response& response,
                                                    std::string body) {
    Request request = readRequest(http, std::move(body));
    writeReply(ask(handler, request), request.peerPort, response);
  };
  const auto replyWithBody = [reply](const httplib::Request& http, httplib::Response& response,
                                     const httplib::ContentReader& read) {
    std::string body;
    const bool hasBody = http.has_header("Content-Length") || http.has_header("Transfer-Encoding");
    const bool whole = !hasBody || read([&](const char* data, std::size_t size) {
      body.append(data, size);
      return body.size() <= LONGEST_BODY;
    });
    if (whole) reply(http, response, std::move(body));
  };
  server.Get("[^]*", [reply](const httplib::Request& http, httplib::Response& response) {
    reply(http, response, {});
  });
  server.Post("[^]*", replyWithBody);
  server.Delete("[^]*", replyWithBody);
}

Listener::~Listener() { close(); }

int Listener::open(int port) {
  httplib::Server& server = http_->server;
  const bool bound =
      port == 0 ? (port = server.bind_to_any_port("127.0.0.1")) > 0 : server.bind_to_port("127.0.0.1", port);
  if (!bound) throw std::runtime_error("port " + std::to_string(port) + " is taken");
  listen(http_->socket, WAITING_CONNECTIONS);
  // The server owns the pool. It is made here, so that the first requests don't wait for its threads.
  auto* const pool = new httplib::ThreadPool(static_cast<std::size_t>(threads_));
  server.new_task_queue = [pool] { return pool; };
  thread_ = std::thread([&server] { server.listen_after_bind(); });
  return port;
}

void Listener::close() {
  if (!thread_.joinable()) return;
  while (!http_->server.is_running()) std::this_thread::yield();
  const int port = portOf(http_->socket, getsockname);
  http_->server.stop();
  hangUp(getsockname, port, SHUT_RD);  // else idle connections would be waited for; replies still go out
  thread_.join();
}

Reply Listener::ask(const Handler& handler, Request& request) {
  try {
    return handler(request);
  } catch (const Refusal& refusal) {
    return Reply::text(refusal.what(), refusal.status);
  } catch (const std::exception& fault) {
    std::cerr << request.method << ' ' << request.path << ": " << fault.what() << std::endl;
    return Reply::text("The school could not answer this.", 500);
  }
}
