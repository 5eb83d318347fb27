import { StyleSheet, View } from "react-native";

import { Logotype } from "@/assets/Logotype";
import { phone } from "@/platform/phone";
import { useAppSelector } from "@/store/hooks";
import { CommonColors } from "@/ui/theme";

/** Android draws its own launch picture from version 12 on. */
const SYSTEM_DRAWS_LOGO = phone.os === "android" && phone.apiLevel >= 31;

export function LaunchScreen() {
  const isPelmoria = useAppSelector(({ account }) => account.splashScreen === "pelmoria");
  return <View style={styles.page}>{(isPelmoria || !SYSTEM_DRAWS_LOGO) && <Logotype />}</View>;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: CommonColors.taveloBlue.taveloBlue900,
  },
});
