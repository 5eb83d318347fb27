export const signInTexts = {
  "Create Account": "アカウントを作成",
  Login: "ログイン",
  "Tavelo Store": "Taveloストア",

  Agreements: "規約への同意",
  "In order to use this service, you must read and agree to the following terms and conditions.":
    "ご利用の前に、次の内容をお読みのうえ、同意してください。",
  "I agree to {{label}}.": "{{label}}に同意します。",
  "Terms of Use": "利用規約",
  "Privacy Policy": "プライバシーポリシー",

  "Enter username and\nyour email address": "名前と\nメールアドレスを入力",
  "Enter username": "名前",
  "Welcome Back!": "おかえりなさい",
  Email: "メールアドレス",
  'To receive our emails, please add "{{domain}}" to the allowed domains of your mailbox.':
    "メールが届くように、「{{domain}}」を受信許可ドメインに追加してください。",
  'Copy "{{domain}}"': "「{{domain}}」をコピー",
  Copied: "コピーしました",
  "Couldn't find that email": "このメールアドレスは登録されていません",
  "Edit email": "修正する",

  "Email Sent": "メールを送信しました",
  "Check your email": "メールをご確認ください",
  "We sent an email to you at": "次のアドレスにメールをお送りしました",
  "Please tap the link in the email to login": "メールのリンクをタップして、\nログインしてください",
  "Please tap the link in the email to update": "メールのリンクをタップして、\n変更を完了してください",
  "Open Mail App": "メールアプリを開く",
  "Open Email in": "メールアプリを選択",
  "Did not receive an email?": "メールが届かない場合",
  "Login failed": "ログインできませんでした",
  "Update Email Success": "メールアドレスを変更しました",
} as const;
