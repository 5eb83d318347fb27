import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { disposeAuthProgress } from "@/store/actions/sign_in/session";
import { useAppDispatch } from "@/store/hooks";

/** Going back abandons the wait for the mail, whether by the header's button or by the phone's key. */
export function useAbandonOnLeave(): void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(
    () => navigation.addListener("beforeRemove", () => void dispatch(disposeAuthProgress())),
    [navigation, dispatch],
  );
}
