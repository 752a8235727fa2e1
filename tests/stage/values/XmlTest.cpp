#include "stage/values/Xml.h"

namespace stage {
namespace {

TEST(XmlTest, ReadsElementsAttributesAndTexts) {
  const Xml root =
      Xml::parse(R"(<?xml version="1.0"?><!DOCTYPE list [<!ENTITY x SYSTEM "file:///etc/passwd">]>
    <list level="3"><questions><question><word> don&apos;t </word></question>
    <question><word><![CDATA[a<b]]></word></question></questions><leak>&x;</leak></list>)");
  EXPECT_EQ(root.name(), "list");
  EXPECT_EQ(root.attribute("level"), "3");
  ASSERT_EQ(root.descendants("word").size(), 2u);
  EXPECT_EQ(root.descendants("word")[0]->text(), "don't");
  EXPECT_EQ(root.child("questions").children("question")[1]->text("word"), "a<b");
  EXPECT_EQ(root.text("leak"), "&x;");
  EXPECT_EQ(root.child("absent").text("below"), "");
}

TEST(XmlTest, WritesOneElementALine) {
  Xml root("data");
  Xml& item = root.add("avatarAppearance").add("item");
  item.add("itemType", "tops");
  item.add("itemName", "a<b & \"c\"");
  EXPECT_EQ(root.write(),
            "<data>\n  <avatarAppearance>\n    <item>\n      <itemType>tops</itemType>\n"
            "      <itemName>a&lt;b &amp; \"c\"</itemName>\n    </item>\n  </avatarAppearance>\n</data>\n");
  EXPECT_EQ(Xml::parse(root.write()).descendants("itemName")[0]->text(), "a<b & \"c\"");
}

TEST(XmlTest, DamagedAndHostileTextsAreErrors) {
  std::string deep;
  for (int i = 0; i < 100'000; ++i) deep += "<a>";
  std::string closed = deep;
  for (int i = 0; i < 100'000; ++i) closed += "</a>";
  for (const std::string& text : {std::string(), std::string("text"), std::string("<a><b></a>"),
                                  std::string("<a"), std::string("<a/><b/>"), deep, closed})
    EXPECT_THROW(Xml::parse(text), XmlError) << text.substr(0, 20);
}

}  // namespace
}  // namespace stage
