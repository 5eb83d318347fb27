export const echonetLiteTexts = {
  "ECHONETLITE APPLIANCES": "ECHONET Lite機器",
  "Looking for appliances": "機器を探しています",
  "IP Address": "IPアドレス",
  "Enter the IP address of the connect appliance.": "接続する機器のIPアドレスを入力してください。",
  "Add by specifying IP address": "IPアドレスを指定して追加",
  "Help Center": "ヘルプセンター",
  'To add {{type}}, Tavelo Ovra device software version has to be {{expectedVersion}} or above. Please select your Tavelo Ovra from the "Settings" and perform a software update.':
    "{{type}}を追加するには、Tavelo Ovraのソフトウェアがバージョン{{expectedVersion}}以上である必要があります。「設定」からTavelo Ovraを選び、ソフトウェアを更新してください。",
} as const;
