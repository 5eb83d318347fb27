/** Words that screens everywhere use. */
export const commonTexts = {
  Add: "追加",
  Back: "戻る",
  Cancel: "キャンセル",
  Close: "閉じる",
  Delete: "削除",
  Done: "完了",
  Edit: "編集",
  Next: "次へ",
  "Network Error": "通信エラー",
  No: "いいえ",
  OK: "OK",
  Retry: "再試行",
  Save: "保存",
  Yes: "はい",
} as const;
