import { type ReactNode, useEffect } from "react";
import { View } from "react-native";

import { resetState } from "@/store/actions/sign_in/session";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { Persistor } from "@/store/persistence/createPersistence";

import { takeAskedTheme } from "./startup";

/** Carries a logout out; until it is done nothing of the old account is on the screen. */
export function StateResetter({ persistor, children }: { persistor: Persistor; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const needLogout = useAppSelector(({ logout }) => logout.needLogout);

  useEffect(() => {
    if (needLogout) void dispatch(resetState(() => persistor.purge())).then(() => dispatch(takeAskedTheme()));
  }, [dispatch, needLogout, persistor]);

  return needLogout ? <View /> : children;
}
