export const wifiFormTexts = {
  "Wi-Fi Setup": "Wi-Fiの設定",
  "Connect to Wi-Fi": "Wi-Fiに接続",
  "Select your Home Wi-Fi network and\ninput the password.":
    "ご自宅のWi-Fiを選択し、\nパスワードを入力してください。",
  "Network SSID": "ネットワーク名",
  Password: "パスワード",
  "If you can't find the SSID, make sure your Wi-Fi router supports 2.4GHz and then use the Set up nearby.":
    "ネットワークが見つからない場合は、ルーターが2.4GHz帯に対応しているか確認し、その近くでセットアップしてください。",
  "Connect to Wi-Fi without password?": "パスワードなしでWi-Fiに接続しますか？",
  "Device MAC address": "OvraのMACアドレス",
  "MAC address": "MACアドレス",
  "MAC ADDRESS": "MACアドレス",
  "If you have MAC address filtering enabled on your Wi-Fi router, you will need to allow Tavelo Ovra device's MAC address to connect to your Wi-Fi router.":
    "Wi-FiルーターでMACアドレスフィルタリングを使用している場合は、Tavelo OvraのMACアドレスの接続を許可してください。",
  "Unable to communicate with the device": "Ovraと通信できませんでした",
  "Select Wi-Fi Network": "Wi-Fiを選択",
  "Rescan Wi-Fi Networks": "Wi-Fiを再検索",
  "Connect to other Wi-Fi Network": "ほかのWi-Fiに接続",
  "Input Wi-Fi Network": "ネットワーク名を入力",
  "Home Wi-Fi": "ご自宅のWi-Fi",
  "Tavelo Ovra can only connect to 2.4GHz, 802.11 b/g/n Wi-Fi networks":
    "Tavelo Ovraが接続できるのは、2.4GHz帯（802.11 b/g/n）のWi-Fiのみです",
  "Failed to set network": "ネットワークを設定できませんでした",
} as const;
