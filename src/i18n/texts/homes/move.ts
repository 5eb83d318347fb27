export const moveTexts = {
  "All appliances, automations, and scenes will also be moved with the selected Ovra.":
    "選択したOvraと一緒に、家電、オートメーション、シーンもすべて移動します。",
  "Next: Select Home": "次へ：ホームを選択",
  "Next: Confirm": "次へ：確認",
  "Status: No Ovras": "Ovraなし",
  "Status: {{number}} Ovras": "Ovra {{number}}台",
  "TRANSFER FROM": "移動元",
  "TRANSFER TO": "移動先",
  "OVRAS TO TRANSFER": "移動するOvra",
  "Complete transfer": "移動する",
  Automation: "オートメーション",
  Scene: "シーン",
  Appliance: "家電",
  "Transfer Ovras": "Ovraを移動",
  "Are you sure you would like to transfer Ovras to this Home? This action cannot be undone.":
    "Ovraをこのホームに移動しますか？この操作は取り消せません。",
  "Yes, transfer": "移動する",
  "Transfer completed": "移動が完了しました",
  "The transfers of {{deviceNames}} from {{fromHome}} to {{toHome}} have been completed.":
    "{{deviceNames}}を{{fromHome}}から{{toHome}}に移動しました。",
  "“{{name}}”": "「{{name}}」",
  ", ": "、",
  " and ": "と",
} as const;
