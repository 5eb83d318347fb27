export const evcdTexts = {
  "Check connection": "接続を確認してください",
  "Please check that your EV connector is connected, then press the 'Lock charger' button.":
    "EV のコネクタが接続されていることを確認してから、「コネクタをロック」ボタンを押してください。",
  "Please check that your EV connector is connected, then try again.":
    "EV のコネクタが接続されていることを確認してから、もう一度お試しください。",
  "Lock charger": "コネクタをロック",
  "Unlock charger": "コネクタのロックを解除",
} as const;
