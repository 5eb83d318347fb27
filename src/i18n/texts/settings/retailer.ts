export const retailerTexts = {
  "Linking with ze Denki": "ze Denkiとの連携",
  "Tap the button below to open the ze Denki app. Follow the on-screen instructions to complete the linking.":
    "下のボタンからze Denkiアプリを開き、画面の案内に従って連携を完了してください。",
  "* Linking requires ze ID login": "※ 連携にはze IDでのログインが必要です",
  "Open ze Denki app": "ze Denkiアプリを開く",
  "Users who haven't installed the ze Denki app yet": "ze Denkiアプリをお持ちでない方",
  "Install ze Denki app": "ze Denkiアプリをインストール",
  "A link has asked to connect this app to a ze Denki account. Continue only if you have just started the linking yourself in the ze Denki app.":
    "リンクからze Denkiアカウントとの連携が求められています。ご自身がze Denkiアプリで連携を始めた場合のみ、続けてください。",
  "The integration is complete": "連携が完了しました",
  "The latest ze Denki application is not installed.": "最新のze Denkiアプリがインストールされていません。",
  Install: "インストール",
} as const;
