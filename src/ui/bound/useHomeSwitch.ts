import { useStore } from "react-redux";

import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { switchHome as switchHomeAction } from "@/store/actions/fetching";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { informWatch } from "@/store/informWatch";
import { useRequest } from "@/ui/bound/useRequest";
import { useActionSheet } from "@/ui/sheets/ActionSheet";

export interface HomeSwitchOptions {
  /** This is awaited after a successful switch, before the loading ends. */
  onAfterHomeSwitched?: () => Promise<unknown> | void;
}

export function useHomeSwitch({ onAfterHomeSwitched }: HomeSwitchOptions = {}) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { showActionSheetWithOptions } = useActionSheet();
  const { run } = useRequest();
  const hasChoice = useAppSelector((state) => state.account.homes.length > 1);

  const switchHome = (home: Home) =>
    run({
      write: () => dispatch(switchHomeAction(home)),
      refresh: async () => {
        await informWatch(store.getState());
        await onAfterHomeSwitched?.();
      },
    });

  const homeSwitcherPressed = (): void => {
    const choices = store.getState().account.homes.map(({ home }) => home);
    showActionSheetWithOptions(
      {
        title: i18n.t("Switch Home"),
        options: [...choices.map(({ name }) => name), i18n.t("Cancel")],
        cancelButtonIndex: choices.length,
      },
      (index) => {
        const home = index === undefined ? undefined : choices[index];
        if (home) void switchHome(home);
      },
    );
  };

  return { hasChoice, homeSwitcherPressed };
}
