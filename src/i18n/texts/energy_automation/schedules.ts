/** These texts belong to the editors of the car's and the storage battery's automations. */
export const schedulesTexts = {
  "Are you sure you want to discard this automation?": "このオートメーションを破棄しますか？",
  "BATTERY LEVEL RESERVE": "非常用に残す蓄電量",
  CHARGING: "充電",
  "Charging EV batteries at the set time.": "設定した時間にEVのバッテリーを充電します。",
  DISCHARGING: "放電",
  "Discharging EV batteries at the set time.": "設定した時間にEVのバッテリーから放電します。",
  "Enable this automation": "オートメーションを有効にする",
  "End Time": "終了時刻",
  "Start Time": "開始時刻",
  "This setting restricts regular usage up to a designated level of remaining battery storage, ensuring power supply during a blackout. When market linked automation is enabled for the battery, the power feed will cease once the reserve drops below the specified battery storage level.":
    "停電に備えて、指定した蓄電量をふだんは使わずに残しておく設定です。蓄電池の市場連動オートメーションが有効な間は、残量が指定した値を下回ると給電を停止します。",
  "※ For more information, click {{here}}": "※ 詳しくは{{here}}",
} as const;
