/** A mail to support is prefilled with these questions. The user answers on the lines with the arrows. */
export const supportQuestions = {
  setup_ovra: `Q1: On which screen does the setup stop? Please attach screenshots if you can.
→

Q2: Is this your first setup, or are you setting up a hub that was already in use?
→

Q3: What color is the hub's LED lamp, and how does it blink (times per second)?
→

Q4: Please describe the problem in detail.
→
`,
  add_appliance: `Q1: Which appliance is it? Please write the model numbers of the appliance and of its remote control, or attach pictures of the remote control.
→

Q2: Please describe the problem in detail.
(Example 1: The appliance does not react at all although the hub is close to it.)
(Example 2: The appliance reacts but does not operate properly.)
→
`,
  others: `Q1: What are you trying to do?
→

Q2: What prevents you from doing it? If you see an error, please attach screenshots.
→

Q3: Please describe the problem in detail.
→
`,
} as const;

export const storeTexts = {
  "The home can't be found. Please try again.": "ホームが見つかりません。もう一度お試しください。",
  "Untitled Automation": "無題のオートメーション",
  "leave these lines as is": "以下の内容は削除せずにお送りください",
  [supportQuestions.setup_ovra]: `Q1: どの画面でセットアップが止まりますか？可能であればスクリーンショットを添付してください。
→

Q2: 初めてのセットアップですか？それとも、すでに使用していたOvraの再設定ですか？
→

Q3: Ovraのランプは何色で、どのように点滅していますか？（1秒あたりの点滅回数）
→

Q4: 問題の詳細をお書きください。
→
`,
  [supportQuestions.add_appliance]: `Q1: どの家電ですか？家電本体とリモコンの型番をお書きいただくか、リモコンの写真を添付してください。
→

Q2: 問題の詳細をお書きください。
（例1：Ovraを近くに置いても家電がまったく反応しない）
（例2：反応はするが、正しく動作しない）
→
`,
  [supportQuestions.others]: `Q1: どのようなことをしたいですか？
→

Q2: どこでうまくいかなくなりますか？エラーが表示される場合は、スクリーンショットを添付してください。
→

Q3: 問題の詳細をお書きください。
→
`,
} as const;
