export const automationGuideTexts = {
  "Let's set up automation": "オートメーションを設定しましょう",
  "Enhance your convenience by controlling home appliances to suit your lifestyle.\nFor example:":
    "ライフスタイルに合わせて家電を操作すると、もっと便利になります。\nたとえば：",
  "・Turn on AC at 7:00 am.\n・Turn on AC when you get home.":
    "・朝7時にエアコンをつける\n・帰宅したらエアコンをつける",
  "Set up automation on this AC": "このエアコンを自動化する",
  "Set up automation to make your home smarter. For example, you can automatically turn on your A/C when it reaches a certain temperature.":
    "オートメーションで、家をもっとスマートにしましょう。たとえば、室温が決めた温度になったら自動でエアコンをつけられます。",
  "1. In the Automation tab, tap the + button to add automation":
    "1. オートメーションタブで＋ボタンをタップして、オートメーションを追加します",
  "2. Tap ‘Add Trigger’ to add condition that will trigger the automation":
    "2. 「トリガーを追加」をタップして、実行のきっかけとなる条件を追加します",
  "3. To add actions that your automation will perform, tap ‘Add Action’":
    "3. 「アクションを追加」をタップして、実行する操作を追加します",
} as const;
