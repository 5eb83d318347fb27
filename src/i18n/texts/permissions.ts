export const permissionTexts = {
  "Turn on Location Services": "位置情報サービスをオンにしてください",
  Settings: "設定",
  Help: "ヘルプ",
  'Please enable "Use location" and "Google Location Accuracy" from your device settings.':
    "端末の設定で「位置情報を使用」と「Google 位置情報の精度」をオンにしてください。",
  "Tavelo Home Location permission needs to be set up to Always and Precise Location to be turned on.":
    "Tavelo Homeの位置情報の許可を「常に」にし、「正確な位置情報」をオンにしてください。",
  "Location Services needs to be turned on in Settings > Privacy > Location Services.":
    "「設定」>「プライバシー」>「位置情報サービス」で位置情報サービスをオンにしてください。",
  "Location Services needs to be turned on in Settings > Privacy & Security > Location Services.":
    "「設定」>「プライバシーとセキュリティ」>「位置情報サービス」で位置情報サービスをオンにしてください。",
  "Please activate Google Location Accuracy.": "「Google 位置情報の精度」をオンにしてください。",
  "Please activate Use location and Google Location Accuracy.":
    "「位置情報を使用」と「Google 位置情報の精度」をオンにしてください。",
  "Location while the app is closed": "アプリを閉じている間の位置情報",
  "Tavelo collects location data even while the app is closed, to run automations when you arrive or leave and to know whether you are at home. To allow this, choose “Allow all the time” in the next step.":
    "Taveloは、到着や出発に合わせてオートメーションを動かし、在宅かどうかを知るために、アプリを閉じている間も位置情報を収集します。許可するには、次の画面で「常に許可」を選んでください。",
  Continue: "続ける",
  "Access to device's location": "位置情報へのアクセス",
  "Access to device's background location": "バックグラウンドでの位置情報へのアクセス",
  "Access to device's background location is required to use location-based automations":
    "位置情報を使うオートメーションには、バックグラウンドでの位置情報へのアクセスが必要です",
  "Change your location permissions to “Allow all the time“ to use location-based automation.":
    "位置情報を使うオートメーションを利用するには、位置情報の権限を「常に許可」に変更してください。",
  "Access to device's location is required to connect Ovra and execute automations":
    "Ovraへの接続とオートメーションの実行には、位置情報へのアクセスが必要です",
  "Change your Nearby devices permissions to “Allow“ to connect to the Ovra.":
    "Ovraに接続するには、「付近のデバイス」の権限を「許可」に変更してください。",
} as const;
