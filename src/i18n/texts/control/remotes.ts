export const remotesTexts = {
  "A key of the remote control": "リモコンのボタン",
  "Add your button from the top-right + button": "右上の＋ボタンから追加できます",
  Channel: "チャンネル",
  "Delete {{name}}?": "「{{name}}」を削除しますか？",
  "Edit {{applianceNickname}}": "{{applianceNickname}}を編集",
  "Let's add any missing\nbuttons with learning mode": "足りないボタンは\nリモコンから学習できます",
  Volume: "音量",
  "Yes, delete": "削除する",
} as const;
