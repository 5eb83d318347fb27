export const accessPointTexts = {
  "Setup Ovra": "Ovraのセットアップ",
  "Please plug in your Ovra.\nFor the initial setup we recommend that\nyou place the Ovra near your Wi-Fi router.\n(You can relocate your Ovra after the setup process)":
    "Ovraを電源に接続してください。\n初回はWi-Fiルーターの近くでの\nセットアップをおすすめします。\n（セットアップ後は移動できます）",
  "Connect to your home Wi-Fi first": "先にご自宅のWi-Fiに接続してください",
  "Choose the network in Settings > Wi-Fi.": "「設定」>「Wi-Fi」でネットワークを選択してください。",
  "Connect to home Wi-Fi to begin setup": "ご自宅のWi-Fiに接続してから始めてください",
  'Connect your smartphone to the home Wi-Fi, and continue the setup process until you get to the page: “Connect to Ovra’s WiFi.“\n\nOnce you have reached "Connect to Ovra’s WiFi" page, then connect to Tavelo Ovra’s network, following the instructions on the page.':
    "端末をご自宅のWi-Fiに接続し、「OvraのWi-Fiに接続」の画面までセットアップを進めてください。\n\nその画面が表示されたら、案内に従ってTavelo Ovraのネットワークに接続してください。",
  "Connect to Ovra's Wi-Fi": "OvraのWi-Fiに接続",
  "1. Open Wi-Fi Settings.": "1. Wi-Fiの設定を開く",
  "Open Wi-Fi Settings": "Wi-Fiの設定を開く",
  "2. Connect to Ovra’s network": "2. Ovraのネットワークに接続する",
  "3. Enter “{{password}}” as password": "3. パスワードに「{{password}}」と入力する",
  "4. Reopen Ovra app after Wi-Fi connection is completed": "4. 接続できたら、このアプリに戻る",
  "1. Scan Tavelo Ovra": "1. Tavelo Ovraを検索する",
  "Start Scan": "検索を開始",
  "2. Select Tavelo Ovra": "2. Tavelo Ovraを選択する",
  "2. Join Tavelo Ovra's Wi-Fi": "2. Tavelo OvraのWi-Fiに接続する",
  "After tapping the ”Start Scan”, this dialog will appear a few seconds later.":
    "「検索を開始」をタップすると、数秒後にこのダイアログが表示されます。",
  "After tapping the ”Start Scan”, this dialog will appear a few seconds later. Please tap ”Join” to join Tavelo Ovra's Wi-Fi":
    "「検索を開始」をタップすると、数秒後にこのダイアログが表示されます。「接続」をタップして、Tavelo OvraのWi-Fiに接続してください。",
  "After ”Select Tavelo Ovra”, please remove the Ovra-XXXXXX settings from the Wi-Fi in Android Settings App then retry if you get a dialog that written ”Something came up The application has cancelled the request to choose a device.”":
    "Tavelo Ovraを選択した後に「エラーが発生しました。デバイスの選択リクエストはアプリによってキャンセルされました」と表示された場合は、Androidの設定アプリのWi-FiでOvra-XXXXXXを削除してから、もう一度お試しください。",
  "Scanning for Tavelo Ovra...": "Tavelo Ovraを探しています…",
  "Connected, scanning for Wi-Fi networks": "接続しました。Wi-Fiを検索しています",
  "Waiting Tavelo Ovra is to be ready": "Tavelo Ovraの準備を待っています",
  "Please activate WiFi on your phone.": "端末のWi-Fiをオンにしてください。",
  "Tavelo Ovra not found.": "Tavelo Ovraが見つかりませんでした。",
  "iOS internal error. Please reboot this iPhone/iPad device and try again.":
    "iOSの内部エラーが発生しました。iPhone/iPadを再起動して、もう一度お試しください。",
  "Unknown error. Please try again. Error Code: {{errorcode}}":
    "不明なエラーが発生しました。もう一度お試しください。エラーコード：{{errorcode}}",
  'If you fail to continue the setup after connecting to "Ovra-xxxxxx", please reboot your iOS device and try again':
    "「Ovra-xxxxxx」に接続した後にセットアップが進まない場合は、端末を再起動してもう一度お試しください",
  "When connecting to Ovra’s network, a message may appear that says “This Wi-Fi network has no internet access.”\nPlease check message and keep connecting with Ovra.":
    "Ovraのネットワークに接続すると、「このWi-Fiネットワークはインターネットに接続していません」と表示されることがあります。\nその場合も、Ovraとの接続を維持してください。",
  "In order to continue with the Wi-Fi setup, please allow Local Network access to Tavelo Ovra.":
    "Wi-Fiの設定を続けるには、Tavelo Ovraにローカルネットワークへのアクセスを許可してください。",
  "Failed to scan networks": "ネットワークを検索できませんでした",
  "Please reboot your devices": "Ovraと端末を再起動してください",
  "Please reboot Tavelo Ovra and your smartphone, and try again.\n\nAlso, make sure that you are using the supplied cable and adapter (if you have Ovra mini, use such an USB adapter that comes with smartphones) to power Tavelo Ovra.\n\nIf you are using VPN or Ad blocker on your smartphone, please turn them off during the setup.":
    "Tavelo Ovraと端末を再起動して、もう一度お試しください。\n\nTavelo Ovraの電源には、付属のケーブルとアダプター（Ovra miniの場合はスマートフォンに付属するようなUSBアダプター）を使用してください。\n\n端末でVPNや広告ブロックを使用している場合は、セットアップ中はオフにしてください。",
  "Tap!": "タップ！",
  "Setting Up": "セットアップ中",
  "Tap the Ovra!": "Ovraをタップ！",
  "Tap the Ovra’s center to complete the setup.": "Ovraの中央をタップして、セットアップを完了してください。",
  "Setting up Ovra": "Ovraをセットアップしています",
  "Ovra is connecting to the Wi-Fi network": "OvraがWi-Fiに接続しています",
  "Connecting to Internet": "インターネットに接続しています",
  "Setup failed": "セットアップできませんでした",
  "Confirm the password": "パスワードを確認してください",
  "The password you need to enter here is not “{{password}}”, but is the password used for connecting to your home Wi-Fi.\n\nPlease also confirm the “SSID” part, where it should display your home Wi-Fi name that you are trying to connect Tavelo Ovra.\n\nYou could check what has been input by tapping the ‘eye’ icon.\n\nIf you still keep getting this error, please reboot your smartphone and try again.":
    "ここで入力するのは「{{password}}」ではなく、ご自宅のWi-Fiのパスワードです。\n\n「ネットワーク名」に、Tavelo Ovraを接続するご自宅のWi-Fiが表示されていることも確認してください。\n\n入力した内容は、目のアイコンをタップすると確認できます。\n\n解決しない場合は、端末を再起動してもう一度お試しください。",
  "Check Ovra’s LED status": "Ovraのランプを確認してください",
  "First, check if Ovra’s LED is still blinking in yellow.\n\nIf Ovra’s LED is turned off, please force close this app and re-open to see if Ovra device has successfully been set up.\n\nIf Ovra’s LED is still blinking in yellow, please check below and try again.\n・Reboot Tavelo Ovra and place it near the Wi-Fi router.\n・Reboot the Wi-Fi router.\n・If you use Wi-FI extender or mesh Wi-Fi unit, please turn off the cordless units during the setup\n\nIf you still keep getting this error, please reboot your smartphone and try again.":
    "まず、Ovraのランプがまだ黄色く点滅しているか確認してください。\n\nランプが消えている場合は、アプリを終了して開き直し、Ovraのセットアップが完了しているか確認してください。\n\n黄色く点滅している場合は、次の点を確認してもう一度お試しください。\n・Tavelo Ovraを再起動し、Wi-Fiルーターの近くに置く\n・Wi-Fiルーターを再起動する\n・中継機やメッシュWi-Fiを使用している場合は、セットアップ中は子機の電源を切る\n\n解決しない場合は、端末を再起動してもう一度お試しください。",
} as const;
