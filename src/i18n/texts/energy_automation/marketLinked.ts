export const marketLinkedTexts = {
  "+ Appliance": "+ 家電",
  "+ Price": "+ 価格",
  "Add AC": "エアコンを追加",
  Appliance: "家電",
  "Based on Tavelo Green's past performance. For more information, click {{here}}.":
    "Tavelo Greenの過去の実績に基づいています。詳しくは{{here}}をご覧ください。",
  Period: "期間",
  "Please fill in all fields in created actions or delete unnecessary ones.":
    "作成したアクションのすべての項目を入力するか、不要なアクションを削除してください。",
  Price: "価格",
  "Remove action": "アクションを削除",
  "This could save you {{day}} yen/day or approx. {{month}} yen/month.":
    "1日あたり{{day}}円、1か月で約{{month}}円の節約が見込めます。",
  "time period, set": "まで",
  "When the electricity price is": "電気の市場価格が",
  "※ The current selected area is ": "※ 選択中のエリア：",

  // The price notifications
  "1 hour before": "1時間前",
  "30 mins before": "30分前",
  "At the time": "価格に達したとき",
  "NOTIFY ME": "通知のタイミング",
  "PRICE NOTIFICATIONS": "価格の通知",
  "Receive notifications when energy price has reached its target.":
    "電気の市場価格が設定した価格に達すると通知します。",
} as const;
