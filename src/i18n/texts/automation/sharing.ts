export const automationSharingTexts = {
  "Share automation": "オートメーションを共有",
  "For more information about Share automation, click {{here}}.":
    "オートメーションの共有について、詳しくは{{here}}をご覧ください。",
  "If you want to share this automation, please select a trigger and at least one action. For more information about Share automation, click {{here}}.":
    "このオートメーションを共有するには、トリガーと1つ以上のアクションを選択してください。オートメーションの共有について、詳しくは{{here}}をご覧ください。",
  "If you share this automation, you can create the same automation from the shared URL. Please check the following items before sharing.":
    "共有すると、そのURLから同じオートメーションを作成できます。共有する前に、次の内容をご確認ください。",
  "Read here about sharing automations": "オートメーションの共有についてはこちら",
  "What is shared": "共有される内容",
  "- Automation name\n- Triggers, home settings, appliance operation and notification settings.":
    "・オートメーションの名前\n・トリガー、在宅設定、家電の操作、通知の設定",
  "※ For more information about Share automation, click {{here}}.":
    "※ オートメーションの共有について、詳しくは{{here}}をご覧ください。",
  "Tavelo Home\nShare automation": "Tavelo Home\nオートメーションの共有",
  "Let's make your life more convenient with Tavelo Home by adding this automation to your home. \n\n{{url}}":
    "このオートメーションをホームに追加して、Tavelo Homeで暮らしをもっと便利にしましょう。\n\n{{url}}",
  "Let's make your life more convenient with Tavelo Home by adding '{{automationName}}' automation to your home. \n\n{{url}}":
    "オートメーション「{{automationName}}」をホームに追加して、Tavelo Homeで暮らしをもっと便利にしましょう。\n\n{{url}}",
  "Let's add automation": "オートメーションを追加しましょう",
  "Show Automation": "オートメーションを表示",
  "Link is incorrect": "リンクが正しくありません",
  "The link has expired or is incorrect. Please request a new link.":
    "リンクの有効期限が切れているか、正しくありません。新しいリンクを送ってもらってください。",
} as const;
