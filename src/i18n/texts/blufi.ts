export const blufiTexts = {
  " Please try again after resetting {{device}}.": "{{device}}をリセットしてから、もう一度お試しください。",
  "Checking version": "バージョンを確認しています",
  "Connected to {{device}}": "{{device}}に接続しました",
  "Connecting Error": "接続エラー",
  "Downloading {{progress}}%": "ダウンロード中 {{progress}}%",
  "Error code": "エラーコード",
  "Error code: {{reason}}": "エラーコード：{{reason}}",
  "Failed to register {{device}}.": "{{device}}を登録できませんでした。",
  "Please activate Bluetooth on your phone.": "端末のBluetoothをオンにしてください。",
  "Please allow Bluetooth for this app in your phone's settings.":
    "端末の設定で、このアプリにBluetoothの使用を許可してください。",
  "Please restart {{device}} and try again in a state close to your smartphone. If this happens again, please try restarting the Tavelo Home app.":
    "{{device}}を再起動し、端末の近くに置いてもう一度お試しください。解決しない場合は、Tavelo Homeアプリを再起動してください。",
  "Please restart {{device}} and try again in a state close to your smartphone. If this happens again, please try restarting your smartphone.":
    "{{device}}を再起動し、端末の近くに置いてもう一度お試しください。解決しない場合は、端末を再起動してください。",
  "Updating to the latest version": "最新のバージョンに更新しています",
  "the device": "Ovra",
} as const;
