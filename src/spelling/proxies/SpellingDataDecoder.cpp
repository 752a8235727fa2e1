/*
 * Turns spelling lists, from XML or from word objects, into cleaned questions, and works out which
 * mp3 files an exercise needs. Both forms of parseQuestions send each entry through add, which
 * cleans the texts with plain and drops an entry whose word comes out empty. parseSoundAssets
 * walks the questions it is given and gathers their files in a SoundList, which keeps the order of
 * first mention.
 */
#include "spelling/proxies/SpellingDataDecoder.h"

#include <set>

#include "common/records/FlashVarsVO.h"
#include "common/records/UserVO.h"
#include "common/tools/StringTool.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/SoundConsts.h"
#include "common/tools/consts/SpellingGameConsts.h"
#include "common/tools/files/QMFileAssetGenerator.h"
#include "stage/values/Text.h"

namespace spelling {

using common::FileConsts;
using common::SpellingGameConsts;
using common::StringTool;

namespace {

// As both keyboards write it: word processors and tablets put in marks that no key of the app has.
std::string plain(const std::string& text, const char* dash) {
  // The dash depends on the use: "well–known" as a word becomes "well-known", while "stop—now" in
  // a sentence becomes "stop - now".
  const std::pair<const char*, const char*> MARKS[] = {{"‘", "'"},  {"’", "'"},      {"“", "\""},
                                                       {"”", "\""}, {"\u00A0", " "}, {"–", dash},
                                                       {"—", dash}, {"…", "..."}};
  // Codes are turned back first, so that a mark written as a code is replaced below like any
  // other.
  std::string written = StringTool::convertHTMLCodesBackToString(text);
  for (const auto& [mark, key] : MARKS) written = stage::text::replaced(written, mark, key);
  // Spaces are merged last, for a dash that had spaces around it has two on each side once " - "
  // takes its place.
  return stage::text::trim(StringTool::replaceMultipleSpacesWithSingleSpace(written));
}

void add(SpellingDataDecoder::Questions& questions, const std::string& rawWord,
         const std::string& rawSentence) {
  const std::string word = plain(rawWord, "-");
  if (word.empty()) return;
  const std::string sentence =
      rawSentence == common::CSWordObject::NO_SENTENCE ? "" : plain(rawSentence, " - ");
  questions.push_back({word, sentence, StringTool::generateCleanWordsArray(sentence)});
}

// The files of one exercise in the order in which they are wanted.
class SoundList {
 public:
  // The school may lack the recording of a word.
  void addWord(const std::string& word) { add(word, FileConsts::FILE_GROUP_MP3, "", true); }
  void add(const std::string& name, const char* fileGroup, const char* key = "", bool mayBeMissing = false) {
    // Only the test uses the stripped name. A lone "-" between the words of a sentence is left out
    // here, as it has no recording.
    if (StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(name).empty()) return;
    const auto asset = common::QMFileAssetGenerator::generateFileAsset(
        name + ".mp3", fileGroup, common::UserVO::getInstance().lang(),
        common::FlashVarsVO::getInstance().appPath(), key);
    asset->mayBeMissing = mayBeMissing;
    // Folder and file name together are the key, so a word found in three sentences is listed
    // once, at its first place.
    if (asset->hasSafePath() && names_.insert(asset->folder + asset->fileName).second) files.push_back(asset);
  }

  std::vector<stage::Ref<common::FileAsset>> files;

 private:
  std::set<std::string> names_;
};

}  // namespace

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

std::vector<stage::Ref<common::FileAsset>> SpellingDataDecoder::parseSoundAssets(
    std::span<const common::SpellingQuestionObject> questions, int gameId) {
  const std::string wanted = SpellingGameConsts::getRequiredSounds(gameId);
  SoundList sounds;
  for (const common::SpellingQuestionObject& question : questions) {
    // Its sentence may lack it.
    sounds.addWord(question.word);
    if (wanted == SpellingGameConsts::WORD_ONLY) continue;
    for (const std::string& word : question.sentenceArray) sounds.addWord(word);
  }
  // Unlike the words, the voices of the game are not marked as files that may be missing.
  sounds.add(SpellingGameConsts::getInstrBaseURL(gameId), FileConsts::FILE_GROUP_INSTR,
             common::SoundConsts::SA_INSTRUCTION);
  sounds.add(SpellingGameConsts::getInfoBaseURL(gameId), FileConsts::FILE_GROUP_INFO,
             common::SoundConsts::SA_INFO);
  sounds.add("as-in", FileConsts::FILE_GROUP_INSTR, common::SoundConsts::SA_AS_IN);
  return sounds.files;
}

}  // namespace spelling
