/*
 * Switches the current home, either directly or through an action sheet that lists the homes. A
 * switch shows loading, changes the home in the store, informs the watch and then awaits the
 * caller's own step. A failure in any of these is shown as an alert and skips the rest, but
 * loading ends either way.
 */
import { useStore } from "react-redux";

import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { switchHome as switchHomeAction } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import type { ShowActionSheetWithOptions } from "@/ui/sheets";

import { informWatch } from "./informWatch";

export interface HomeSwitchOptions {
  onStartLoading: () => void;
  onEndLoading: () => void;
  showActionSheetWithOptions: ShowActionSheetWithOptions;
  /** Awaited after a successful switch, before the loading ends. */
  onAfterHomeSwitched?: () => Promise<unknown> | void;
}

export function useHomeSwitch({
  onStartLoading,
  onEndLoading,
  showActionSheetWithOptions,
  onAfterHomeSwitched,
}: HomeSwitchOptions) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const homes = useAppSelector((state) => state.account.homes);

  const switchHome = async (home: Home): Promise<void> => {
    onStartLoading();
    try {
      await dispatch(switchHomeAction(home));
      // The state is read anew after the switch; values from the last render would still describe
      // the former home.
      await informWatch(store.getState());
      await onAfterHomeSwitched?.();
    } catch (failure) {
      showAPIAlert(failure);
    } finally {
      onEndLoading();
    }
  };

  const homeSwitcherPressed = (): void => {
    const choices = store.getState().account.homes.map(({ home }) => home);
    showActionSheetWithOptions(
      {
        title: i18n.t("Switch Home"),
        options: [...choices.map(({ name }) => name), i18n.t("Cancel")],
        cancelButtonIndex: choices.length,
      },
      (index) => {
        // The index refers to the list taken when the sheet opened. With three homes, Cancel has
        // index 3, where `choices` holds nothing, so no switch starts.
        const home = index === undefined ? undefined : choices[index];
        if (home) void switchHome(home);
      },
    );
  };

  return { homes, switchHome, homeSwitcherPressed };
}
