export const removeDeviceTexts = {
  Device: "機器",
  "To remove this Ovra from “{{name}}”, please remove all automations, scenes, and appliances that use this Ovra.":
    "このOvraを「{{name}}」から削除するには、このOvraを使っているオートメーション、シーン、家電をすべて削除してください。",
  "If you are experiencing trouble operating home appliances": "家電をうまく操作できない場合",
  "The deletion is not necessary if you are experiencing problems with your home appliances. In case your network settings have changed due to changes to the wireless LAN, please select 'Update Wireless LAN settings' from this device settings.\nIf you have any problems, please do not delete the device and contact support.":
    "家電の操作に問題があっても、Ovraを削除する必要はありません。Wi-Fiの変更などでネットワークの設定が変わった場合は、このOvraの設定で「Wi-Fiの設定を変更」を選択してください。\nお困りの場合は、削除せずにサポートへお問い合わせください。",
  AUTOMATIONS: "オートメーション",
  SCENES: "シーン",
  APPLIANCES: "家電",
  Support: "サポート",
  "Remove {{name}}?": "「{{name}}」を削除しますか？",
  "You will not be able to view the past energy data.": "過去の電力データは見られなくなります。",
  "Are you sure you would like to remove this Ovra? This action cannot be undone.":
    "このOvraを削除しますか？この操作は取り消せません。",
  Remove: "削除",
  "Removal successful": "削除しました",
  "{{name}} has been removed from the Home.": "{{name}}をホームから削除しました。",
  ICON: "アイコン",
  "Untitled Scene": "無題のシーン",
  "CONTROL SETTINGS": "操作の設定",
  "Enable this automation": "オートメーションを有効にする",
  TRIGGER: "トリガー",
  ACTION: "アクション",
  Notification: "通知",
  "Delete {{name}}?": "「{{name}}」を削除しますか？",
  "If you delete the device, you will not be able to view the past energy data.":
    "機器を削除すると、過去の電力データは見られなくなります。",
  "Failed to delete automation": "オートメーションを削除できませんでした",
} as const;
