export const automationEditorTexts = {
  "New Automation": "新しいオートメーション",
  "Edit Automation": "オートメーションを編集",
  "Add automation": "オートメーションを追加",
  "Enable this automation": "オートメーションを有効にする",
  NAME: "名前",
  Name: "名前",
  TRIGGER: "トリガー",
  ACTION: "アクション",
  "Add trigger": "トリガーを追加",
  "Add action": "アクションを追加",
  "Edit trigger": "トリガーを編集",
  "Edit action": "アクションを編集",
  "Exit trigger editing": "トリガーの編集を終了",
  "Exit action editing": "アクションの編集を終了",
  "Once the condition is met, it will not be activated for {{interval}} {{unit}}.":
    "一度実行されると、{{interval}}{{unit}}間は再び実行されません。",
  minute: "分",
  minutes: "分",
  seconds: "秒",
  Notification: "通知",
  "Test automation": "オートメーションをテスト",
  "Delete automation": "オートメーションを削除",
  "Delete {{name}}?": "「{{name}}」を削除しますか？",
  "Failed to save automation": "オートメーションを保存できませんでした",
  "Failed to test the automation": "オートメーションをテストできませんでした",
  "Failed to delete automation": "オートメーションを削除できませんでした",
  "Discard Editing": "編集内容を破棄",
  "Are you sure you want to discard this automation?": "このオートメーションを破棄しますか？",
  Discard: "破棄",
  "Keep editing": "編集を続ける",
  "This function is only available for warm and cool start-up.":
    "この機能は、暖房と冷房の運転開始時にのみ利用できます。",
  "Slow Start function is only available for warm and cool start-up. Do you want to disable Slow Start and save?":
    "エコスタート機能は、暖房と冷房の運転開始時にのみ利用できます。エコスタートをオフにして保存しますか？",
  "Select appliance/scene": "家電・シーンを選択",
  "Stay-at-home Setting": "在宅設定",

  // The heatstroke alert
  "Push notifications inform you when there is an increased risk of heat stroke in the room where Tavelo Ovra Tivan is located.":
    "Tavelo Ovra Tivanのある部屋で熱中症の危険が高まると、プッシュ通知でお知らせします。",
  "It refers to the heat index (WBGT) estimated based on the temperature and humidity sensors of Tavelo Ovra Tivan. Based on the heat index, three levels of notification are provided: warning, high alert and danger.":
    "暑さ指数（WBGT）は、Tavelo Ovra Tivanの温度・湿度センサーから推定した値です。暑さ指数に応じて「警戒」「厳重警戒」「危険」の3段階でお知らせします。",
  DEVICES: "Ovra",
  "Please select at least one Tavelo Ovra Tivan to enable this automation.":
    "このオートメーションを有効にするには、Tavelo Ovra Tivanを1台以上選択してください。",
} as const;
