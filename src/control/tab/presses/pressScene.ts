import { logFailure } from "@/api/errors";
import { executeScene, signalStatusUpdate } from "@/control/state";
import type { Scene } from "@/model/scene";
import { clock } from "@/platform/clock";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { showAPIAlert } from "@/store/actions/serverStatus";
import type { AppThunk } from "@/store/hooks";
import { Status } from "@/store/rootState";
import { hapticFeedback } from "@/ui/utils";

/** Two presses of a scene within this time are a double tap, which runs it once. */
const DOUBLE_TAP_MS = 500;
let latestPress = { sceneId: "", at: 0 };

export const pressScene =
  (scene: Scene): AppThunk =>
  async (dispatch) => {
    const { sceneId, at } = latestPress;
    latestPress = { sceneId: scene.id, at: clock.now() };
    if (scene.id === sceneId && latestPress.at - at < DOUBLE_TAP_MS) return;
    dispatch(signalStatusUpdate(Status.Sending));
    hapticFeedback("impactMedium");
    try {
      await dispatch(executeScene(scene));
    } catch (error) {
      showAPIAlert(error);
      dispatch(signalStatusUpdate(Status.Error));
      return;
    }
    await voiceShortcuts.donateScene(scene).catch(logFailure("the scene was not offered as a shortcut:"));
  };
