import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { disposeAuthProgress } from "@/store/actions/session";
import { useAppDispatch } from "@/store/hooks";

/** Whoever goes back no longer waits for the mail, by the header's button as well as by the phone's key. */
export function useAbandonOnLeave(): void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(
    () => navigation.addListener("beforeRemove", () => void dispatch(disposeAuthProgress())),
    [navigation, dispatch],
  );
}
