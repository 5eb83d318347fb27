export const qrioTexts = {
  "Set Up Qrio Lock": "Qrio Lockの設定",
  "To add Qrio Lock to your Tavelo Ovra, you need to link your Qrio Lock account":
    "Tavelo OvraにQrio Lockを追加するには、Qrio Lockアカウントとの連携が必要です",
  "Allow the following permissions for Tavelo Home\n * See Qrio Lock information\n * See lock/unlocked state\n * See lock/unlocking execution history\n * Update lock/unlocking history\n * Lock/Unlock":
    "Tavelo Homeに次の権限を許可します\n・Qrio Lockの情報の参照\n・施錠／解錠状態の参照\n・施錠／解錠履歴の参照\n・施錠／解錠履歴の更新\n・施錠／解錠",
  "Link Account": "アカウントを連携",
  "Account linking failed": "アカウントを連携できませんでした",
  "No Keys found in this Qrio Lock account": "このQrio Lockアカウントには鍵がありません",
  "No Master Keys found in this Qrio Lock account": "このQrio Lockアカウントにはマスターキーがありません",
  "You are already linked to another Qrio Lock account. If you re-link with this Qrio Lock account, you will not be able to control the existing Qrio Lock from Tavelo Home app.":
    "すでに別のQrio Lockアカウントと連携しています。このアカウントと連携し直すと、登録済みのQrio LockはTavelo Homeアプリから操作できなくなります。",
  "You can only add Master Keys to Tavelo Ovra": "Tavelo Ovraに追加できるのはマスターキーだけです",
  "You already have the same Qrio Lock linked to Tavelo Home. To add the same Qrio Lock again, you need to delete {{nickname}} from Tavelo Home App":
    "同じQrio LockがすでにTavelo Homeと連携しています。もう一度追加するには、Tavelo Homeアプリから{{nickname}}を削除してください。",
} as const;
