export const automationListTexts = {
  APPLIANCES: "家電",
  ENERGY: "エネルギー",
  "Home location not set": "ホームの位置情報が未設定です",
  "Please set the home location in the settings page": "設定画面でホームの位置情報を設定してください",
  Later: "あとで",
  "Reorder automation": "オートメーションを並べ替え",
  "Let's make your life more convenient by automatically operating home appliances.":
    "家電を自動で操作して、暮らしをもっと便利にしましょう。",
  "Add Automation": "オートメーションを追加",
  "How it works": "オートメーションのしくみ",
  "Discover useful\nautomation recipes >": "オートメーションの\nレシピを見る >",
  "Discover useful automation recipes >": "オートメーションのレシピを見る >",
  "SUGGESTED AUTOMATIONS": "おすすめのオートメーション",
  "Delete automation recommendation": "おすすめのオートメーションを削除",
  "Failed to delete automation recommendation": "おすすめのオートメーションを削除できませんでした",
} as const;
