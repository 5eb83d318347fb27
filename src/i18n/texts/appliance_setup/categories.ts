export const categoriesTexts = {
  "ADVANCED SKILLS": "上級者向け",
  "If you wish to transfer smart meter information from an existing device to a new device, please transfer the currently registered smart meter from the edit screen to the new device and then perform the authentication.":
    "スマートメーターの情報を今のOvraから新しいOvraへ引き継ぐ場合は、登録済みのスマートメーターを編集画面で新しいOvraへ移してから認証してください。",
} as const;
