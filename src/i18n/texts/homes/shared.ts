export const sharedTexts = {
  "Status: Offline": "状態：オフライン",
  "Status: ": "状態：",
  ": ": "：",
  Online: "オンライン",
  Me: "自分",
  "HOME LOCATION": "ホームの位置情報",
  "{{homeName}}'s location": "{{homeName}}の位置情報",
  "Set up home location": "ホームの位置情報を設定",
  "Set the home location to use automations with home location trigger.":
    "ホームの位置情報を設定すると、帰宅や外出をきっかけにしたオートメーションを使えます。",
  "Join home location": "自分の位置情報を共有",
  "Please set up your home location first.": "先にホームの位置情報を設定してください。",
  "Home location has not been set up. Please contact home owner.":
    "ホームの位置情報が設定されていません。ホームのオーナーにご確認ください。",
  "Turning it on will allow you to use Home automation. This permission is used to detect when you enter or exit the Home and to display the weather information.":
    "オンにすると、ホームの位置情報を使ったオートメーションを利用できます。位置情報は、帰宅・外出の検知と天気の表示に使用します。",
  "Update location status": "在宅状況を更新",
  "If your location status is not accurate, please try to update your location status.":
    "在宅状況が正しくない場合は、更新をお試しください。",
} as const;
