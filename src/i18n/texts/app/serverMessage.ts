export const serverMessageTexts = {
  "Under maintenance": "メンテナンス中です",
  "We are currently under maintenance.": "現在メンテナンス中です。",
  "Tavelo Home is temporarily unavailable.\nWe apologize for the inconvenience.\nWe will be back as soon as the work is done.\n\nYou do not need to reset your Tavelo devices or reinstall the application.\nPlease wait a while and check the status page for updates.":
    "Tavelo Homeは現在ご利用になれません。\nご不便をおかけして申し訳ございません。\n作業が終わりしだい再開します。\n\nTavelo製品のリセットやアプリの再インストールは必要ありません。\nしばらくお待ちいただき、最新の状況はステータスページでご確認ください。",
  "Server is down": "サーバーに障害が発生しています",
  "We are currently working to restore the service.": "現在、復旧作業を行っています。",
  "Tavelo Home is temporarily unavailable.\nWe apologize for the inconvenience.\nWe are restoring the service.\n\nYou do not need to reset your Tavelo devices or reinstall the application.\nPlease wait a while and check the status page for updates.":
    "Tavelo Homeは現在ご利用になれません。\nご不便をおかけして申し訳ございません。\nただいま復旧作業を行っています。\n\nTavelo製品のリセットやアプリの再インストールは必要ありません。\nしばらくお待ちいただき、最新の状況はステータスページでご確認ください。",
  "Check status page": "ステータスページを見る",
  Reload: "再読み込み",
} as const;
