import { useRef, useState } from "react";

import type { ControlProps } from "@/control/shared/controlStack";
import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import { i18n } from "@/i18n";
import type { LottieHandle } from "@/platform/lottie";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { useTheme } from "@/ui/theme";

import { DialLayer, DialPage } from "../parts/DialPage";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { useHubCommand } from "../shared/hubCommand";
import { execBleMacro } from "../state/bleMacroCommands";
import { botAnimations } from "./botAnimations";

type ButtonState = "on_default" | "on_prepare" | "on_processing" | "on_complete";

/** The button sinks at a tap, a wheel turns once the bot has started, and the button rises whatever the outcome. */
export function ControlSesameBotScreen({ appliance }: ControlProps<"BLE_SESAME_BOT", "ControlSesameBot">) {
  const animations = botAnimations[useTheme().currentTheme];
  const { alert, apiAlert } = useScreenAlerts();
  const { run } = useHubCommand();
  const [state, setState] = useState<ButtonState>("on_default");
  const sinking = useRef<LottieHandle>(null);

  const fail = (message: string) => {
    setState("on_complete");
    alert("", message);
  };

  function press() {
    if (state === "on_default") sinking.current?.play();
    setState("on_prepare");
    run({
      kind: "exec",
      send: (trackingId) => execBleMacro(appliance.id, trackingId, "click"),
      onAccepted: () => void logShortcutFailure(voiceShortcuts.donateSesameBot(appliance)),
      onResult: ({ error }) =>
        error
          ? fail(i18n.t("Request failed: {{error_code}}", { error_code: error.code ?? "" }))
          : setState("on_processing"),
      onTimeout: () => fail(i18n.t("Request timed out")),
      onReturn: () => setState("on_complete"),
      onFailure(error) {
        setState("on_complete");
        apiAlert(error);
      },
    });
  }

  const once = (source: (typeof animations)["Pressed"], next: ButtonState) => (
    <DialLayer
      autoPlay
      key={source.nm}
      loop={false}
      onAnimationFinish={() => setState(next)}
      source={source}
    />
  );

  return (
    <DialPage
      aria-label={i18n.t("click")}
      disabled={state === "on_prepare" || state === "on_processing"}
      onPress={press}
    >
      {state === "on_complete" ? (
        once(animations.Pressed, "on_default")
      ) : (
        <DialLayer loop={false} ref={sinking} source={animations.Default} />
      )}
      {state === "on_processing" && once(animations.LoadingWheelBlue, "on_complete")}
    </DialPage>
  );
}
