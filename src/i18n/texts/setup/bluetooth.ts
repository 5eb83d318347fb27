export const bluetoothTexts = {
  "Is the light blinking?": "点滅していますか？",
  "The light blinks yellow slowly.\nSetup takes about 15 minutes.":
    "ランプが黄色くゆっくり点滅します。\nセットアップは15分ほどです。",
  "If the light is not visible, unplug and re-plug the power supply. If the light is not blinking yellow, it will not be detected. If the blinking is fast or the color is different, please refer to the help.":
    "ランプがつかない場合は、電源を抜いて差し込み直してください。黄色く点滅していないと検出できません。点滅が速い場合や色が違う場合は、ヘルプをご覧ください。",
  "Reset device": "Ovraをリセット",
  "Press the reset button for 5 seconds to renew Wi-Fi setting. You will need to re-verify your smart meter after resetting.":
    "Wi-Fiの設定を変更するには、リセットボタンを5秒間押してください。リセット後は、スマートメーターの再認証が必要です。",
  "If you update the wireless LAN, you will have to pair again, do you want to continue?":
    "Wi-Fiの設定を変更すると、ペアリングをやり直す必要があります。続けますか？",
  "Looking for a device": "Ovraを探しています",
  "This may take a few seconds...": "数秒かかることがあります…",
  "If the screen does not proceed, please make sure that Bluetooth and location permissions are granted from the Settings app.":
    "画面が進まない場合は、設定アプリでBluetoothと位置情報が許可されていることを確認してください。",
  "Connecting to the device": "Ovraに接続しています",
  "Retrieving Wi-Fi list": "Wi-Fiの一覧を取得しています",
  "Device found": "Ovraが見つかりました",
  "Do you want to set up this {{device}}?": "この{{device}}をセットアップしますか？",
  "Set this device": "このOvraをセットアップ",
  Devices: "Ovraを選択",
  "Bluetooth communication has failed, please set up Tavelo Ovra in the immediate vicinity":
    "Bluetoothで通信できませんでした。Tavelo Ovraのすぐ近くでセットアップしてください。",
  "Device could not be detected. Please make sure you have selected the correct model; if the LED light is not blinking yellow, please perform a reset":
    "Ovraが見つかりませんでした。選択したモデルが正しいか確認してください。ランプが黄色く点滅していない場合は、リセットしてください。",
  "Connecting to Wi-Fi": "Wi-Fiに接続しています",
  "Registering this {{device}}": "{{device}}を登録しています",
  "Timeout occurred while connecting to Wi-Fi": "Wi-Fiへの接続中に応答がありませんでした",
  "Please check the password, and whether Tavelo Ovra is near your Wi-Fi router.":
    "パスワードが正しいか、Tavelo OvraがWi-Fiルーターの近くにあるかを確認してください。",
  "Timeout occurred while registering {{device}}.": "{{device}}の登録中に応答がありませんでした。",
} as const;
