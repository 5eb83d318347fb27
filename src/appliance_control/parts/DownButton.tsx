import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { UnderArrowButton } from "@/ui/header";

/** The sheets of Bluetooth devices close with this arrow instead of the cross. */
export function DownButton() {
  const navigation = useScreenNavigation();
  return <UnderArrowButton onPress={() => leaveOnce(navigation)} style={{ paddingHorizontal: 0 }} />;
}
