#pragma once

#include <map>

#include "mvc/pipes/PipeListener.h"

namespace mvc {

// The named pipes in which a core's messages arrive and leave.
class Junction {
 public:
  enum class Kind { INPUT, OUTPUT };

  // False when the name is taken.
  bool registerPipe(std::string_view name, Kind kind, const stage::Ref<Pipe>& pipe);
  // Also cuts the pipe off from what it fed here, so that nothing late comes through. May be called by the
  // handler of a message that this very pipe delivers.
  void removePipe(std::string_view name);
  // None when there is no pipe of that name.
  template <class T = Pipe>
  stage::Ref<T> retrievePipe(std::string_view name) const {
    const auto place = pipes_.find(name);
    return place == pipes_.end() ? nullptr : dynamic_cast<T*>(place->second.pipe.get());
  }

  // False without an input of that name, or when it is listened to already.
  bool addPipeListener(std::string_view inputName, const PipeListener::Handler& handler);
  // False without an output of that name.
  bool sendMessage(std::string_view outputName, const PipeMessage& message) const;

 private:
  struct Entry {
    Kind kind;
    stage::Ref<Pipe> pipe;
  };

  stage::Ref<Pipe> find(std::string_view name, Kind kind) const;

  std::map<std::string, Entry, std::less<>> pipes_;
};

}  // namespace mvc
