#pragma once

#include <string>
#include <vector>

struct cst_voice_struct;

// Turns written sentences into what the speaker says: the sounds, each with all that shapes how it is spoken.
// Many threads may ask one reader.
class Reader {
 public:
  Reader();
  ~Reader();
  Reader(const Reader&) = delete;
  Reader& operator=(const Reader&) = delete;

  // One label a sound, as the speaker's model was taught to read them.
  std::vector<std::string> labels(const std::string& sentence) const;

 private:
  cst_voice_struct* language_;
};
