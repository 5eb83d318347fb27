export const powerTestTexts = {
  "Check Appliance": "動作の確認",
  "Found a {{manufacturer}} AC": "{{manufacturer}}のエアコンが見つかりました",
  "Found a {{manufacturer}} TV": "{{manufacturer}}のテレビが見つかりました",
  "Found a {{manufacturer}} Light": "{{manufacturer}}の照明が見つかりました",
  "Press the following power button and check if appliance is working.":
    "下の電源ボタンをタップして、家電が動くか確認してください。",
  Power: "電源",
  Working: "動いた",
  "Not working": "動かない",
  "Failed to send": "送信できませんでした",
  "Is the appliance not working?": "家電が動きませんか？",
  "Sending the signal read by Tavelo Ovra": "Tavelo Ovraが読み取った信号を送る",
  'It appears that the preset you had the remote control loaded and detected did not operate your appliance. Press "Send" below and try to see if it responds with the signal from the remote control that was loaded when it was detected.':
    "リモコンから検出したプリセットでは家電が動かなかったようです。下の「送信」をタップして、検出のときに読み取ったリモコンの信号に家電が反応するか試してください。",
  Send: "送信",
  '"Send" did not respond': "「送信」で反応しなかった場合",
  'If the appliance does not respond, please make sure that Tavelo Ovra can see through the appliance or there are no obstructions in between and try again by pressing "Send".':
    "Tavelo Ovraから家電を見通せるか、間に障害物がないかを確認して、もう一度「送信」をタップしてください。",
  '"Send" respond': "「送信」で反応した場合",
  "If the appliance responds, it is possible that the correct candidate could not be detected. Please select from the other candidates detected and try again to see if it works.":
    "正しい候補を検出できなかった可能性があります。検出されたほかの候補を選んで、動くかどうか試してください。",
  "Try Similar Remote Signals": "似ているリモコンを試す",
  "If none of the detected candidates work, you can register the button on the remote control as it is.":
    "どの候補でも動かない場合は、リモコンのボタンをそのまま登録できます。",
  "Register with the learning function": "学習機能で登録する",
  "Try another candidate": "ほかの候補を試す",
  "If the appliance does not work properly, you can select from the manufacturer and try again.":
    "家電が正しく動かない場合は、メーカーから選び直して試すことができます。",
  "Select Appliance Manufacturer": "メーカーを選択",
  "Select Remote Model Number": "リモコン型番を選択",
  "If that doesn't solve the problem": "解決しない場合",
  "Please check the Help Center or contact Tavelo Support for more information.":
    "ヘルプセンターをご覧いただくか、Taveloサポートまでお問い合わせください。",
  "Help Center/Contact Us": "ヘルプセンター・お問い合わせ",
} as const;
