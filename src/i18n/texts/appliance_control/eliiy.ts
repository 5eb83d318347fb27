export const eliiyTexts = {
  "Charge：{{chargingStart}}-{{chargingEnd}} / Discharge：{{dischargingStart}}-{{dischargingEnd}}\nDepth-of-discharge：{{runawaySetting}}%":
    "充電：{{chargingStart}}〜{{chargingEnd}} / 放電：{{dischargingStart}}〜{{dischargingEnd}}\n放電深度：{{runawaySetting}}%",
  "Depth-of-discharge：{{runawaySetting}}%": "放電深度：{{runawaySetting}}%",
  "Charge：{{chargingStart}}-{{chargingEnd}}\nDepth-of-discharge：{{runawaySetting}}% / Charge level：{{chargingLimitSetting}}%":
    "充電：{{chargingStart}}〜{{chargingEnd}}\n放電深度：{{runawaySetting}}% / 充電レベル：{{chargingLimitSetting}}%",
  "Unsaved Changes": "保存していない変更があります",
  "If you leave before saving, the changes you made will be lost.":
    "保存せずに移動すると、変更した内容は失われます。",
  Leave: "保存せずに移動",
  "Keep editing": "編集を続ける",
  "TIME SETTING": "時間設定",
  "Start of charging": "充電開始",
  "End of charging": "充電終了",
  "Start of discharge": "放電開始",
  "End of discharge": "放電終了",
  "DEPTH-OF-DISCHARGE": "放電深度",
  "CHARGE LEVEL": "充電レベル",
  "Charging and discharging times overlap.": "充電と放電の時間が重なっています。",
  "Operated from Tavelo Ovra E": "Tavelo Ovra Eから操作する",
  "To operate the storage battery from Tavelo Ovra E, please enable this option. Once enabled, operation from ELIIY Power battery unit is no longer possible. For more information is {{here}}":
    "蓄電池をTavelo Ovra Eから操作するには、この設定をオンにしてください。オンにすると、エリーパワーの蓄電池本体からは操作できなくなります。詳しくは{{here}}",
  here: "こちら",
  "OPERATION MODE SELECTION": "運転モードの選択",
  Mode: "モード",
  "Values from {{minValue}} to {{maxValue}}, representing {{rangeMin}}-{{rangeMax}}%.":
    "{{minValue}}〜{{maxValue}}の値は{{rangeMin}}〜{{rangeMax}}%を表します。",
} as const;
