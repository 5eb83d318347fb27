export const firstRunTexts = {
  "Welcome to life with Tavelo Ovra": "Tavelo Ovraのある暮らしへようこそ",
  "Let's start by registering the AC in the living room.": "まずはリビングのエアコンを登録しましょう。",
  "Let's start by registering the AC.": "まずはエアコンを登録しましょう。",
  "Place the Tavelo Ovra in the living room": "Tavelo Ovraをリビングに置きましょう",
  "Place the Tavelo Ovra in the room": "Tavelo Ovraを部屋に置きましょう",
  "Place the Tavelo Ovra in a location with a clear line of sight to your appliances. Make sure it's within range of the appliances' infrared signals.":
    "Tavelo Ovraは家電を見通せる場所に置いてください。赤外線が家電に届く距離かどうかもご確認ください。",
} as const;
