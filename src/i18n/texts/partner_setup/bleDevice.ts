export const bleDeviceTexts = {
  "Bluetooth® Low Energy Device Configuration": "Bluetooth®機器の設定",
  "Use Tavelo Ovra's Device Extension Macro to configure Bluetooth® Low Energy devices. Please see the link below for detailed configuration instructions.":
    "Tavelo Ovraの機器拡張マクロを使って、Bluetooth® Low Energy機器を設定します。詳しい設定方法は下のリンクをご覧ください。",
  "We also have a Tavelo developer community (Discord server) where developers can communicate with each other.":
    "開発者どうしで交流できるTavelo開発者コミュニティ（Discordサーバー）もあります。",
  "How to use Tavelo Ovra's Device Extension Macro": "Tavelo Ovraの機器拡張マクロの使い方",
  "Tavelo Developer Community": "Tavelo開発者コミュニティ",
  "Start Configuration": "設定を始める",
  "Scan Results": "検索結果",
  "Name or MAC address": "名前またはMACアドレス",
  "Timeout occurred while scanning.": "検索中に応答がありませんでした。",
  "Couldn't find the device": "機器が見つかりませんでした",
  "Scan fail with error. error code: {{code}}": "検索できませんでした。エラーコード：{{code}}",
} as const;
