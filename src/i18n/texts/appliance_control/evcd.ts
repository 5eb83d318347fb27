export const evcdTexts = {
  "Check connection": "接続を確認してください",
  "Please check that your EV connector is connected, then press the 'Lock charger' button.":
    "EVのコネクタが接続されていることを確認してから、「コネクタをロック」をタップしてください。",
  "Please check that your EV connector is connected, then try again.":
    "EVのコネクタが接続されていることを確認してから、もう一度お試しください。",
  "Lock charger": "コネクタをロック",
  "Unlock charger": "コネクタのロックを解除",
} as const;
