export const appearanceTexts = {
  'If you select "Device Settings", the application appearance will match your device settings.':
    "「端末の設定に合わせる」を選ぶと、アプリの外観が端末の設定と同じになります。",
  MODE: "モード",
} as const;
