export const discoverTexts = {
  "Latest news": "最新のお知らせ",
  MORE: "もっと見る",
  Tips: "使いこなしのヒント",
  "Supported devices": "対応機器",
  "GETTING STARTED": "はじめに",
  "To improve your daily life, we guide you through the setup process.":
    "毎日をもっと快適に。設定の手順をご案内します。",

  "Setup Checklist": "設定チェックリスト",
  "Take advantage of your device's capabilities by following these steps.":
    "次の手順で設定すると、\nOvraをさらに活用できます。",
  "Set up appliances to control from Ovra": "Ovraで操作する家電を登録します",
  "Add another appliance": "家電をさらに追加",
  "Automate according to where you live": "帰宅や外出に合わせて自動で操作します",
  "View home location": "ホームの位置情報を見る",
  "Operate appliances according to your lifestyle": "生活に合わせて家電を自動で操作します",
  "Add another automation": "オートメーションをさらに追加",
  Scene: "シーン",
  "Run a chain of actions": "複数の操作をまとめて実行します",
  "Add another scene": "シーンをさらに追加",
  "Set up your smart meter": "スマートメーターを設定します",

  "Operate even old appliances": "古い家電もそのまま操作",
  "Register the appliances that have an infrared remote control.\nThen control them all from your smartphone.":
    "赤外線リモコンで操作する家電を登録できます。\nすべての家電をスマートフォンで操作しましょう。",
  "Add new appliance": "家電を追加",
  "Home related automatic operations": "帰宅や外出に合わせて自動で操作",
  "Set up your home location to make automations even more convenient.":
    "ホームの位置情報を設定すると、オートメーションがさらに便利になります。",
  "Set up home location": "ホームの位置情報を設定",
  "More convenience in everyday life": "毎日をもっと便利に",
  "Let Ovra take over your routine operations.\nAutomation makes life more comfortable.":
    "いつもの操作はOvraにおまかせください。\nオートメーションで暮らしがもっと快適になります。",
  "Add new automation": "オートメーションを追加",
  "Multiple operations at once": "複数の操作を一度に",
  "For example, switch off the air conditioner and the lights together when you leave the house.\nSet a scene and operate them all at once.":
    "たとえば外出するときに、エアコンと照明をまとめて消せます。\nシーンを設定して、一度に操作しましょう。",
  "Add new scene": "シーンを追加",
  "Estimate and visualize electricity bill": "電気料金の目安がひと目でわかる",
  "Set up a smart meter to check your electricity bill and power consumption.\nSee your electricity at a glance and save it smartly.":
    "スマートメーターを設定すると、電気料金と消費電力を確認できます。\n電気を見える化して、かしこく節約しましょう。",
  "Connect to smart meter": "スマートメーターに接続",
} as const;
