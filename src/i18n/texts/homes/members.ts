export const membersTexts = {
  "USER INFO": "メンバー情報",
  Joined: "参加日",
  "Remove guest": "ゲストを削除",
  "Are you sure you would like to remove {{name}}? This action cannot be undone.":
    "{{name}}さんをホームから削除しますか？この操作は取り消せません。",
  "Yes, remove": "削除する",
  "User removed": "削除しました",
  "User has been removed successfully.": "メンバーをホームから削除しました。",
  "Transfer Ownership": "オーナー権限を譲渡",
  "By transferring ownership to {{guestName}} in your home, you will no longer have ownership, and will remain as a guest in this home.":
    "{{guestName}}さんにオーナー権限を譲渡すると、あなたはオーナーではなくなり、ゲストとしてこのホームに残ります。",
  Transfer: "譲渡する",
  "Ownership transfer has been successfully completed.": "オーナー権限を譲渡しました。",
  You: "あなた",
} as const;
