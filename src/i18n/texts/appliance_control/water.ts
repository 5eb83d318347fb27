export const waterTexts = {
  Shutdown: "停止中",
  Reheating: "追いだき",
  "On hold": "待機中",
  Underboiling: "お湯はり中",
  "Keeping warm": "保温中",
  "Copy debug information": "デバッグ情報をコピー",
  "We may ask you to provide debugging information for investigation. Please paste the copied information in your enquiry.":
    "調査のため、デバッグ情報のご提供をお願いすることがあります。コピーした情報をお問い合わせに貼り付けてください。",
  Copy: "コピー",
  "Debug information has been copied to the clipboard.": "デバッグ情報をクリップボードにコピーしました。",
  Inactive: "休止中",
  Heating: "沸き上げ中",
  "Prepare for heating": "沸き上げ待機中",
  "Hot water": "残湯量",
  "Your EcoCute cannot display the amount of remaining hot water":
    "お使いのエコキュートは残湯量の表示に対応していません",
  "Heat water": "沸き増し",
  "Daytime inactivity": "昼間休止",
  "Make sure the daytime inactivity can be turned on at that time. If this does not solve the problem, check your EcoCute settings.":
    "昼間休止を設定できる時間帯かご確認ください。解決しない場合は、エコキュートの設定をご確認ください。",
  STATUS: "状態",
  "Water temp.": "給湯温度",
  "Bath temp.": "ふろ温度",
  "Water amount": "湯量",
  "Fill bath": "お湯はり",
  "Check the power supply": "電源を確認してください",
  "To operate the gas water heater from Ovra E, turn on the wall-mounted remote control.":
    "Ovra Eからガス給湯器を操作するには、壁のリモコンの電源を入れてください。",
  'Have you plugged the bath?\nPressing "OK" will fill the bath with hot water.':
    "浴槽の栓はしましたか？\n「OK」をタップするとお湯はりを始めます。",
  "Filling the bathtub with hot water was cancelled.": "お湯はりをキャンセルしました。",
  "Energy generation mode": "発電モード",
  "Bath temperature": "ふろ温度",
  "Hot water supply": "給湯",
  "Water tank capacity": "タンクの残湯量",
  "Energy generation status": "発電状態",
  'Even if you operate the ENE-FARM at home from a remote control panel other than "Auto mode", the Tavelo Home app will display "Auto mode".':
    "ご自宅のリモコンでエネファームを「自動発電」以外のモードにしている場合も、Tavelo Homeアプリでは「自動発電」と表示されます。",
  "Auto mode has been set. If you wish to set automatic power generation other than Auto mode, please use your remote control to do so.":
    "自動発電に設定しました。ほかの発電モードにする場合は、リモコンから設定してください。",
  "Suspend mode has been set.": "発電停止に設定しました。",
  "A part of this ENE-FARM is missing. Please delete it and add it again.":
    "エネファームの機器の一部が見つかりません。削除してから、もう一度追加してください。",
} as const;
