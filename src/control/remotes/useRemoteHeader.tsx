import { CommonActions, type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { type ReactNode, useLayoutEffect } from "react";

import type { ApplianceWithSignals } from "@/control/shared/remotes";
import { SignalStatusContainer } from "@/control/shared/SignalStatusContainer";
import type { ScreenParams } from "@/navigation/params";
import { RouteName } from "@/navigation/routeNames";
import { AddEditButtonsView, CloseButton, HeaderTitle } from "@/ui/header";

type RemoteRoute = RouteProp<Pick<ScreenParams, "ControlIR" | "ControlTV">>;

export const useRemoteRoute = () => useRoute<RemoteRoute>();

interface RemoteHeader {
  title?: string;
  canClose?: boolean;
  /** Stands on the right. */
  buttons?: ReactNode;
}

/** The title, which makes way for the fate of each command, between the buttons. */
export function useRemoteHeader({ title, canClose = true, buttons }: RemoteHeader = {}): void {
  const navigation = useNavigation();
  const { applianceNickname } = useRemoteRoute().params;
  useLayoutEffect(() => {
    const text = title ?? applianceNickname;
    navigation.setOptions({
      headerTitle: () => (
        <SignalStatusContainer
          defaultView={<HeaderTitle buttonPlacement="1Left2RightControl" title={text} />}
        />
      ),
      headerLeft: () => canClose && <CloseButton onPress={() => navigation.goBack()} />,
      headerRight: () => buttons,
    });
  }, [navigation, applianceNickname, title, canClose, buttons]);
}

const LEARNING = {
  IR: "ControlIRDetectAppliance",
  TV: "ControlTVDetectAppliance",
  LIGHT: "ControlLightDetectAppliance",
} as const;

/** The edit mode of the learned signals, and the header's buttons that add to them and switch it. */
export function useSignalEditing(appliance: ApplianceWithSignals, onSwitched?: () => void) {
  const navigation = useNavigation();
  const { params: route } = useRemoteRoute();
  // Without a signal there is nothing to edit, and the hint on the screen points at the button that adds one.
  const hasSignals = appliance.signals.length > 0;
  const edit = Boolean(route.edit) && hasSignals;
  const learn = () => {
    navigation.setParams({ edit: false });
    const params = { detectionMode: "signal", appliance };
    const target = { screen: RouteName.DetectAppliance, params };
    navigation.dispatch(CommonActions.navigate(LEARNING[appliance.type], target));
  };
  const switchEdit = () => {
    navigation.setParams({ edit: !edit && hasSignals });
    onSwitched?.();
  };
  return { edit, buttons: <AddEditButtonsView edit={edit} onPressAdd={learn} onPressEdit={switchEdit} /> };
}
