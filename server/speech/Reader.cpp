#include "server/speech/Reader.h"

#include "server/speech/SoundLabel.h"

#include <memory>
#include <regex>
#include <stdexcept>

extern "C" {
#include <flite/flite.h>
void usenglish_init(cst_voice* voice);
cst_lexicon* cmu_lex_init();
}

namespace {

cst_utterance* staySilent(cst_utterance* sentence) { return sentence; }

// The model knows phrases that end with a tone on their last syllable. Flite gives one only to the last
// phrase.
void endPhrases(cst_utterance* sentence) {
  for (const cst_item* phrase = relation_head(utt_relation(sentence, "Phrase")); phrase;
       phrase = item_next(phrase)) {
    const cst_item* const last = path_to_item(phrase, "daughtern.R:SylStructure.daughtern");
    if (last) item_set_string(last, "endtone", "L-L%");
  }
}

// The speaker swallows a t at the end: "cat" would end like "can". One that begins a syllable is let go.
void letGoOfLastT(std::vector<std::string>& labels) {
  static const std::regex LAST_T("-t\\+pau=x@._.");
  if (labels.size() < 2) return;
  std::string& lastSound = labels[labels.size() - 2];
  lastSound = std::regex_replace(lastSound, LAST_T, "-t+ax=x@1_2");
}

}  // namespace

Reader::Reader() {
  flite_init();
  language_ = new_voice();
  usenglish_init(language_);
  cst_lexicon* const lexicon = cmu_lex_init();
  feat_set(language_->features, "lexicon", lexicon_val(lexicon));
  feat_set(language_->features, "postlex_func", uttfunc_val(lexicon->postlex));
  // How long and how high the sounds are is the speaker's matter.
  feat_set_string(language_->features, "no_segment_duration_model", "1");
  feat_set_string(language_->features, "no_f0_target_model", "1");
  feat_set(language_->features, "wave_synth_func", uttfunc_val(staySilent));
  addLabelFeatures(language_->ffunctions);
}

Reader::~Reader() { delete_voice(language_); }

std::vector<std::string> Reader::labels(const std::string& sentence) const {
  const std::unique_ptr<cst_utterance, void (*)(cst_utterance*)> read(new_utterance(), delete_utterance);
  utt_set_input_text(read.get(), sentence.c_str());
  utt_init(read.get(), language_);
  if (!utt_synth(read.get())) throw std::runtime_error("\"" + sentence + "\" can't be read");
  endPhrases(read.get());
  std::vector<std::string> labels;
  for (const cst_item* sound = relation_head(utt_relation(read.get(), "Segment")); sound;
       sound = item_next(sound)) {
    labels.push_back(soundLabel(sound));
  }
  letGoOfLastT(labels);
  return labels;
}
