export const accountTexts = {
  "Account deleted": "アカウントを削除しました",
  "Are you sure?": "本当に削除しますか？",
  COUNTRY: "国",
  Celsius: "摂氏（℃）",
  "Delete Account": "アカウントを削除",
  "Deleting your account will delete all registered automations and scenes permanently.\n\nThis action is irreversible.":
    "アカウントを削除すると、登録したオートメーションとシーンがすべて完全に削除されます。\n\nこの操作は取り消せません。",
  EMAIL: "メールアドレス",
  Fahrenheit: "華氏（℉）",
  "Feet/Miles": "フィート・マイル",
  "I understand that my account will be permanently deleted and this action is irreversible.":
    "アカウントが完全に削除され、取り消せないことを理解しました。",
  "If you leave before saving, the changes you made will be lost.":
    "保存せずに移動すると、変更した内容は失われます。",
  "Keep editing": "編集を続ける",
  Leave: "保存せずに移動",
  Logout: "ログアウト",
  Meters: "メートル",
  NAME: "名前",
  "Name is empty": "名前を入力してください",
  "Thank you for using Tavelo Home. We are sorry to see you go! In order to live in harmony with tavelo, we will continue to improve everyday.":
    "Tavelo Homeをご利用いただき、ありがとうございました。皆さまの暮らしに寄り添えるよう、これからも日々改善を続けてまいります。",
  "To delete your account, all the Ovra devices must be deleted.":
    "アカウントを削除するには、先にすべてのOvraを削除してください。",
  "UNITS OF DISTANCE": "距離の単位",
  "UNITS OF TEMPERATURE": "温度の単位",
  "Unable to delete account": "アカウントを削除できません",
  "Unsaved Changes": "保存していない変更があります",
} as const;
