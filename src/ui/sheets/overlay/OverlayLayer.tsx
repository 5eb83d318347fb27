import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  Animated,
  Easing,
  Modal,
  type ModalProps,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";

import { guardLastTap, nativeDriver, onKeys, TapCover, tapWatch } from "@/ui/press";
import { CommonColors } from "@/ui/theme";

import { useIsInFront } from "./useIsInFront";
import { useTurn } from "./useTurn";

interface OverlayLayerProps {
  isVisible: boolean;
  /** A tap on the dimmed backdrop and Escape call this. */
  onClose?: () => void;
  /** Android's back key calls this; without it the layer swallows the key. */
  onBackKey?: () => void;
  /** This is called once the layer is gone from the screen. */
  onClosed?: () => void;
  /** A sheet slides up from the bottom, a dialog fades in. */
  appearance: "slide" | "fade";
  backdropColor?: string;
  label?: string;
  children: ReactNode;
}

const DURATION = { in: 280, out: 180 };

/** A modal turns an iPhone that lies on its side upright, unless it names every way in which the phone is held. */
const ORIENTATIONS: ModalProps["supportedOrientations"] = ["portrait", "portrait-upside-down", "landscape"];

/**
 * Dims the whole window, headers included, and shows its content above, once nothing else covers the window.
 * It hides by itself only while another screen covers its own.
 */
export function OverlayLayer({
  isVisible: isWanted,
  onClose,
  onBackKey,
  onClosed,
  appearance,
  backdropColor = CommonColors.transparent.black.black60,
  label,
  children,
}: OverlayLayerProps) {
  const { height } = useWindowDimensions();
  const [shown] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(false);
  // A phone shows no modal of a covered screen, and all other layers would wait for it.
  const isVisible = useIsInFront() && isWanted;
  const isMyTurn = useTurn(isVisible || isMounted);
  if (isVisible && isMyTurn && !isMounted) setIsMounted(true);

  const latestOnClosed = useRef(onClosed);
  useEffect(() => {
    latestOnClosed.current = onClosed;
  });

  useEffect(() => {
    if (!isMounted) return;
    guardLastTap();
    const animation = Animated.timing(shown, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? DURATION.in : DURATION.out,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    animation.start(({ finished }) => {
      if (!finished || isVisible) return;
      setIsMounted(false);
      latestOnClosed.current?.();
    });
    return () => animation.stop();
  }, [isMounted, isVisible, shown]);

  // The modal is mounted anew each time, so that it lies above every layer that is already open.
  if (!isMounted) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Modal
      animationType="none"
      aria-label={label}
      navigationBarTranslucent
      onRequestClose={onBackKey}
      statusBarTranslucent
      supportedOrientations={ORIENTATIONS}
      transparent
      visible
    >
      <View
        {...onKeys({ Escape: onClose && (() => onClose()) })}
        {...tapWatch}
        // VoiceOver's gesture for "back" calls this.
        onAccessibilityEscape={onClose ?? onBackKey}
        pointerEvents={isVisible ? "auto" : "none"}
        style={[StyleSheet.absoluteFill, { outlineStyle: "solid", outlineWidth: 0 }]}
        tabIndex={-1}
      >
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: shown }]}>
          <Pressable
            aria-hidden
            onPress={() => onClose?.()}
            style={[styles.backdrop, { backgroundColor: backdropColor }]}
            tabIndex={-1}
          />
        </Animated.View>
        <Animated.View
          // In a browser "box-none" lets the content be pressed, whatever the view around it says.
          pointerEvents={isVisible ? "box-none" : "none"}
          style={[
            StyleSheet.absoluteFill,
            appearance === "slide" ? { transform: [{ translateY }] } : { opacity: shown },
          ]}
        >
          {children}
        </Animated.View>
      </View>
      <TapCover />
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, cursor: "auto" },
});
