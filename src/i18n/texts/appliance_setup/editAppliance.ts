export const editApplianceTexts = {
  "Edit Appliance": "家電を編集",
  Remove: "削除",
  "Select Ovra": "Ovraを選択",
  "You will need to pair again, would you like to continue?":
    "もう一度ペアリングが必要になります。続けますか？",
  "Power data will be carried over to the new device and will not be viewable from the existing device. This process is not possible if the new device already has a smart meter configured. When the transfer is complete, the smart meter will be accessed by the new device, and it will need to be reconfigured.":
    "電力データは新しいOvraに引き継がれ、今のOvraからは見られなくなります。新しいOvraにスマートメーターが設定済みの場合は移動できません。移動後は新しいOvraがスマートメーターに接続するため、再設定が必要です。",
  "Power data will be transferred to the new device and will not be viewable anymore by the existing device. Access to {{name}} from the device will take place on the new device after the transfer, so it may not work correctly depending on the network conditions of the new device.":
    "電力データは新しいOvraに引き継がれ、今のOvraからは見られなくなります。移動後は新しいOvraが{{name}}に接続するため、ネットワークの状況によっては正しく動作しないことがあります。",
} as const;
