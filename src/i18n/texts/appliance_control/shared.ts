export const sharedTexts = {
  "Error code: {{reason}}. Please try again.": "エラーコード: {{reason}}。もう一度お試しください。",
  "Make sure the mornin' plus is turned on, the mornin' plus app is not running, or the distance between Tavelo Ovra and mornin' plus is not too far.":
    "mornin' plus の電源が入っていること、mornin' plus アプリが起動していないこと、Tavelo Ovra と mornin' plus が離れすぎていないことを確認してください。",
  "Failed to authenticate. Please create the link code again.":
    "認証できませんでした。連携コードを作成し直してください。",
  "An unexpected error has occurred.": "予期しないエラーが発生しました。",
  "Request timed out": "リクエストがタイムアウトしました",
  "Request failed: {{error_code}}": "リクエストに失敗しました: {{error_code}}",
  "Request failed. {{error_msg}}:{{error_code}}": "リクエストに失敗しました。{{error_msg}}:{{error_code}}",
  "Operation failed": "操作できませんでした",
  "Response Timeout": "応答がありません",
} as const;
