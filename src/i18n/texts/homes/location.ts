export const locationTexts = {
  LOCATION: "位置情報",
  Distance: "範囲",
  "Set the location of the home. It is necessary to create home automations based on when someone arrives or leave.":
    "ホームの位置を設定します。帰宅や外出をきっかけにしたオートメーションの作成に必要です。",
  "Clear location": "位置情報を削除",
  "Yes, clear": "削除する",
  "Are you sure you want to clear the home location?": "ホームの位置情報を削除しますか？",
  "Once the home location is cleared, your home location automations will no longer be in operation.":
    "削除すると、ホームの位置情報を使ったオートメーションは動作しなくなります。",
  "Clearing the home location will disable Home locations":
    "削除すると、ホームの位置情報を使う機能は利用できなくなります",
} as const;
