export const matterTexts = {
  "Select Appliances": "家電を選択",
  "Up to {{bridged_devices_limit}} appliances can be operated via Matter. Please select the appliances you wish to operate.":
    "Matterで操作できる家電は{{bridged_devices_limit}}台までです。操作したい家電を選択してください。",
  "Number of selections exceeded": "選択できる数を超えています",
  "Up to {{bridged_devices_limit}} appliances can be selected. Please unselected an appliance if you want to to add another one.":
    "選択できる家電は{{bridged_devices_limit}}台までです。ほかの家電を追加するには、いずれかの選択を解除してください。",
} as const;
