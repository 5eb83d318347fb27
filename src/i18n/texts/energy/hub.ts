export const hubTexts = {
  "Let's collect data": "データを集めましょう",
  "Please add devices from the top-right +\nbutton on Control screen.":
    "コントロール画面の右上にある＋ボタンから\n機器を追加してください。",
  "Select Rate Plan": "料金プランを選択",
  "Switch Device": "Ovraを切り替え",

  "Show Summary graph": "概要のグラフを表示",
  "Show Home graph": "消費のグラフを表示",
  "Show Solar graph": "発電のグラフを表示",
  "Show EV/Battery graph": "EV・蓄電池のグラフを表示",
  "Show Grid graph": "買電・売電のグラフを表示",
  "Prev week": "前の週",
  "Prev month": "前の月",
  "Prev year": "前の年",
  Charging: "充電",
  Discharging: "放電",
  Buy: "買電",
  Sell: "売電",

  "Bat.": "蓄電池",
  "Chg.": "充電",
  "Disc.": "放電",
  Filter: "絞り込み",
  Generation: "発電",
  "Solar Power": "太陽光発電",
  "Supply (From)": "電気の供給元",
  "Supply (To)": "電気の供給先",
  "{{title}}: ": "{{title}}：",

  "Estimated Rates": "電気料金の目安",
  "Tavelo Score": "Taveloスコア",
  here: "こちら",
  yen: "円",
  "※ The estimated rates might differ from the actual amount billed. For more information, click {{here}}.":
    "※ 電気料金の目安は実際の請求額と異なる場合があります。詳しくは{{here}}をご覧ください。",

  "{{month}} {{year}}": "{{year}}年{{month}}",

  "What's Tavelo score?": "Taveloスコアとは？",
  "The 'Tavelo (Self-Consumption) Score' represents the self-sufficiency rating for energy, uniquely computed by Tavelo to reflect the extent to which power generated from household solar panels has been converted to electricity that has been subsequently consumed.":
    "「Taveloスコア（自家消費スコア）」は、ご家庭の太陽光パネルで発電した電気をどれだけ自宅で使えたかをTaveloが独自に算出した、エネルギー自給の指標です。",
  "The self-consumption element encapsulates the amount of self-generated energy used by the household.\nTo increase the Tavelo Score, it is necessary to optimize the efficient use of surplus electricity by enhancing the alignment between self-consumption and solar energy generation.":
    "自家消費とは、自宅で発電した電気を自宅で使うことです。\nTaveloスコアを上げるには、電気を使う時間を太陽光で発電する時間に合わせ、余った電気を無駄なく使うことが大切です。",
  "Proactively managing energy usage through an effective energy management strategy can help reduce associated energy costs by curtailing electricity purchases.":
    "電気の使い方を上手に管理すれば、買う電気が減り、電気料金の節約につながります。",
  "Why Tavelo score is not displayed?": "Taveloスコアが表示されないときは",
  "In the following cases, Tavelo score may not be displayed;":
    "次のような場合、Taveloスコアが表示されないことがあります。",
  "・ECHONET Lite devices such as solar power generators and storage batteries are not registered.":
    "・太陽光発電や蓄電池などのECHONET Lite機器が登録されていない",
  "・The data from ECHONET Lite device is missing.": "・ECHONET Lite機器のデータが欠けている",
  "Please check if Ovra E is connected to the ECHONET Lite device correctly.":
    "Ovra EがECHONET Lite機器に正しく接続されているかご確認ください。",
} as const;
