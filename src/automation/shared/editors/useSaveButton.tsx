import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";

import { SaveButton } from "@/ui/header";

/** For editors where a press only changes the draft. */
export function useSaveButton(save: () => void, disabled = false): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <SaveButton disabled={disabled} onPress={save} /> });
  }, [disabled, navigation, save]);
}
