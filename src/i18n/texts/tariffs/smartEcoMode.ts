export const smartEcoModeTexts = {
  "- Tavelo Demand Response Support Services -": "- Taveloデマンドレスポンス支援サービス -",
  Action: "アクション",
  "AIR CONDITIONER ACTION SETTINGS": "エアコンの動作設定",
  "Applicable to all air conditioners": "すべてのエアコンに適用",
  "At the end of the day, the system automatically returns to the original settings.":
    "終了すると、自動的に元の設定に戻ります。",
  "During the time period specified by the power company, the air conditioner operates according to the selected action.":
    "電力会社が指定した時間帯に、エアコンが選択したアクションで動作します。",
  "ELECTRICITY SAVING THRESHOLD": "残す蓄電量の設定",
  "Enable this mode": "このモードを有効にする",
  "For more details {{here}}": "詳しくは{{here}}",
  "Invalid input": "入力内容が正しくありません",
  "Open Tutorial": "チュートリアルを開く",
  "PARTICIPATING CAMPAIGNS": "参加中のキャンペーン",
  "Please enter a number between 0 and 100": "0から100までの数字を入力してください",
  "Reserve Capacity": "残す蓄電量",
  "TARGET POWER AREA": "対象の電力エリア",
  "The feature regulates the charge/discharge timing of your storage batteries, supporting in cutting down on electricity costs and accumulating points from your energy provider. Activating this feature enables your battery to charge/discharge during intervals set by your power company, and it will automatically revert to its initial settings once the designated period concludes.":
    "蓄電池の充放電のタイミングを調整して、電気料金の節約と電力会社のポイント獲得をお手伝いする機能です。オンにすると、電力会社が指定した時間帯に蓄電池が充放電し、終了すると自動的に元の設定に戻ります。",
  "This function helps customers reduce their electricity bills and earn points from their electric power company by controlling the amount of electricity used by their air conditioners. When turned on, the temperature setting of the air conditioner automatically adjusts during the time period specified by the power company and automatically returns to the original setting at the end of the day.":
    "エアコンの消費電力を抑えて、電気料金の節約と電力会社のポイント獲得をお手伝いする機能です。オンにすると、電力会社が指定した時間帯にエアコンの設定温度を自動で調整し、終了すると自動的に元の設定に戻します。",
  "This setting restricts regular usage up to a designated level of remaining battery storage, ensuring power supply during a blackout. When Tavelo Smart Eco Mode is enabled, the power feed will cease once the reserve drops below the specified battery storage level.":
    "停電に備えて、指定した蓄電量をふだんは使わずに残しておく設定です。Taveloスマートエコモードが有効な間は、残量が指定した値を下回ると給電を停止します。",
  'What is "Air Conditioner Action Setting"?': "「エアコンの動作設定」とは？",
  'What is "Electricity saving threshold"?': "「残す蓄電量の設定」とは？",

  // The tutorials
  "Air conditioner operation screen": "エアコンの操作画面",
  "DR Banner": "DRバナー",
  "Enjoy an eco-friendly / green lifestyle!": "エコな暮らしをお楽しみください！",
  "If the air conditioner is turned on, the temperature will automatically adjust.":
    "エアコンが運転中の場合は、温度が自動で調整されます。",
  "Learn more about the automatic air conditioner control of Tavelo Smart Eco Mode":
    "Taveloスマートエコモードによるエアコンの自動制御についてご案内します。",
  "Learn more about the automatic storage battery control of Tavelo Smart Eco Mode.":
    "Taveloスマートエコモードによる蓄電池の自動制御についてご案内します。",
  "Participated in {{campaignName}}!": "{{campaignName}}に参加しました！",
  "Settings screen options": "設定画面の使い方",
  "Storage battery operation screen": "蓄電池の操作画面",
  "Tap the leaf icon to display the device control settings screen.":
    "葉のアイコンをタップすると、機器制御の設定画面が表示されます。",
  "When enabled, the DR banner appear on the battery control screen during the DR period, when the period is over it's automatically dismissed and the battery returns to pre-operation settings.":
    "有効にすると、DRの時間帯は蓄電池の操作画面にDRバナーが表示されます。終了するとバナーは消え、蓄電池は元の設定に戻ります。",
  "You are part of the {{campaignName}}!": "{{campaignName}}に参加しています！",
  "You can cancel it by operating the air conditioner.": "エアコンを操作すると解除できます。",
  "You can turn on/off Tavelo Smart Eco Mode and set the remaining electricity level of the storage battery.":
    "Taveloスマートエコモードのオン・オフと、蓄電池に残す蓄電量を設定できます。",
  "You can turn on/off the Tavelo Smart Eco Mode and set the air conditioner adjustment temperature":
    "Taveloスマートエコモードのオン・オフと、エアコンの調整温度を設定できます。",
} as const;
