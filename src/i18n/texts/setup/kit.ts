export const kitTexts = {
  Next: "次へ",
  Help: "ヘルプ",
  Continue: "続ける",
  Retry: "再試行",
  "Try Again": "もう一度試す",
  Timeout: "応答がありません",
  "Help Center": "ヘルプセンター",
  "Check Help Center": "ヘルプセンターを見る",
  "Contact Us": "お問い合わせ",
  Logout: "ログアウト",
  "Delete Account": "アカウントを削除",
  "See the help": "ヘルプを見る",
  "Almost there!": "もう少しです！",
  "※ 5GHz network is not supported.": "※ 5GHz帯には対応していません。",
  "Please restart Tavelo Ovra and the app and try again":
    "Tavelo Ovraとアプリを再起動して、もう一度お試しください",
  "Please accept to use phone location to set up WiFi for Tavelo Ovra":
    "Tavelo OvraのWi-Fiを設定するため、位置情報の利用を許可してください",
  "If it's flashing red": "赤く点滅している場合",
  "If Tavelo Ovra is flashing red, there is no connection to the cloud, or a wireless LAN connection is not established. Please do not reset and check {{theProblemAfterSetup}}. If the problem is still not resolved, please contact support.":
    "Tavelo Ovraが赤く点滅しているときは、クラウドまたはWi-Fiに接続できていません。リセットせずに、{{theProblemAfterSetup}}をご確認ください。解決しない場合は、サポートまでお問い合わせください。",
  "the problem after setup": "セットアップ後のトラブル",
  "Wireless LAN reconfiguration": "Wi-Fiの再設定",
  "To update your Tavelo Ovra wireless LAN settings, press the Reset button for 5 seconds to reset. {{readMoreAboutHowToReset}}":
    "Tavelo OvraでWi-Fiの設定を変更するには、リセットボタンを5秒間押してリセットしてください。{{readMoreAboutHowToReset}}",
  "Learn more about wireless LAN update procedure and how to reset it":
    "Wi-Fiの設定の変更手順とリセット方法を詳しく見る",
} as const;
