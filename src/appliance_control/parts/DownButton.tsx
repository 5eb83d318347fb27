import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { UnderArrowButton } from "@/ui/header";

/** Closes the sheets of the Bluetooth devices, in the place of the cross. */
export function DownButton() {
  const navigation = useScreenNavigation();
  return <UnderArrowButton onPress={() => leaveOnce(navigation)} style={{ paddingHorizontal: 0 }} />;
}
