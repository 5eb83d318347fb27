import { createStack } from "@/ui/stack";

import { HomeLocationSettingGuideScreen } from "./HomeLocationSettingGuideScreen";
import { SelectHomeTownScreen } from "./SelectHomeTownScreen";
import { SelectPrefectureScreen } from "./SelectPrefectureScreen";

export default createStack({
  HomeTownGuide: { screen: HomeLocationSettingGuideScreen, header: "sand", left: "close" },
  SelectHomeTownPrefecture: { screen: SelectPrefectureScreen, title: "Select prefecture" },
  SelectHomeTown: { screen: SelectHomeTownScreen, title: "Select town" },
});
