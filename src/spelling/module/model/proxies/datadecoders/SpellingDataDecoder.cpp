/*
 * Turns a word list, from XML or from word objects, into questions, and questions into the sound
 * files to load. Both parsers pass through add(), so they drop blank words and clean sentences
 * alike. The sound list then keeps the files in order and without repeats.
 */
#include "spelling/module/model/proxies/datadecoders/SpellingDataDecoder.h"

#include <set>

#include "common/consts/FileConsts.h"
#include "common/consts/SoundConsts.h"
#include "common/consts/SpellingGameConsts.h"
#include "common/specialmodel/FlashVarsVO.h"
#include "common/specialmodel/UserVO.h"
#include "common/tools/StringTool.h"
#include "common/tools/filetools/QMFileAssetGenerator.h"

namespace spelling {

using common::FileConsts;
using common::SpellingGameConsts;
using common::StringTool;

namespace {

// A question without a word is dropped together with its sentence, so the result may be shorter
// than the source, or empty. A blank sentence does not drop the question.
void add(SpellingDataDecoder::Questions& questions, const std::string& word, const std::string& rawSentence) {
  if (StringTool::isStringNullOrJustWhiteSpace(word)) return;
  const std::string sentence =
      StringTool::convertHTMLCodesBackToString(StringTool::replaceMultipleSpacesWithSingleSpace(rawSentence));
  questions.push_back({word, sentence, StringTool::generateCleanWordsArray(sentence)});
}

// The files of one exercise in the order in which they are wanted.
class SoundList {
 public:
  void add(const std::string& name, const char* fileGroup, const char* key = "") {
    // The cleaned name serves only as a test: a name of bare punctuation, such as \"...\", has no
    // sound. The file is still named from the name as given.
    if (StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(name).empty()) return;
    const auto asset = common::QMFileAssetGenerator::generateFileAsset(
        name + ".mp3", fileGroup, common::UserVO::getInstance().lang(),
        common::FlashVarsVO::getInstance().appPath(), key);
    // Folder and file name together identify a sound, and the first one added wins. If the word
    // \"cat\" is followed by the sentence words \"the\", \"cat\" and \"sat\", the files are cat,
    // the, sat.
    if (asset->hasSafePath() && names_.insert(asset->folder + asset->fileName).second) files.push_back(asset);
  }

  std::vector<stage::Ref<common::FileAsset>> files;

 private:
  std::set<std::string> names_;
};

}  // namespace

// Questions from several groups are joined in document order; a document without groups gives an
// empty list.
SpellingDataDecoder::Questions SpellingDataDecoder::parseQuestions(const stage::Xml& list) {
  Questions parsed;
  for (const stage::Xml* questions : list.children("questions"))
    for (const stage::Xml* question : questions->children("question"))
      add(parsed, question->text("word"), question->text("sentence"));
  return parsed;
}

SpellingDataDecoder::Questions SpellingDataDecoder::parseQuestions(
    const std::vector<stage::Ref<common::CSWordObject>>& words) {
  Questions parsed;
  for (const auto& word : words) add(parsed, word->word(), word->sentence());
  return parsed;
}

std::vector<stage::Ref<common::FileAsset>> SpellingDataDecoder::parseSoundAssets(const Questions& questions,
                                                                                 int gameId) {
  const std::string wanted = SpellingGameConsts::getRequiredSounds(gameId);
  SoundList sounds;
  for (const common::SpellingQuestionObject& question : questions) {
    // There are three cases: SENTENCE_ONLY skips the word, WORD_ONLY skips the sentence, and any
    // other value takes both, the word first.
    if (wanted != SpellingGameConsts::SENTENCE_ONLY) sounds.add(question.word, FileConsts::FILE_GROUP_MP3);
    if (wanted == SpellingGameConsts::WORD_ONLY) continue;
    for (const std::string& word : question.sentenceArray) sounds.add(word, FileConsts::FILE_GROUP_MP3);
  }
  // The spoken texts come after all words and carry a key; a game with an empty name for one of
  // them simply gets no such file.
  sounds.add(SpellingGameConsts::getInstrBaseURL(gameId), FileConsts::FILE_GROUP_INSTR,
             common::SoundConsts::SA_INSTRUCTION);
  sounds.add(SpellingGameConsts::getInfoBaseURL(gameId), FileConsts::FILE_GROUP_INFO,
             common::SoundConsts::SA_INFO);
  sounds.add("as-in", FileConsts::FILE_GROUP_INSTR, common::SoundConsts::SA_AS_IN);
  return sounds.files;
}

}  // namespace spelling
