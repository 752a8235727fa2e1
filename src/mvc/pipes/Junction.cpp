#include "mvc/pipes/Junction.h"

namespace mvc {

bool Junction::registerPipe(std::string_view name, Kind kind, const stage::Ref<Pipe>& pipe) {
  return pipe && pipes_.emplace(std::string(name), Entry{kind, pipe}).second;
}

void Junction::removePipe(std::string_view name) {
  const auto place = pipes_.find(name);
  if (place == pipes_.end()) return;
  place->second.pipe->disconnect();
  pipes_.erase(place);
}

bool Junction::addPipeListener(std::string_view inputName, const PipeListener::Handler& handler) {
  const stage::Ref<Pipe> input = find(inputName, Kind::INPUT);
  return input && input->connect(stage::make<PipeListener>(handler));
}

bool Junction::sendMessage(std::string_view outputName, const PipeMessage& message) const {
  const stage::Ref<Pipe> output = find(outputName, Kind::OUTPUT);
  if (!output) return false;
  output->write(message);
  return true;
}

stage::Ref<Pipe> Junction::find(std::string_view name, Kind kind) const {
  const auto place = pipes_.find(name);
  return place == pipes_.end() || place->second.kind != kind ? nullptr : place->second.pipe;
}

}  // namespace mvc
