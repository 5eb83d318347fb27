export const autoEcoTexts = {
  "* The current selected area is {{area}}": "※ 選択中のエリアは{{area}}です",
  "* This estimated amount is based on past performance by Tavelo.\n* During energy saving operation, the temperature is adjusted by 1~2 degrees according to your air conditioner setting temperature.":
    "※ この金額はTaveloの過去の実績に基づく目安です。\n※ 節電中は、エアコンの設定温度に応じて温度を1〜2度調整します。",
  "1: Comfort": "1：快適",
  "2: Balance": "2：バランス",
  "3: Saving": "3：節約",
  "Auto Eco function": "自動エコ機能",
  "Auto Eco function learns your AC operating time according to your desired energy saving style and saves power comfortably.\nWhy not reduce unnecessary power consumption while living comfortably?":
    "自動エコ機能は、お好みの節電スタイルに合わせてエアコンの運転時間を学習し、快適さを保ちながら節電します。\n快適に過ごしながら、無駄な電力を減らしてみませんか？",
  "ENERGY-SAVING INTENSITY": "節電の強さ",
  "How was it?": "いかがでしたか？",
  "I could have done more": "まだ余裕があった",
  "I couldn't resist": "我慢できなかった",
  'If you manually change the set temperature while the control is active, it will automatically revert to "{{message}}"':
    "作動中に設定温度を手動で変更すると、自動的に「{{message}}」になります。",
  Notification: "通知",
  "RECENT OPERATION HISTORY": "最近の作動履歴",
  "Recommended for those who have the air conditioner on for half a day (5~6 hours). It is activated for up to 2 hours per day.":
    "エアコンを半日（5〜6時間）使う方におすすめです。1日に最大2時間作動します。",
  "Recommended for those who turn on the air conditioner all day (24 hours a day). It is activated for up to 8 hours per day.":
    "エアコンを一日中（24時間）使う方におすすめです。1日に最大8時間作動します。",
  "Recommended for those who turn on the air conditioner during the day (12 hours or so). It is activated for up to 4 hours per day.":
    "エアコンを日中（12時間程度）使う方におすすめです。1日に最大4時間作動します。",
  "Save electricity with ease": "無理なく節電",
  Set: "設定",
  "The Auto Eco function": "自動エコ機能",
  "What energy saving intensity will you use?": "節電の強さを選んでください",
  "You can save up to {{price}} yen per month.": "1か月に最大{{price}}円節約できます。",
  "you have saved. (yesterday was {{yesterday_saved_cost}}yen)":
    "節約しました。（昨日は{{yesterday_saved_cost}}円）",
  "{{TheAutoEcoFunction}} optimizes your AC's operating time based on your preferred energy-saving settings, ensuring comfortable power savings. Enjoy living comfortably while minimizing unnecessary power consumption.":
    "{{TheAutoEcoFunction}}は、お好みの節電設定に合わせてエアコンの運転時間を最適化します。快適に過ごしながら、無駄な電力を減らせます。",
} as const;
