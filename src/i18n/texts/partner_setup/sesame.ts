export const sesameTexts = {
  "Setup SESAME bot": "SESAME botの設定",
  "Setup SESAME5": "SESAME5の設定",
  "SESAME bot": "SESAME bot",
  "Get QR code": "QRコードを用意",
  "Take a screenshot of the QR code in the SESAME app for integration with the Tavelo Home app.":
    "Tavelo Homeアプリと連携するため、SESAMEアプリでQRコードのスクリーンショットを撮ってください。",
  "How to get QR code": "QRコードの取得方法",
  Share: "共有",
  Skip: "スキップ",
  Support: "サポート",
  "How to get the QR code on the SESAME app": "SESAMEアプリでQRコードを取得する方法",
  "Open the SESAME app": "SESAMEアプリを開く",
  "Open the SESAME app and tap the {{sesameDeviceName}} you want to set up.":
    "SESAMEアプリを開き、セットアップする{{sesameDeviceName}}をタップします。",
  "Tap the menu in the top right corner": "右上のメニューをタップします。",
  "Tap {{shareSesameKey}}": "「{{shareSesameKey}}」をタップします。",
  "Share the key of the Sesame": "セサミの鍵をシェア",
  "Select {{ownerKey}} or {{managerKey}}": "「{{ownerKey}}」または「{{managerKey}}」を選びます。",
  "Owner Key": "オーナー鍵",
  "Manager Key": "マネージャー鍵",
  "A QR code will appear, tap the share button and save the image in your photo library.":
    "QRコードが表示されたら、共有ボタンをタップして画像を写真ライブラリに保存します。",
  "Couldn't open the SESAME app": "SESAMEアプリを開けませんでした",
  "Please open the SESAME app manually.": "SESAMEアプリを手動で開いてください。",
  "Read QR code": "QRコードを読み取る",
  "Choose the QR code from your photo library that you obtained from the SESAME app.":
    "SESAMEアプリで取得したQRコードを写真ライブラリから選んでください。",
  "QR code is incorrect": "QRコードが正しくありません",
  "Only QR codes for owner or manager keys can be used.":
    "使用できるのはオーナー鍵またはマネージャー鍵のQRコードだけです。",
  "Only QR codes for SESAME bot can be used.": "使用できるのはSESAME botのQRコードだけです。",
  "Image read failure": "画像を読み込めませんでした",
  "We were unable to read the image. code: {{errorCode}}. reason: {{reason}}":
    "画像の読み込み中にエラーが発生しました。コード：{{errorCode}}、理由：{{reason}}",
  "QR code read failure": "QRコードを読み取れませんでした",
  "We were unable to read the QR code. Please check that the selected image is the SESAME QR code and try to read it again.":
    "選んだ画像がSESAMEのQRコードであることを確認して、もう一度読み取ってください。",
  "QR code decode failure": "QRコードを解読できませんでした",
  "We were unable to decode the QR code. reason: {{reason}}":
    "QRコードの解読中にエラーが発生しました。理由：{{reason}}",
  "Scanning for {{type}}": "{{type}}を探しています",
  "Request failed: {{error_code}}": "実行できませんでした。\nエラーコード：{{error_code}}",
  "{{type}} not found.": "{{type}}が見つかりませんでした。",
  "Request timed out": "時間内に応答がありませんでした",
  "The distance between the {{deviceName}} and Ovra may be too far for stable operation, but do you still want to register it?":
    "{{deviceName}}とOvraが離れているため、動作が安定しない可能性があります。このまま登録しますか？",
  "Failed to connect {{type}}": "{{type}}に接続できませんでした",
  "Place the {{type}} near the Ovra and select the device on the screen again.":
    "{{type}}をOvraの近くに置いて、画面の機器をもう一度選択してください。",
} as const;
