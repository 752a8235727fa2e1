#pragma once

#include <list>
#include <variant>

#include "stage/events/EventDispatcher.h"
#include "stage/library/Clip.h"
#include "stage/net/Transfer.h"
#include "stage/sound/Sound.h"
#include "stage/values/Xml.h"

namespace stage {

// Loads a set of files, from the web or the cache, and holds what is in them. It sends PROGRESS after each
// file, a LoadErrorEvent for one that failed, and Event::COMPLETE once when all are there; never inside
// start(). It ends when it is dropped.
class BulkLoader : public EventDispatcher {
 public:
  static constexpr std::string_view PROGRESS = "progress";
  enum class Kind { MOVIE, SOUND, XML, BYTES };

  // Without a name it takes one that no other has.
  explicit BulkLoader(std::string name = {});
  const std::string& name() const { return name_; }

  // A second file under the same id is left out.
  void add(const std::string& address, const std::string& id, Kind kind);
  // One that is here already, and only has to be read.
  void addBytes(std::string bytes, const std::string& address, const std::string& id, Kind kind);
  void start();
  // Loads under way begin anew after resumeAll().
  void pauseAll();
  void resumeAll() { start(); }
  // The file of this address or id, whatever became of it.
  void loadAgain(std::string_view addressOrId);
  void remove(std::string_view id);
  // Nothing is reported after that.
  void clear();

  // The part of the files that are there, 0 to 1.
  double progress() const;

  // What was loaded under an id; none while it is not there or when it is of another kind.
  Ref<Clip> movie(std::string_view id) const;
  Ref<Sound> sound(std::string_view id) const;
  const Xml* xml(std::string_view id) const;
  const std::string* bytes(std::string_view id) const;

 private:
  using Content = std::variant<std::monostate, Ref<Clip>, Ref<Sound>, Xml, std::string>;
  struct Item {
    std::string address;
    std::string id;
    Kind kind;
    // None when they come from the address.
    std::string bytes{};
    Content content{};
    Ref<Transfer> transfer{};
    // Tells the present attempt from given up ones; 0: none runs.
    std::uint64_t attempt = 0;

    bool isThere() const { return content.index() != 0; }
  };
  struct Reading;

  template <class T>
  const T* content(std::string_view id) const;
  Item* find(std::uint64_t attempt);
  void begin(Item& item);
  void read(std::uint64_t attempt, std::shared_ptr<Reading> reading);
  void take(std::uint64_t attempt, Reading& reading, std::string error);
  void fail(Item& item, const std::string& error, bool isOfAnotherKind);
  void completeWhenAllAreThere();
  static void halt(Item& item);

  std::string name_;
  std::list<Item> items_;
  bool running_ = false;
};

}  // namespace stage
