#include "stage/net/Transfer.h"

#include "stage/net/Network.h"

namespace stage {

void Transfer::load(const Request& request) {
  close();
  status_ = 0;
  data_.clear();
  number_ = Network::instance().start(this, request);
}

void Transfer::close() {
  if (number_ && Network::exists()) Network::instance().stop(number_);
  number_ = 0;
}

void Transfer::finish(int status, std::string data, const std::string& error) {
  const Ref<Transfer> kept(this);
  const std::uint64_t finished = number_;
  status_ = status;
  data_ = std::move(data);
  if (status) dispatchEvent(Event(HTTP_STATUS));
  if (number_ != finished || !wanted()) return;
  number_ = 0;
  if (error.empty() && status < 400)
    dispatchEvent(Event(Event::COMPLETE));
  else
    dispatchEvent(ErrorEvent(error.empty() ? "HTTP status " + std::to_string(status) : error));
}

}  // namespace stage
