#include "stage/net/Network.h"

#include "stage/net/HttpThread.h"
#include "stage/time/Inbox.h"
#include "stage/time/Timers.h"

namespace stage {

namespace {

HttpThread::Order orderOf(std::uint64_t number, const Request& request) {
  HttpThread::Order order{number, request.url, request.method, request.headers, request.isDownload};
  if (const auto* text = std::get_if<std::string>(&request.data)) {
    order.body = *text;
    if (!request.contentType.empty()) order.headers.emplace_back("Content-Type", request.contentType);
    return order;
  }
  const Variables& variables = std::get<Variables>(request.data);
  if (request.method == "POST")
    order.body = variables.encoded();
  else if (!variables.empty())
    order.url += (order.url.find('?') == std::string::npos ? '?' : '&') + variables.encoded();
  return order;
}

}  // namespace

Network::Network(std::chrono::milliseconds silence, std::chrono::milliseconds total)
    : thread_(std::make_unique<HttpThread>(HttpThread::Limits{silence, total}, [](HttpThread::Reply reply) {
        Inbox::instance().post([reply = std::move(reply)]() mutable {
          if (exists()) instance().finish(reply.number, reply.status, std::move(reply.data), reply.error);
        });
      })) {
  Inbox::instance().watch([] {
    if (exists()) instance().stopUnwanted();
  });
}

Network::~Network() = default;

bool Network::busy() const {
  return std::any_of(running_.begin(), running_.end(), [](const auto& each) { return each.second.isOnWire; });
}

void Network::forgetCookies() { thread_->forgetCookies(); }

std::uint64_t Network::start(Transfer* transfer, const Request& request) {
  running_.emplace(++lastNumber_, Running{Ref<Transfer>(transfer), delay_ ? delay_(request) : 0});
  thread_->start(orderOf(lastNumber_, request));
  return lastNumber_;
}

void Network::stop(std::uint64_t number) {
  if (running_.erase(number)) thread_->stop(number);
}

void Network::stopUnwanted() {
  const auto running = running_;
  for (const auto& [number, each] : running)
    if (!each.transfer->wanted()) each.transfer->close();
}

void Network::finish(std::uint64_t number, int status, std::string data, const std::string& error) {
  const auto found = running_.find(number);
  if (found == running_.end()) return;
  found->second.isOnWire = false;
  if (found->second.delay <= 0) return handOver(number, status, std::move(data), error);
  Timers::instance().callLater(
      found->second.delay, {found->second.transfer.get(),
                            [this, number, status, data, error] { handOver(number, status, data, error); }});
}

void Network::handOver(std::uint64_t number, int status, std::string data, const std::string& error) {
  const auto node = running_.extract(number);
  if (node.empty() || !node.mapped().transfer->wanted()) return;
  node.mapped().transfer->finish(status, std::move(data), error);
}

}  // namespace stage
