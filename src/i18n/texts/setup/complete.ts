export const completeTexts = {
  "Setup Completed": "セットアップ完了",
  "{{device}} is connected. Please name the location and tap the save button.":
    "{{device}}を接続しました。設置場所の名前を付けて、保存ボタンをタップしてください。",
  "The device name is used to distinguish multiple devices you own.":
    "名前は、複数のOvraを見分けるために使います。",
  Name: "名前",
  "ex. Living Room, Bedroom...": "例：リビング、寝室など",
  "Save and finish Setup": "保存してセットアップを完了",
  "Edit device name": "Ovraの名前を編集",
  "To continue retrieving data from the smart meter, please verify the ID and password.":
    "スマートメーターのデータを引き続き取得するには、IDとパスワードを再認証してください。",
} as const;
