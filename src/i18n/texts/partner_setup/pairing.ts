export const pairingTexts = {
  "If the target Bluetooth® Low Energy device requires pairing, set the Bluetooth® Low Energy device to pairing mode and then tap the pairing button at the bottom of the screen.\n\nIf pairing is not required, tap the Skip button.":
    "ペアリングが必要な機器の場合は、Bluetooth® Low Energy機器をペアリングモードにしてから、画面下部のペアリングボタンをタップしてください。\n\nペアリングが不要な場合は、「スキップ」をタップしてください。",
  "After setting the Bluetooth® Low Energy device to pairing mode, tap the pairing button at the bottom of the screen.":
    "Bluetooth® Low Energy機器をペアリングモードにしてから、画面下部のペアリングボタンをタップしてください。",
  "Please refer to the instructions of the target Bluetooth® Low Energy device for how to start pairing mode.":
    "ペアリングモードにする方法は、Bluetooth® Low Energy機器の説明書をご覧ください。",
  "Cannot pair": "ペアリングできません",
  "Up to 3 Bluetooth® Low Energy devices can be paired. Please unpair the currently paired device before pairing.":
    "Bluetooth® Low Energy機器は3台までペアリングできます。先にほかの機器のペアリングを解除してください。",
  "Up to 3 Bluetooth® Low Energy devices can be paired. Please select the device you want to unpair.":
    "ペアリングできるBluetooth® Low Energy機器は3台までです。ペアリングを解除する機器を選択してください。",
  "Select the Bluetooth® Low Energy device you want to pair":
    "ペアリングするBluetooth® Low Energy機器を選択してください",
  "This appliance is already paired. To pair it again, please unpair it first.":
    "この家電はペアリング済みです。もう一度ペアリングするには、先にペアリングを解除してください。",
  "Select Appliance": "家電を選択",
  "Unpair the {{appliance_name}}": "{{appliance_name}}のペアリングを解除します",
  "Request failed. {{error_msg}}:{{error_code}}": "実行できませんでした。{{error_msg}}：{{error_code}}",
} as const;
