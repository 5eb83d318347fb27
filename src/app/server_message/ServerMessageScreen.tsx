import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { i18n } from "@/i18n";
import { backKey } from "@/platform/backKey";
import { useAppSelector } from "@/store/hooks";

import { ServerMessageModalView } from "./ServerMessageModalView";
import { isOperational, troubleOf } from "./troubles";
import { useReload } from "./useReload";

/** This screen covers the whole application until the cloud works again. */
export function ServerMessageScreen() {
  const trouble = useTrouble();
  const { isReloading, onReloadPressed } = useReload();
  useStayInFront();

  return (
    <ServerMessageModalView
      body={trouble ? i18n.t(trouble.body) : ""}
      isReloading={isReloading}
      onReloadPressed={onReloadPressed}
      title={trouble ? i18n.t(trouble.title) : ""}
    />
  );
}

/** The last trouble stays on the screen while it closes. */
function useTrouble() {
  const status = useAppSelector(({ serverStatus }) => serverStatus.status);
  const [shown, setShown] = useState(status);
  if (status !== shown && !isOperational(status)) setShown(status);
  return isOperational(shown) ? undefined : troubleOf(shown);
}

const consumed = () => true;
const listenToBackKey = () => backKey.subscribe(consumed);

/**
 * The back key and "go back" actions are blocked. Only the pop after a reload, or a reset, closes the screen.
 */
function useStayInFront(): void {
  const navigation = useNavigation();
  useFocusEffect(listenToBackKey);
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        if (event.data.action.type === "GO_BACK") event.preventDefault();
      }),
    [navigation],
  );
}
