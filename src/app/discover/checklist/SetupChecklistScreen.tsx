import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useLayoutEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { describeError } from "@/api/errors";
import { fetchDiscover } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { CloseButton } from "@/ui/header";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

import { SetupChecklistView } from "./SetupChecklistView";

export function SetupChecklistScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { background } = useTheme().themeColors.surface;

  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <CloseButton onPress={() => navigation.goBack()} /> });
  }, [navigation]);

  // A step may have been carried out in the modal that has just closed.
  useFocusEffect(
    useCallback(() => {
      dispatch(fetchDiscover()).catch((error: unknown) =>
        console.log("the checklist stays as it is:", describeError(error)),
      );
    }, [dispatch]),
  );

  return (
    <>
      <FocusAwareStatusBar backgroundColor={background} />
      <SetupChecklistView insets={insets} />
    </>
  );
}
