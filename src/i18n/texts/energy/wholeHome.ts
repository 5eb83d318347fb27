export const wholeHomeTexts = {
  "Select Device": "機器を選択",

  Device: "機器",
  Room: "部屋",
  Untitled: "名称未設定",
  "Edit Channel": "チャンネルを編集",
  "Edit Channel {{channel}} {{obj}}": "チャンネル{{channel}}の{{obj}}",
  "Enter device name": "機器の名前を入力",
  "Enter room name": "部屋の名前を入力",
  "Or select from the below list": "または下のリストから選択",
  "Please tap Save button again.": "もう一度「保存」をタップしてください。",
  "Save failed": "保存できませんでした",
  "{{powerDistBoard}} CHANNEL {{channelNumber}}": "{{powerDistBoard}} チャンネル{{channelNumber}}",

  "An unexpected error has occurred.": "予期しないエラーが発生しました。",
  Download: "ダウンロード",
  "Download Energy Data": "電力データをダウンロード",
  "Download a csv file of energy data. Please select month and year to download it.":
    "電力データをCSVファイルでダウンロードできます。ダウンロードする年月を選択してください。",
  "Download failed": "ダウンロードできませんでした",
  "Downloaded data is incorrect.": "ダウンロードしたデータが正しくありません。",
  "It will take a while for the data to be finalized.": "データが確定するまでには時間がかかります。",
  "Make sure you have set the channel of A/C in your main room (such as living room and bedroom etc.) as it is required for ZEH grant. {{readMore}}":
    "ZEH補助金の申請には、主な居室（リビングや寝室など）のエアコンのチャンネル設定が必要です。設定済みかご確認ください。{{readMore}}",
  Month: "月",
  "Month and year": "年月",
  Year: "年",
  "Please open a csv file in Numbers or Excel when opening it on a Mac. If you open it in other apps, the text may be garbled.":
    "MacでCSVファイルを開くときは、NumbersまたはExcelをお使いください。ほかのアプリでは文字化けすることがあります。",
  "Read more about ZEH grant.": "ZEH補助金について詳しく見る",
} as const;
