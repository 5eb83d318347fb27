export const matterTexts = {
  Manufacturer: "メーカー",
  Name: "名前",
  "Click {{here}} to delete.": "ペアリングの解除は{{here}}から行えます。",
  here: "こちら",
  "Deleting a pairing from the Tavelo Home app does not delete it from Matter-linked devices; you must delete the appliance from Matter-linked devices as well.":
    "Tavelo Homeアプリでペアリングを解除しても、Matterで連携中の機器には家電が残ります。連携中の機器からも家電を削除してください。",
  "If you delete the pairing from the Matter linked device, there is no need to delete the pairing from the Tavelo Home application. Please refer to {{here}} for how to delete from each service.":
    "連携中の機器でペアリングを解除した場合、Tavelo Homeアプリでの解除は不要です。各サービスでの解除方法は{{here}}をご覧ください。",
  "If you still want to delete pairing from the Tavelo Home app, tap the button.":
    "Tavelo Homeアプリでペアリングを解除する場合は、下のボタンをタップしてください。",
  "Delete pairing": "ペアリングを解除",
  'To delete pairing, Tavelo Ovra nano device software version has to be {{expectedVersion}} or above. Please select your Tavelo Ovra from the "Settings" and perform a software update.':
    "ペアリングの解除には、Tavelo Ovra nanoのソフトウェア{{expectedVersion}}以降が必要です。「設定」でOvraを選択し、ソフトウェアを更新してください。",
  Timeout: "応答がありません",
  "Request timed out": "時間内に応答がありませんでした",
  "Start pairing": "ペアリングを開始",
  "Settings in the Home App": "「ホーム」アプリでの設定方法",
  "An unexpected error occurred.": "予期しないエラーが発生しました。",
  "Play the video": "動画を再生",
  "Pairing cannot be activated because it has already been paired with multiple devices. To continue, please delete pairing with other devices.":
    "ペアリングできる機器の上限に達しています。続けるには、ほかの機器とのペアリングを解除してください。",
  "Pairing cannot be activated because the {{name}} is offline.":
    "{{name}}がオフラインのため、ペアリングを開始できません。",
  "Your device is ready. Please switch to an app such as Apple Home to proceed with pairing.":
    "準備ができました。Appleの「ホーム」などのアプリに切り替えて、ペアリングを進めてください。",
} as const;
