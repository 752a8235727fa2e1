/*
 * Turns a file name and its group into a complete FileAsset. The group decides the folder, the
 * weight and the type; folder and name then form one path, from which both the host's address and
 * the cache's are built, so that the two layouts match. Input that doesn't fit is only logged: the
 * asset is returned all the same, with the fields concerned left empty or zero.
 */
#include "common/tools/files/QMFileAssetGenerator.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/StringTool.h"
#include "common/tools/URLTrimmer.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "stage/files/Folder.h"
#include "stage/values/Encoding.h"

namespace common {

namespace {

struct Group {
  const char* name;
  std::string folder;
  int weighting;
};

// Compares the name with one row after another. The table lives only as long as the loop, so the
// row is returned as a copy. Folders that come from a function depend on `lang`; the others are
// the same for all languages.
Group findGroup(const std::string& name, const std::string& lang) {
  using F = FileConsts;
  using Q = QMRequestConsts;
  for (const Group& group : {
           Group{F::FILE_GROUP_BOOK_MP3, Q::getBOOK_MP3_FOLDER(lang), F::BOOK_MP3_WEIGHTING},
           Group{F::FILE_GROUP_BOOK_SWF, Q::BOOK_SWF_FOLDER, F::BOOK_SWF_WEIGHTING},
           Group{F::FILE_GROUP_COMPRE_EXTRACT_SWF, Q::COMPRE_EXTRACT_SWF_FOLDER,
                 F::COMPRE_EXTRACT_SWF_WEIGHTING},
           Group{F::FILE_GROUP_INSTR, Q::getINSTR_FOLDER(lang), F::INST_WEIGHTING},
           Group{F::FILE_GROUP_INFO, Q::getINFO_FOLDER(lang), F::INFO_WEIGHTING},
           Group{F::FILE_GROUP_FEEDBACK, Q::getFEEDBACK_FOLDER(lang), F::FEEDBACK_WEIGHTING},
           Group{F::FILE_GROUP_MP3, Q::getMP3_FOLDER(lang), F::MP3_WEIGHTING},
           Group{F::FILE_GROUP_QUEST_SCENE_SWF, Q::QUEST_SCENE_SWF_FOLDER, F::QUEST_SCENE_SWF_WEIGHTING},
           Group{F::FILE_GROUP_QUEST_CARD_SWF, Q::QUEST_CARD_SWF_FOLDER, F::QUEST_CARD_SWF_WEIGHTING},
           Group{F::FILE_GROUP_AVATAR_THUMB_SWF, Q::AVATAR_THUMB_FOLDER, F::AVATAR_THUMB_WEIGHTING},
       })
    if (name == group.name) return group;
  QMLogger::error(QMError("Unexpected fileGroup"), stage::Record{{"fileGroup", name}});
  // The empty folder makes hasSafePath() false, so DownloadObject ends such an asset as MISSING
  // without a request.
  return {};
}

const char* findType(const std::string& fileGroup) {
  if (ArrayTool::checkForMatch(fileGroup, FileConsts::VALID_MP3_TYPES_AR)) return FileConsts::MP3;
  // A group in neither list gets an empty type, which warnOfWhatIsMissing() then reports.
  return ArrayTool::checkForMatch(fileGroup, FileConsts::VALID_SWF_TYPES_AR) ? FileConsts::SWF : "";
}

void warnOfWhatIsMissing(const FileAsset& asset) {
  const auto warn = [](const std::string& field) {
    QMLogger::warning("Attempted to create FileAsset with a NULL $" + field);
  };
  for (const auto& [field, text] :
       {std::pair("key", &asset.key), std::pair("fileType", &asset.fileType),
        std::pair("fileName", &asset.fileName), std::pair("folder", &asset.folder)})
    if (stage::text::isBlank(*text)) warn(field);
  if (asset.fileWeighting <= 0) warn("fileWeighting");
}

}  // namespace

stage::Ref<FileAsset> QMFileAssetGenerator::generateFileAsset(
    const std::string& fileName, const std::string& fileGroup, const std::string& lang,
    const std::string& appPath, const std::string& alternateKey, bool convertToLowercase) {
  const Group group = findGroup(fileGroup, lang);
  const auto asset = stage::make<FileAsset>();
  asset->fileName = convertToLowercase
                        ? StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(fileName)
                        : fileName;
  // Taken from the name after its conversion: "apple.mp3" gives "apple" and "a.b.swf" gives "a"; a
  // name without a point is used whole.
  asset->key = alternateKey.empty() ? asset->fileName.substr(0, asset->fileName.find('.')) : alternateKey;
  asset->fileGroup = fileGroup;
  asset->fileType = findType(fileGroup);
  asset->folder = group.folder;
  asset->fileWeighting = group.weighting;

  const std::string path = asset->folder + asset->fileName;
  asset->remoteURL = QMRequestConsts::QM_CURRENT_ASSET_BUCKET + "/" + stage::encoding::pathEncoded(path);
  asset->localURL = stage::fileAddress(appPath + "/" + path);
  asset->missingFileShortURL = URLTrimmer::trimURL(path, 2);
  warnOfWhatIsMissing(*asset);
  return asset;
}

}  // namespace common
