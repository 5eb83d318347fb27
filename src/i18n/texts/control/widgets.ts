export const widgetsTexts = {
  // Cards of the hubs and of the savings
  Danger: "危険",
  "Device is offline\nData cannot be displayed": "オフラインのため\n表示できません",
  "Energy Saved": "節約額",
  "High alert": "厳重警戒",
  "It refers to the heat index (WBGT) estimated based on the temperature and humidity sensors of Tavelo Ovra Tivan. Based on the heat index, three levels of notification are provided: warning, high alert and danger.":
    "暑さ指数（WBGT）は、Tavelo Ovra Tivanの温度・湿度センサーから推定した値です。暑さ指数に応じて「警戒」「厳重警戒」「危険」の3段階でお知らせします。",
  "Reorder status": "センサー情報を並べ替え",
  "Total of this month: ¥{{current_month_saved_cost}}": "今月の合計：¥{{current_month_saved_cost}}",
  Warning: "警戒",
  yest: "昨日",

  // Around the grid
  "Add a Ovra": "Ovraを追加",
  Link: "連携する",
  "Requires linking with ze Denki": "ze Denkiとの連携が必要",
  "Welcome home": "ようこそ",
  "Welcome to {{homeName}}": "{{homeName}}へようこそ",
  "Whenever you’re ready lets add your first Ovra device to this home.":
    "準備ができたら、このホームに最初のOvraを追加しましょう。",
} as const;
