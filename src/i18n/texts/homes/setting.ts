export const settingTexts = {
  "HOME NAME": "ホームの名前",
  "Your home name": "ホームの名前",
  "WEATHER REGION": "天気の表示地域",
  DEVICES: "Ovra",
  USERS: "メンバー",
  AREA: "電力エリア",
  "Add a new user to Home": "ホームにメンバーを追加",
  '"At Home" means the user is within the home location area. "Away from Home" means the user is out of the home location area. "Location unavailable" indicates we can not get the location of the user. If "Location unavailable," please move in or out of the home location range. Please confirm in advance if your home location permission is valid.':
    "メンバーがホームの範囲内にいるときは「在宅中」、範囲外にいるときは「外出中」と表示されます。「位置情報を取得できません」と表示される場合は、位置情報の利用が許可されていることを確認してから、ホームの範囲を一度出入りしてください。",
  "Leave Home": "ホームから退出",
  "Transfer Ovra to Another Home": "Ovraを別のホームに移動",
  "Delete Home": "ホームを削除",
  "Set up new ovra": "新しいOvraをセットアップ",
  "Used to display accurate weather.": "正確な天気を表示するために使用します。",
  "Region is estimated from the home location.\nMake sure you set up the weather display region from your home settings to display accurate weather.":
    "地域はホームの位置情報から推定しています。\n正確な天気を表示するには、ホームの設定で天気の表示地域を選択してください。",
  "Home name is empty": "ホームの名前を入力してください",
  "Leave home": "ホームから退出",
  'Are you sure you would like to remove yourself from this Home "{{name}}"? This action cannot be undone.':
    "ホーム「{{name}}」から退出しますか？この操作は取り消せません。",
  "Yes, leave": "退出する",
  "Are you sure you would like to remove this Home? This action cannot be undone.":
    "このホームを削除しますか？この操作は取り消せません。",
  "Yes, delete": "削除する",
  "Failed to delete": "削除できませんでした",
  "Transfer Ovra": "Ovraを移動",
  "Please add a Ovra to this Home if you want to transfer a Ovra.":
    "このホームには移動できるOvraがありません。先にOvraを追加してください。",
  "Please create a new Home or join a Home if you want to transfer a Ovra.":
    "Ovraを移動するには、新しいホームを作成するか、ほかのホームに参加してください。",
  "Set up a home for your new Ovra. Once you set up a home, you can set up a new Ovra.":
    "Ovraを置くホームを作成しましょう。ホームを作成すると、新しいOvraをセットアップできます。",
  "A home can house multiple Ovras. You can add more homes from the setting page.":
    "1つのホームに複数のOvraを登録できます。ホームは設定からいつでも追加できます。",
  "Select the area where your home is located. This value will be used to calculate your electricity charges and amount of electricity saved.":
    "ホームのあるエリアを選択してください。電気料金と節電量の計算に使用します。",
} as const;
