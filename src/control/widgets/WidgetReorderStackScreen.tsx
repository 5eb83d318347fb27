import { createStack } from "@/ui/stack";

import { WidgetReorderScreen } from "./WidgetReorderScreen";

export default createStack({ WidgetReorder: { screen: WidgetReorderScreen, title: "Re-order" } });
