export const invitationTexts = {
  "Any guests you invite to your Home will have the permission to:":
    "ホームに招待したゲストは、次の操作ができます。",
  "・Add, Edit, and remove Ovras\n・Add, Edit, and remove Appliances\n・Add, Edit, and remove Scenes\n・Add, Edit, and remove Automations\n・Add, and remove Smart Speakers\n・Remove themselves from Home":
    "・Ovraの追加、編集、削除\n・家電の追加、編集、削除\n・シーンの追加、編集、削除\n・オートメーションの追加、編集、削除\n・スマートスピーカーの追加、削除\n・ホームからの退出",
  "Send Invite": "招待を送る",
  "Tavelo Home\nAdd a new user to Home": "Tavelo Home\nホームへの招待",
  "Let's join {{nickname}} Home and start new smart life with Ovra. Please access the link and register: \n\n{{url}}":
    "{{nickname}}さんのホームに参加して、Ovraのある暮らしを始めましょう。次のリンクから登録してください。\n\n{{url}}",
  "You've already joined this home.": "このホームにはすでに参加しています。",
  "Your invitation code was expired. Please ask the owner to share a new invitation.":
    "招待の有効期限が切れています。オーナーに新しい招待を依頼してください。",
  "Join Home": "ホームに参加",
  "You have been invited to join “{{name}}” by {{owner}}. Please press the button below to confirm joining":
    "{{owner}}さんから「{{name}}」に招待されています。参加するには下のボタンをタップしてください。",
  "Once you confirm, you will be unable to remove the home from your Ovra. Please ask the owner of the home for removal.":
    "参加したホームを自分で削除することはできません。削除はホームのオーナーに依頼してください。",
  Join: "参加する",
  "Invitation link is incorrect": "招待リンクが無効です",
  "The Invitation link has expired or is incorrect. Please ask the home owner to send a new invitation.":
    "招待リンクの有効期限が切れているか、リンクが正しくありません。ホームのオーナーに新しい招待を依頼してください。",
  "You can now add appliances, scenes and automations to this home":
    "このホームに家電、シーン、オートメーションを追加できるようになりました",
  "Get started": "はじめる",
} as const;
