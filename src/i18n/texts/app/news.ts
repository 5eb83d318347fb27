export const newsTexts = {
  // News window
  "Next news": "次のお知らせ",
  "Previous news": "前のお知らせ",
  "Read more": "詳しく見る",

  // Request for a review
  "Did the Amazon Alexa linking go well?": "Amazon Alexaとの連携はうまくいきましたか？",
  "Did the appliance linking go well?": "家電の登録はうまくいきましたか？",
  "Enjoy your Ovra!": "これからもOvraをお楽しみください！",
  "Maybe next time": "また今度",
  "Thank you for the review": "レビューありがとうございます",
  "We look forward to hearing from you.": "ご感想をお待ちしております。",
  "Would you like to write an {{amazon}} review about your experience with Ovra so far?":
    "Ovraをお使いになったご感想を、{{amazon}}のレビューに書いていただけませんか？",
  "Write a review": "レビューを書く",
} as const;
