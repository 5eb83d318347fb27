/*
 * Draws a smart lock as a single dial that is picture and button at once, for the Qrio and the
 * Sesame 5 screen. The status picks the animation, the caption and the meaning of a press, and an
 * operation under way puts its own caption first. The view keeps no state, so a press changes
 * nothing here until the screen passes new props.
 */
import { i18n } from "@/i18n";
import { useSaid } from "@/ui/hooks";
import { SubheadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { DialLayer, DialPage } from "../parts/DialPage";
import { lockAnimations } from "./lockAnimations";
import type { LockOperation, LockStatus } from "./lockState";

interface ControlSmartLockViewProps {
  status: LockStatus;
  operation?: LockOperation;
  /** Every tap is passed on; the screen decides whether it counts. */
  onLockPressed: () => void;
  onUnlockPressed: () => void;
  onAnimationFinish: () => void;
}

/**
 * Here tap is what a press asks for, so it is the opposite of the state shown: LOCKED offers
 * unlock. CONNECTING has none, which disables the dial and lets its animation loop.
 */
const PICTURES = {
  CONNECTING: { animation: "Connecting", text: "Connecting", tap: undefined },
  "CONNECTING to LOCKED": { animation: "ConnectedLocked", text: "Locked", tap: "unlock" },
  "CONNECTING to UNLOCKED": { animation: "ConnectedUnlocked", text: "Unlocked", tap: "lock" },
  LOCKED: { animation: "Lock", text: "Locked", tap: "unlock" },
  UNLOCKED: { animation: "Unlock", text: "Unlocked", tap: "lock" },
} as const satisfies Record<LockStatus, object>;

/**
 * The overlay is drawn only while this tap equals the picture's. During "lock to unlock" it lies
 * over LOCKED, whose tap is unlock, but not over UNLOCKED, whose tap is lock.
 */
const OPERATIONS = {
  "lock to unlock": { overlay: "UnlockedLoadingInactive", text: "Unlocking", tap: "unlock" },
  "unlock to lock": { overlay: "UnlockedLoadingActive", text: "Locking", tap: "lock" },
} as const satisfies Record<LockOperation, object>;

export function ControlSmartLockView({
  status,
  operation,
  onLockPressed,
  onUnlockPressed,
  onAnimationFinish,
}: ControlSmartLockViewProps) {
  const animations = lockAnimations[useTheme().currentTheme];
  const { animation, text, tap } = PICTURES[status];
  const underWay = operation && OPERATIONS[operation];
  const caption = i18n.t(underWay?.text ?? text);
  useSaid(caption);
  return (
    <DialPage
      aria-label={i18n.t(tap ?? text)}
      caption={
        <SubheadlineText role="status" style={{ fontSize: 14 }} tone="secondary">
          {caption}
        </SubheadlineText>
      }
      disabled={!tap}
      onPress={tap === "lock" ? onLockPressed : onUnlockPressed}
      pressedOpacity={operation ? 1 : 0.5}
    >
      <DialLayer autoPlay loop={!tap} onAnimationFinish={onAnimationFinish} source={animations[animation]} />
      {underWay && underWay.tap === tap && <DialLayer autoPlay loop source={animations[underWay.overlay]} />}
    </DialPage>
  );
}
