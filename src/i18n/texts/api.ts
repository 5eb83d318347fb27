export const apiTexts = {
  "{{address}} looks invalid, please check again":
    "{{address}}は正しいメールアドレスではないようです。もう一度ご確認ください。",
  "Failed to register location": "位置情報を登録できませんでした",
  "This email address is same as your current one and cannot be update":
    "現在と同じメールアドレスのため、変更できません",
  "You have an account, please login": "すでに登録されています。ログインしてください。",
} as const;
