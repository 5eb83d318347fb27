export const editSignalTexts = {
  "All icons": "すべてのアイコン",
  "Amazon Alexa compatible icons": "Amazon Alexa対応",
  "Apple Siri compatible icons": "Apple Siri対応",
  Button: "ボタン",
  "Create Button": "ボタンを作成",
  "Edit Button": "ボタンを編集",
  "Google Assistant compatible icons": "Googleアシスタント対応",
  Icon: "アイコン",
  Name: "名前",
  "When the function can't be operated via Matter.": "Matterで操作できない場合",
} as const;
