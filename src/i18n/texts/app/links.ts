export const linksTexts = {
  "create account failed": "アカウントを作成できませんでした",
  "update email failed": "メールアドレスを変更できませんでした",
} as const;
