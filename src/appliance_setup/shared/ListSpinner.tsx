import { View } from "react-native";

import { Spinner } from "@/ui/screen";

/** The spinner stands under a list that may still grow. */
export const ListSpinner = () => (
  <View style={{ height: 96 }}>
    <Spinner />
  </View>
);
