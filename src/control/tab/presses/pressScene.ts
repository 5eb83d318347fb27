import { logFailure } from "@/api/errors";
import { executeScene, signalStatusUpdate } from "@/control/state";
import type { Scene } from "@/model/scene";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { showAPIAlert } from "@/store/actions/serverStatus";
import type { AppThunk } from "@/store/hooks";
import { Status } from "@/store/rootState";
import { hapticFeedback } from "@/ui/utils";

export const pressScene =
  (scene: Scene): AppThunk =>
  async (dispatch) => {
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
