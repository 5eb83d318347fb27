export const assistantsTexts = {
  "Connect Home": "ホームを連携",
  "Please select which homes you would like to connect with your Smart Speaker. If appliances have the same name across homes, there may be issues with voice command.":
    "スマートスピーカーと連携するホームを選択してください。複数のホームに同じ名前の家電があると、音声で正しく操作できないことがあります。",
  Matter: "Matter",
  "Shortcut App": "ショートカットアプリ",
  "You need to have a Tavelo Ovra nano device to use the Matter linkage feature.":
    "Matterで連携するには、Tavelo Ovra nanoが必要です。",
  "Purchase Tavelo Ovra nano": "Tavelo Ovra nanoを購入",
  "Congratulations!": "完了しました！",
  "Setup successfully. Try speaking to Alexa.": "設定は完了しています。Alexaに話しかけてみましょう。",
  "Already Linked": "連携済みです",
  Unlink: "連携を解除",
  "Set Up Alexa": "Alexaと連携",
  "With Tavelo Ovra you can now control your connected appliances with your voice. If you are already integrated with Alexa, this enablement process has no impact on you.":
    "Tavelo Ovraに登録した家電を声で操作できるようになります。すでにAlexaと連携している場合、この操作による影響はありません。",
  "Set Up": "設定する",
  "What can I do with Amazon Echo?": "Amazon Echoでできること",
  "Link Tavelo Home account with Amazon Alexa": "Tavelo HomeのアカウントをAmazon Alexaと連携",
  "You can control your home appliances with your voice using Amazon Alexa":
    "Amazon Alexaで、家電を声で操作できます",
  "Amazon Alexa is requesting to do the following:": "Amazon Alexaが次の許可を求めています。",
  "・Read and write your profile (not including E-mail) and home appliances":
    "・プロフィール（メールアドレスを除く）と家電の情報の読み書き",
  "・Access sensor data": "・センサーのデータへのアクセス",
  "・Send IR signals and control home appliances": "・赤外線信号の送信と家電の操作",
  Allow: "許可する",
} as const;
