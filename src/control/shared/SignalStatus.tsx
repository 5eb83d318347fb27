import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { clock } from "@/platform/clock";
import { Status } from "@/store/rootState";
import { useSaid } from "@/ui/hooks";
import { nativeDriver } from "@/ui/press";
import { CommonColors } from "@/ui/theme";

interface SignalStatusProps {
  status: Status;
  /** This is the screen's title while no signal is being sent. */
  defaultView: ReactNode;
}

const UNFOLDS_IN = 250;
const STAYS = 2000;
/** Each dot moves out this far, and the bar stretches between them. */
const REACH = 59;

const blue = { fill: CommonColors.blue.blue50, ink: CommonColors.blue.blue300 };
const red = { fill: CommonColors.red.red50, ink: CommonColors.red.red500 };

const createParts = () => ({
  title: new Animated.Value(1),
  fill: new Animated.Value(0),
  ring: new Animated.Value(0),
  text: new Animated.Value(0),
  /** At 0 there is one dot; at 1 there is a pill behind the text. */
  spread: new Animated.Value(0),
});

type Part = keyof ReturnType<typeof createParts>;
type Move = [part: Part, toValue: number, duration: number, delay?: number];

/** Each state lists the parts that are hidden at once and the animations that run afterwards. */
const MOVES: Record<"sending" | "outcome" | "idle", { hidden: Part[]; moves: Move[] }> = {
  sending: {
    hidden: ["title", "fill", "text", "spread"],
    moves: [
      ["fill", 1, 200],
      ["ring", 1, 200],
    ],
  },
  outcome: {
    hidden: [],
    moves: [
      ["ring", 0, 100],
      ["fill", 1, 200],
      ["spread", 1, 200],
      ["text", 1, 200, 50],
    ],
  },
  idle: { hidden: ["ring", "fill", "text", "spread"], moves: [["title", 1, 200]] },
};

const isOutcome = (status: Status) => status === Status.Success || status === Status.Error;

/** This header title gives way to the outcome of the command just sent. */
export function SignalStatus({ status, defaultView }: SignalStatusProps) {
  const [parts] = useState(createParts);
  const [seen, setSeen] = useState(status);
  const [shown, setShown] = useState(status);
  if (seen !== status) {
    setSeen(status);
    setShown(status);
  }

  const played = useRef(status);
  useEffect(() => {
    if (played.current === status) return;
    played.current = status;
    let running: Animated.CompositeAnimation | undefined;
    const play = (phase: keyof typeof MOVES) => {
      running?.stop();
      const { hidden, moves } = MOVES[phase];
      for (const part of hidden) parts[part].setValue(0);
      running = Animated.parallel(
        moves.map(([part, toValue, duration, delay]) =>
          Animated.timing(parts[part], { toValue, duration, delay, useNativeDriver: nativeDriver }),
        ),
      );
      running.start();
    };
    if (!isOutcome(status)) {
      play(status === Status.Sending ? "sending" : "idle");
      return () => running?.stop();
    }
    play("outcome");
    const forget = clock.after(UNFOLDS_IN + STAYS, () => {
      setShown(Status.Initial);
      play("idle");
    });
    return () => {
      forget();
      running?.stop();
    };
  }, [status, parts]);

  const outcome = isOutcome(shown)
    ? i18n.t(shown === Status.Error ? "Sending Error" : "Successfully Sent")
    : undefined;
  useSaid(outcome);

  const { fill, ink } = shown === Status.Error ? red : blue;
  const move = (outputRange: [number, number]) =>
    parts.spread.interpolate({ inputRange: [0, 1], outputRange });
  const dot = [styles.dot, { backgroundColor: fill, opacity: parts.fill }];
  return (
    <View style={styles.area}>
      <Animated.View style={[dot, { transform: [{ translateX: move([0, -REACH]) }] }]} />
      <Animated.View
        style={[
          styles.bar,
          { backgroundColor: fill, opacity: parts.fill, transform: [{ scaleX: move([0, 11.8]) }] },
        ]}
      />
      <Animated.View style={[dot, { transform: [{ translateX: move([0, REACH]) }] }]} />
      <Animated.View
        {...(shown === Status.Sending && {
          accessible: true,
          "aria-label": i18n.t("Sending"),
          role: "progressbar",
        })}
        style={[styles.ring, { borderColor: ink, opacity: parts.ring }]}
      />
      <View role="status" style={styles.message}>
        {outcome && (
          <Animated.Text numberOfLines={1} style={[styles.text, { color: ink, opacity: parts.text }]}>
            {outcome}
          </Animated.Text>
        )}
      </View>
      <Animated.View style={{ opacity: parts.title }}>{defaultView}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 2 * REACH + 20, minHeight: 20, alignItems: "center", justifyContent: "center" },
  dot: { position: "absolute", width: 20, height: 20, borderRadius: 10 },
  bar: { position: "absolute", width: 10, height: 20 },
  ring: { position: "absolute", width: 8, height: 8, borderRadius: 4, borderWidth: 2 },
  message: { position: "absolute" },
  text: { fontSize: 12, fontWeight: "600" },
});
