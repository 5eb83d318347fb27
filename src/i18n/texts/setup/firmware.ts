export const firmwareTexts = {
  Updating: "更新しています",
  "Software has been updated successfully.": "ソフトウェアを更新しました。",
  "Failed to update software": "ソフトウェアを更新できませんでした",
  "An error occurred while updating software.": "ソフトウェアの更新中にエラーが発生しました。",
  "An unexpected error occurred.": "予期しないエラーが発生しました。",
} as const;
