export const choiceTexts = {
  "Which device are you setting up?": "どのOvraですか？",
  Setup: "セットアップ",
  "Plug In": "電源に接続",
  "Please plug Tavelo Ovra E into an outlet near the front entrance.":
    "玄関の近くのコンセントにTavelo Ovra Eを差し込んでください。",
  "Connect the cable to Tavelo Ovra.": "Tavelo Ovraにケーブルを接続してください。",
  "For the initial setup we recommend that you place the Ovra near your Wi-Fi router.\nYou can relocate your Ovra after the setup process.":
    "初回のセットアップは、Wi-Fiルーターの近くで行うことをおすすめします。\nセットアップ後はOvraを移動できます。",
  "See more about the setup process": "セットアップの流れを見る",
  "Select Ovra Model": "Ovraのモデルを選択",
  "Select Ovra E Model": "Ovra Eのモデルを選択",
  "Please select your Tavelo Ovra model to finish the initial set up.":
    "セットアップするTavelo Ovraのモデルを選択してください。",
  "Please select your Tavelo Ovra E model to finish the initial set up.":
    "セットアップするTavelo Ovra Eのモデルを選択してください。",
  "How to Check Your Model": "モデルの確認方法",
  "The following Tavelo\nOvra was detected": "次のTavelo Ovraが\n見つかりました",
  "Tap the Tavelo Ovra you wish to set up.": "セットアップするTavelo Ovraをタップしてください。",
  "Select other devices": "ほかのOvraを選択",
} as const;
