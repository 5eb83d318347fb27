export const marketTexts = {
  "&": "と",
  Active: "実行時間",
  "Active period is not displayed because the Market linked automation is turned OFF.":
    "市場連動オートメーションがオフのため、実行時間は表示されません。",
  "Active period of the market linked automation is during {{period}} in the {{area}} area. If the highest market price persists for a long period of time, the active period might be longer than the set time period.":
    "{{area}}の市場連動オートメーションの実行時間は{{period}}です。最高値が長く続く場合は、設定した時間より長く実行されることがあります。",
  Charge: "充電",
  Discharge: "放電",
  "Elec. price": "市場価格",
  "Market Linked Automation for AC": "エアコンの市場連動",
  "Market Linked Automation for battery": "蓄電池の市場連動",
  "PRICE IS NOT AVAILABLE TO VIEW": "価格はまだ表示できません",
  "Prices have not yet been made public yet. It will be updated between 10:00 - 12:00.":
    "価格はまだ公開されていません。10:00〜12:00の間に更新されます。",
  "The trigger price is higher than today's peak price, therefore the market linked automation will not be executed today.":
    "設定した価格が今日の最高値より高いため、今日は市場連動オートメーションは実行されません。",
  "The trigger price is higher than today's peak price, therefore you will not get notified today.":
    "設定した価格が今日の最高値より高いため、今日は通知されません。",
  "The trigger price is lower than today's lowest price, therefore the market linked automation will not be executed today.":
    "設定した価格が今日の最安値より低いため、今日は市場連動オートメーションは実行されません。",
  "The trigger price is lower than today's lowest price, therefore you will not get notified today.":
    "設定した価格が今日の最安値より低いため、今日は通知されません。",
  "There is no activation time of the market linked automation in the {{area}} area.":
    "{{area}}には市場連動オートメーションの実行時間がありません。",
  Threshold: "しきい値",
  TODAY: "今日",
  "Today, there will be no active period of the market linked automation in the {{area}} area.":
    "今日、{{area}}では市場連動オートメーションは実行されません。",
  TOMORROW: "明日",
  "We notify you at {{period}}": "{{period}}に通知します",
  yen: "円",
  "You will not be notified today.": "今日は通知されません。",

  // The heat pump's card
  "Boiling schedule can be changed": "沸き上げの予定を変更できます",
  "Change mode from night to noon": "夜間の沸き上げを昼間に変更",
  "Change mode from noon to night": "昼間の沸き上げを夜間に変更",
  "EcoCute cons.": "エコキュートの消費電力",
  Executed: "実行",
  here: "こちら",
  "Saved cost": "節約額",
  "Solar Power": "太陽光発電",
  times: "回",
  Today: "今日",
  Tomorrow: "明日",
  Total: "合計",
  Yesterday: "昨日",
  "{{date}}'s EcoCute Automation": "{{date}}のエコキュートの予定",
  "※ Savings are approximate amounts and may differ from actual savings.\nFor more information, click {{here}}":
    "※ 節約額は概算のため、実際の金額とは異なる場合があります。\n詳しくは{{here}}",
} as const;
