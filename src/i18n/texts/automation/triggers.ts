export const automationTriggerTexts = {
  "Select Trigger": "トリガーを選択",
  "When to Control Appliance": "操作のタイミング",
  "Select Ovra": "Ovraを選択",
  "Select Smart meter": "スマートメーターを選択",
  Device: "機器",

  // Time
  Time: "時刻",
  TIME: "時間",
  Custom: "カスタム",
  "All day": "終日",
  "Start Time": "開始時刻",
  "End Time": "終了時刻",
  "Start time and end time must be different": "開始時刻と終了時刻には別の時刻を設定してください",
  "None of the days are selected.": "曜日が選択されていません。",

  // Places
  Distance: "範囲",
  USERS: "メンバー",
  "Home location has not been set up. Please set the home location in the settings page.":
    "ホームの位置情報が設定されていません。設定画面で設定してください。",
  "Home location has not been set up. Please contact home owner.":
    "ホームの位置情報が設定されていません。ホームのオーナーにご確認ください。",
  '"At Home" means the user is within the home location area. "Away from Home" means the user is out of the home location area. "Location unavailable" indicates we can not get the location of the user. Only users whose location permission is valid are shown in the list.':
    "「在宅中」はホームの範囲内にいること、「外出中」は範囲外にいることを表します。「位置情報を取得できません」は、そのメンバーの位置がわからないことを表します。一覧には、位置情報を許可しているメンバーだけが表示されます。",

  // Sensors
  "Rises above or equal": "設定値以上になったら",
  "Falls below or equal": "設定値以下になったら",
  "The current temperature for the {{name}} is {{temperature}} {{temp_unit}}.":
    "{{name}}の現在の温度は{{temperature}}{{temp_unit}}です。",
  "The current humidity for the {{name}} is {{humidity}}%.": "{{name}}の現在の湿度は{{humidity}}%です。",
  "The current illumination for the {{name}} is {{illumination}}. The illuminance may become smaller depending on how the light hits the {{name}}. In this case, please change the installation location.":
    "{{name}}の現在の照度は{{illumination}}です。{{name}}への光の当たり方によっては、照度が低くなることがあります。その場合は設置場所を変えてください。",
  "Motion Detected": "人の動きを検知したら",
  "No Motion Detected": "人の動きがなくなったら",
  "Deactivate for": "再実行しない時間",
  "Run after": "実行までの時間",
  "{{minute}} min": "{{minute}}分",
  "{{hour}} hrs": "{{hour}}時間",
  min: "分",
  hrs: "時間",
  "If a motion is detected during {{selectedTime}} after the last motion was detected, it will not be executed. {{readMore}}.":
    "最後に動きを検知してから{{selectedTime}}以内に検知した場合は実行されません。{{readMore}}",
  "Trigger will reactivate {{selectedTime}} after the last motion is detected. {{readMore}}.":
    "最後に動きを検知してから{{selectedTime}}後に実行されます。{{readMore}}",
  "Runs 30 minutes after the last motion is detected. {{readMore}}.":
    "最後に動きを検知してから30分後に実行されます。{{readMore}}",
  "Read more about motion detect": "人感センサーについて詳しく見る",

  // Power
  "Buying power": "買電電力",
  "Selling power": "売電電力",
  "Activates when it goes above the set value.": "設定値以上になったときに実行されます。",
  "Activates when it falls below the set value.": "設定値以下になったときに実行されます。",
} as const;
