export const automationSharedTexts = {
  // Actions
  Interval: "間隔",
  click: "押す",
  "Delete {{name}}": "{{name}}を削除",
  "Eco Start function": "エコスタート機能",
  "About Eco Start function": "エコスタート機能について",
  "This function can generate energy savings by gradually bringing AC closer to the set temperature at start-up.\nThis function is only available for warm and cool start-up.":
    "運転開始時にエアコンを少しずつ設定温度に近づけることで、節電につなげる機能です。\n暖房と冷房の運転開始時にのみ利用できます。",
  '* This function has been developed with reference to the "learning timer function" of DAIKIN INDUSTRIES, LTD.':
    "※ この機能は、ダイキン工業株式会社の「学習タイマー機能」を参考に開発しました。",

  // Conditions
  here: "こちら",
  "Enable location services here": "位置情報サービスの設定はこちら",
  "Open the home location here": "ホームの位置情報はこちら",
  "STAY-AT-HOME SETTING": "在宅設定",
  "Please ask the home owner to set the home location in the settings page":
    "ホームのオーナーに、設定画面でホームの位置情報を設定するよう依頼してください",
  "You can set up this setting if you have activated home location.\nClick {{here}} to set your home location.":
    "ホームの位置情報を設定すると利用できます。\nホームの位置情報は{{here}}から設定してください。",
  "It seems you are not part of the Home Location. If you wish to use automation filtering, please click {{here}} to join the home location.":
    "自分の位置情報を共有していません。在宅設定を利用するには、{{here}}から共有してください。",
  "Please enable location services on your device to use this feature. Click {{here}} to setup.":
    "この機能を利用するには、端末の位置情報サービスをオンにしてください。設定は{{here}}から行えます。",
  "You will be notified when the trigger conditions are met": "トリガーの条件を満たしたときに通知します",
  "No operation of the appliance will be performed and only a notification will be sent when the trigger conditions are met":
    "トリガーの条件を満たしたときに、家電は操作せず通知だけを送ります",
  "There must be at least one operation of the appliance": "家電の操作を1つ以上追加してください",
  "You will receive a notification when the conditions are met and the appliance is operated":
    "条件を満たして家電を操作したときに通知します",
  "Only operate the appliance when the trigger conditions are met and no notification is sent":
    "トリガーの条件を満たしたときに家電を操作し、通知は送りません",

  // Days
  DAY: "曜日",
  "Every Weekends": "毎週末",
  "Every Weekdays": "平日",
  "Every {{days}}": "毎週{{days}}",
  Monday: "月曜日",
  Tuesday: "火曜日",
  Wednesday: "水曜日",
  Thursday: "木曜日",
  Friday: "金曜日",
  Saturday: "土曜日",
  Sunday: "日曜日",

  // The map
  Map: "地図",
  "Zoom in": "拡大",
  "Zoom out": "縮小",
  "Your location couldn't be determined. Please try again.":
    "現在地を取得できませんでした。もう一度お試しください。",
  "Location status update": "在宅状況の更新",
  'Your actual location status is "{{statusLabel}}". If it looks not accurate, please try to update your location. It does not cause automations with Home Location trigger to work.':
    "現在の在宅状況は「{{statusLabel}}」です。表示が正しくない場合は、更新してください。更新しても、ホームの位置情報をトリガーとするオートメーションは実行されません。",
  Update: "更新",

  // The cells of the list
  "{{userName}} (Me)": "{{userName}}（自分）",
  "Triggered by {{userName}}": "トリガー：{{userName}}",
  "Tavelo Ovra": "Tavelo Ovra",
  "Failed to update automation": "オートメーションを変更できませんでした",
  "Location is not available": "位置情報を利用できません",
  "You are not part of the Home Location": "自分の位置情報を共有していません",
} as const;
