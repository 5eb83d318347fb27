import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

export default createStack({
  HomeElectricityArea: { screen: screenOf("HomeElectricityArea"), title: "Area" },
});
