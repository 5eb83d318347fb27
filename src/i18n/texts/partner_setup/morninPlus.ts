export const morninPlusTexts = {
  "Setup mornin' plus": "mornin' plusの設定",
  "Open the mornin' plus app": "mornin' plusアプリを開く",
  "Generate link code": "連携コードを発行",
  "Quit the mornin' plus app": "mornin' plusアプリを終了",
  "1. Tap the menu in the upper left corner and then tap {{about}}.":
    "1. 左上のメニューをタップし、{{about}}をタップします。",
  "[About mornin']": "［mornin'について］",
  "2. Tap {{appLinking}} on the About mornin'.":
    "2. 「mornin'について」の画面で{{appLinking}}をタップします。",
  "[App linking]": "［アプリ連携］",
  "1. Tap {{generate}} at the bottom of the screen.": "1. 画面下部の{{generate}}をタップします。",
  "[Generate link code]": "［連携コードを発行］",
  "2. Tap {{copy}}.": "2. {{copy}}をタップします。",
  "[Copy to clipboard]": "［クリップボードにコピー］",
  "3. Select mornin' plus on the screen for selecting the device to be linked.":
    "3. 連携する機器を選ぶ画面でmornin' plusを選択します。",
  "1. {{quite}} before returning to the Tavelo Home app.": "1. Tavelo Homeアプリに戻る前に、{{quite}}。",
  "Be sure to exit the mornin' plus app": "必ずmornin' plusアプリを終了してください",
  "Couldn't open the mornin'plus app": "mornin' plusアプリを開けませんでした",
  "Open the mornin'plus app manually.": "mornin' plusアプリを手動で開いてください。",
  "Send link code": "連携コードを送信",
  "Send the clipboard letters. Please be sure to close the mornin' plus app.":
    "クリップボードの文字列を送信します。mornin' plusアプリは必ず終了してください。",
  "Please scan again": "もう一度検索してください",
  "There are mornin' plus that could not connect": "接続できなかったmornin' plusがあります",
  "Failed to connect mornin' plus": "mornin' plusに接続できませんでした",
} as const;
