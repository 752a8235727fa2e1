/*
 * Sorts downloadable files into ten named groups, five of sound and five of SWF, and gives each
 * group a weight for the progress of a download. The two lists at the end decide the kind: each
 * group stands in exactly one of them. A new group therefore needs a name, a weight and a place in
 * one list.
 */
#pragma once

#include <array>

namespace common {

// The groups of files that are downloaded. A file's group decides its kind, its folder and its weight.
struct FileConsts {
  static constexpr const char* MP3 = "MP3";
  static constexpr const char* SWF = "SWF";

  static constexpr const char* FILE_GROUP_BOOK_MP3 = "fileGroupBookMP3";
  static constexpr const char* FILE_GROUP_BOOK_SWF = "fileGroupBookSWF";
  static constexpr const char* FILE_GROUP_COMPRE_EXTRACT_SWF = "fileGroupCompreExtractSWF";
  static constexpr const char* FILE_GROUP_INSTR = "fileGroupInstr";
  static constexpr const char* FILE_GROUP_INFO = "fileGroupInfo";
  static constexpr const char* FILE_GROUP_FEEDBACK = "fileGroupFeedback";
  static constexpr const char* FILE_GROUP_MP3 = "fileGroupMP3";
  static constexpr const char* FILE_GROUP_QUEST_SCENE_SWF = "fileGroupQuestSceneSWF";
  static constexpr const char* FILE_GROUP_QUEST_CARD_SWF = "fileGroupQuestCardSWF";
  static constexpr const char* FILE_GROUP_AVATAR_THUMB_SWF = "fileGroupAvatarThumbSWF";

  // Shares of a file of each group in the progress of a download
  static constexpr int BOOK_MP3_WEIGHTING = 70;
  // Weights are relative and need not add up to 100: with one book SWF (400) and two book MP3s (2
  // x 70), the SWF is 400 of 540, about 74%.
  static constexpr int BOOK_SWF_WEIGHTING = 400;
  static constexpr int COMPRE_EXTRACT_SWF_WEIGHTING = 30;
  static constexpr int INST_WEIGHTING = 50;
  static constexpr int INFO_WEIGHTING = 50;
  static constexpr int FEEDBACK_WEIGHTING = 20;
  static constexpr int MP3_WEIGHTING = 12;
  static constexpr int QUEST_SCENE_SWF_WEIGHTING = 200;
  static constexpr int QUEST_CARD_SWF_WEIGHTING = 10;
  static constexpr int AVATAR_THUMB_WEIGHTING = 10;

  // The elements are pointers, so a search must compare text, not addresses.
  static constexpr std::array VALID_MP3_TYPES_AR = {FILE_GROUP_BOOK_MP3, FILE_GROUP_INSTR, FILE_GROUP_INFO,
                                                    FILE_GROUP_FEEDBACK, FILE_GROUP_MP3};

  static constexpr std::array VALID_SWF_TYPES_AR = {FILE_GROUP_BOOK_SWF, FILE_GROUP_COMPRE_EXTRACT_SWF,
                                                    FILE_GROUP_QUEST_SCENE_SWF, FILE_GROUP_QUEST_CARD_SWF,
                                                    FILE_GROUP_AVATAR_THUMB_SWF};
};

}  // namespace common
