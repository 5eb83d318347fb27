export const macrosTexts = {
  "Add a button": "ボタンを追加",
  "Let's add a button": "ボタンを追加しましょう",
  'Tap the "+" icon in the upper right corner\nto add a button.':
    "右上の＋ボタンをタップして\nボタンを追加してください。",
  "Select Icon": "アイコンを選択",
  "Create Button": "ボタンを作成",
  "Edit Button": "ボタンを編集",
  NAME: "名前",
  ICON: "アイコン",
  Button: "ボタン",
  "PUBLIC GITHUB URL": "公開GitHub URL",
  "Test Run": "テスト実行",
  "How to use Tavelo Ovra's Device Extension Macro": "Tavelo Ovraの機器拡張マクロの使い方",
  "PUBLIC GITHUB URL must not be empty": "公開GitHub URLを入力してください",
  "PUBLIC GITHUB URL is too long": "公開GitHub URLが長すぎます",
  "PUBLIC GITHUB URL does not look like URL": "公開GitHub URLの形式が正しくありません",
  "PUBLIC GITHUB URL protocol must be https, but it is {{protocol}}.":
    "公開GitHub URLのプロトコルはhttpsにしてください。現在は{{protocol}}です。",
  "PUBLIC GITHUB URL hostname must be {{host}}, but it is {{hostname}}.":
    "公開GitHub URLのホスト名は{{host}}にしてください。現在は{{hostname}}です。",
  "PUBLIC GITHUB URL paths are incorrect": "公開GitHub URLのパスが正しくありません",
  "macro size exceeds 40kb": "マクロのサイズが40KBを超えています",
} as const;
