export const locksTexts = {
  Connecting: "接続中",
  Locked: "施錠済み",
  Unlocked: "解錠済み",
  Locking: "施錠しています",
  Unlocking: "解錠しています",
  lock: "施錠",
  unlock: "解錠",
  click: "押す",
  "Request failed. Please control Qrio Lock from Qrio Lock App once and try again.":
    "操作できませんでした。Qrio Lockアプリから一度操作したあと、もう一度お試しください。",
  "Qrio Lock account invalid. Please re-link your Qrio Lock account to add a new Qrio Lock.":
    "Qrio Lockアカウントが無効です。アカウントを連携し直して、Qrio Lockを追加してください。",
} as const;
