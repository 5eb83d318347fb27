import {
  mdiAccountMultipleOutline,
  mdiAccountPlusOutline,
  mdiCurtains,
  mdiHomeBatteryOutline,
  mdiHomeOutline,
  mdiLayersOutline,
  mdiLockOutline,
  mdiMapMarkerOutline,
  mdiMicrophoneOutline,
  mdiProjector,
  mdiRemote,
} from "@mdi/js";

const SIGNS: Record<string, string> = {
  "icon-ask-your-speaker": mdiMicrophoneOutline,
  "icon-curtain-opener": mdiCurtains,
  "icon-friends": mdiAccountMultipleOutline,
  "icon-group-actions": mdiLayersOutline,
  "icon-invite-your-family": mdiAccountPlusOutline,
  "icon-learn-a-signal": mdiRemote,
  "icon-light-projector": mdiProjector,
  "icon-set-a-home-location": mdiMapMarkerOutline,
  "icon-smart-lock": mdiLockOutline,
  "icon-storage-battery": mdiHomeBatteryOutline,
};

const LOOKS = [
  { sky: "#DCEBE4", hill: "#8DB8A3", near: "#4E8B72", sun: "#F6C667" },
  { sky: "#E8E3F1", hill: "#A99BC9", near: "#6E5C9C", sun: "#F2A97E" },
  { sky: "#DDEAF4", hill: "#8FB4D1", near: "#48799F", sun: "#FFE08A" },
  { sky: "#F6E8D8", hill: "#D9AE7E", near: "#A87445", sun: "#E9785C" },
] as const;

const lookOf = (name: string) => {
  const sum = Array.from(name, (character) => character.charCodeAt(0)).reduce(
    (total, code) => total + code,
    0,
  );
  return { ...(LOOKS[sum % LOOKS.length] ?? LOOKS[0]), shift: (sum * 13) % 120 };
};

/** Every name gets its own picture: a house among hills, or for "icon-…" a round sign with its glyph. */
export function drawPicture(name: string): string {
  const { sky, hill, near, sun, shift } = lookOf(name);
  if (name.startsWith("icon-")) {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96">
<circle cx="48" cy="48" r="46" fill="${sky}"/>
<path transform="translate(18 18) scale(2.5)" d="${SIGNS[name] ?? mdiHomeOutline}" fill="${near}"/></svg>`;
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 500 316" width="500" height="316">
<rect width="500" height="316" fill="${sky}"/><circle cx="${110 + shift * 2}" cy="88" r="34" fill="${sun}"/>
<path d="M0 214 Q150 ${110 + shift / 2} 300 200 Q400 236 500 190 V316 H0z" fill="${hill}"/>
<path d="M0 258 Q180 200 340 248 Q430 270 500 240 V316 H0z" fill="${near}"/>
<path d="M${180 + shift} 208l46-40 46 40v48h-92z" fill="#FFFDF8"/><path d="M${168 + shift} 212l58-52 58 52-8 8-50-44-50 44z" fill="${near}"/>
<rect x="${216 + shift}" y="222" width="20" height="34" fill="${sun}"/></svg>`;
}
