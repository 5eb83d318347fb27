export const smartMeterTexts = {
  "Please input the Route B Auth. ID and its password.": "Bルートの認証IDとパスワードを入力してください。",
  "Route B Auth. ID": "Bルート認証ID",
  Password: "パスワード",
  "32 characters": "32文字",
  "12 characters": "12文字",
  "The Route B Auth. ID must be 32 characters": "Bルート認証IDは32文字で入力してください",
  "The Route B Auth. ID entered contains invalid character(s)":
    "Bルート認証IDに使用できない文字が含まれています",
  "The Route B password must be 12 characters": "Bルートのパスワードは12文字で入力してください",
  "The Route B password entered contains invalid character(s)":
    "Bルートのパスワードに使用できない文字が含まれています",
  "Do you want to paste from the clipboard?": "クリップボードから貼り付けますか？",
  "Save Route B Auth. ID and Password": "Bルート認証IDとパスワードを保存する",
  "* Route B Auth. ID and Password are stored in this device's secure storage and not shared with your other devices.":
    "※ Bルート認証IDとパスワードはこの端末の安全な領域に保存され、ほかの端末とは共有されません。",
  "Route B Auth. IDs and Passwords": "Bルート認証IDとパスワード",
  "Do you want to use your stored Route B Auth. ID and password?":
    "保存されているBルート認証IDとパスワードを使いますか？",
  "Enter manually": "手動で入力",
  "Tavelo Ovra E can only connect to one smart meter at a time. You will still be able to view the past data after the re-verification.":
    "Tavelo Ovra Eが同時に接続できるスマートメーターは1台です。再認証しても、過去のデータは引き続き見られます。",
  "Access to device's location is required to connect Ovra and execute automations":
    "Ovraへの接続とオートメーションの実行には、位置情報へのアクセスが必要です",
  "The target device was not found. Please remove and reconnect the device from the power outlet.":
    "対象のOvraが見つかりませんでした。Ovraをコンセントから抜いて、差し直してください。",
  Confirmation: "確認",
  "Do you want to interrupt and return to the input screen?": "中断して入力画面に戻りますか？",
  "Looking for a device": "Ovraを探しています",
  "Setup may take 5~10 minutes": "セットアップには5〜10分かかることがあります",
  "Connecting to the device": "Ovraに接続しています",
  "Looking for a smart meter": "スマートメーターを探しています",
  "Connecting to the smart meter": "スマートメーターに接続しています",
  "Communicating with the smart meter": "スマートメーターと通信しています",
  "An error occurred while connecting to the smart meter.":
    "スマートメーターへの接続中にエラーが発生しました。",
  "An unexpected error has occurred.": "予期しないエラーが発生しました。",
  "Communication with the smart meter failed. Install the device closer to the smart meter. If there is no improvement, please check with the power transmission and distribution company.":
    "スマートメーターと通信できませんでした。Ovraをスマートメーターの近くに設置してください。改善しない場合は送配電事業者にご確認ください。",
  "Smart meter authentication failed. Please check your ID and password, and if there is no improvement, please check with your power transmission and distribution provider.":
    "スマートメーターの認証ができませんでした。IDとパスワードをご確認ください。改善しない場合は送配電事業者にご確認ください。",
  "Communication with the device failed. Please try again.":
    "Ovraと通信できませんでした。もう一度お試しください。",
  "It appears that there is a problem with your smart meter. Please check with your power transmission and distribution provider.":
    "スマートメーターに問題があるようです。送配電事業者にご確認ください。",
} as const;
