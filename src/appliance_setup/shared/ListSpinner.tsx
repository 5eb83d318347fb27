import { View } from "react-native";

import { Spinner } from "@/ui/screen";

/** Stands under a list that may still grow. */
export const ListSpinner = () => (
  <View style={{ height: 96 }}>
    <Spinner />
  </View>
);
