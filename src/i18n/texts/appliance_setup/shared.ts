export const sharedTexts = {
  NAME: "名前",
  ICON: "アイコン",
  Preset: "プリセット",
  "Remote Model Number": "リモコン型番",
  Country: "国",
  Later: "あとで",
  Continue: "続ける",
  "Select Now": "今すぐ選択",
  "Name is empty": "名前を入力してください",
  "Failed to save appliance": "家電を保存できませんでした",
  "New Appliance": "新しい家電",
  "Confirm New Appliance": "新しい家電の確認",
  "Select appliance": "家電を選択",
  "Select appliances": "家電を選択してください",
  "1 appliance": "1台の家電",
  "{{count}} appliances": "{{count}}台の家電",
  "Select device": "Ovraを選択",
  "Select Icon": "アイコンを選択",
  "Register using a infrared remote control": "赤外線リモコンで登録する",
  "Visit our shop": "ショップを見る",
  "Tavelo Ovra3 is required to register this appliance": "この家電の登録にはTavelo Ovra 3が必要です",
  "Tavelo Ovra3 or Tavelo Ovra mini2 is required to register this appliance":
    "この家電の登録にはTavelo Ovra 3またはTavelo Ovra mini 2が必要です",
  'To add {{applianceName}}, Tavelo Ovra device software version has to be {{expectedVersion}} or above. Please select your Tavelo Ovra from the "Settings" and perform a software update.':
    "{{applianceName}}を追加するには、Tavelo Ovraのソフトウェアがバージョン{{expectedVersion}}以上である必要があります。「設定」からTavelo Ovraを選び、ソフトウェアを更新してください。",
  "This appliance is already registered. Do you want to register again?":
    "この家電はすでに登録されています。もう一度登録しますか？",
  "Tavelo Ovra nano can operate up to {{bridged_devices_limit}} appliances per unit via Matter. Please select the desired appliances.":
    "Tavelo Ovra nanoがMatterで操作できる家電は、1台につき{{bridged_devices_limit}}台までです。操作したい家電を選択してください。",
  "Yes, delete": "削除する",
  "If you delete the device, you will no longer be able to view past energy data, and if you have applied for a subsidy, you will no longer be able to submit information.":
    "機器を削除すると過去の電力データを見られなくなります。補助金を申請している場合は、情報を提出できなくなります。",
  "ELIIY Power Battery": "エリーパワー蓄電池",
  "Fuel Cell": "燃料電池",
} as const;
