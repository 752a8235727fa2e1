#pragma once

namespace common {

// Names of the faces that travel with the app. The styles of extracts use them too.
struct FontConsts {
  // The house face.
  static constexpr const char* CFF_ORVANT_SWISS_BOLD = "cffOrvantSwis";
  static constexpr const char* CFF_CHALK_BOARD = "cffChalkBoard";
  static constexpr const char* CFF_MYRIAD_PRO = "cffMyriadProRegular";
  static constexpr const char* CFF_TIMES_NEW_ROMAN = "cffTimesNewRoman";
  static constexpr const char* CFF_SECRET_ADMIRER = "cffSecretAdmirer";
  static constexpr const char* CFF_APPLE_CHANCERY = "cffAppleChancery";
  static constexpr const char* CFF_HOUSE_A_RAMA = "cffHouseArama";
  static constexpr const char* CFF_MINION_PRO = "cffMinionPro";
  static constexpr const char* CFF_FAWN_SCRIPT = "cffFawnScript";
  static constexpr const char* CFF_GOTHAM = "cffGotham";
  static constexpr const char* CFF_KINGPIN = "cffKingpin";
  static constexpr const char* CFF_MIKADO_BOLD = "cffMikadoBold";
  static constexpr const char* CFF_MUSEO_SANS_ROUNDED = "cffMuseoSansRounded";

  // For the classic text field.
  static constexpr const char* DYNAMIC_MIKADO_BOLD = "dynamicMikadoBold";
};

}  // namespace common
