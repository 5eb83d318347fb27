export const sharedTexts = {
  "Error code: {{reason}}. Please try again.": "もう一度お試しください。エラーコード：{{reason}}",
  "Make sure the mornin' plus is turned on, the mornin' plus app is not running, or the distance between Tavelo Ovra and mornin' plus is not too far.":
    "mornin' plusの電源が入っていること、mornin' plusアプリが起動していないこと、Tavelo Ovraとmornin' plusが離れすぎていないことを確認してください。",
  "Failed to authenticate. Please create the link code again.":
    "認証できませんでした。連携コードを発行し直してください。",
  "An unexpected error has occurred.": "予期しないエラーが発生しました。",
  "Request timed out": "時間内に応答がありませんでした",
  "Request failed: {{error_code}}": "実行できませんでした。\nエラーコード：{{error_code}}",
  "Request failed. {{error_msg}}:{{error_code}}": "実行できませんでした。{{error_msg}}：{{error_code}}",
  "Operation failed": "操作できませんでした",
  "Response Timeout": "応答がありません",
} as const;
