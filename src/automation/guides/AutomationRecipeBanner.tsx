import { useWindowDimensions, View } from "react-native";

import { logEvent, selectContentEventBanner } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { Linking, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { ScreenType, whichScreenType } from "@/ui/layout";
import { Banner } from "@/ui/sheets";
import { SubheadlineText } from "@/ui/text";
import { colors } from "@/ui/theme";

import { AutomationBannerIllust } from "./guidePictures";

function openRecipes(): void {
  void logEvent(selectContentEventBanner("automation_recipe")).catch(
    logFailure("the banner was not logged:"),
  );
  void Linking.openURL(URLs.AutomationRecipe).catch(logFailure("the recipes can't be opened:"));
}

/** The banner leads to ideas for automations on the maker's web site. */
export function AutomationRecipeBanner() {
  const isWide = whichScreenType(useWindowDimensions().width) === ScreenType.Tablet;
  const { skyBlue100, skyBlue300, oceanBlue900 } = colors.brand;
  const content = (
    <View
      style={[
        { flex: 1, alignItems: "center", justifyContent: "space-evenly", padding: 12 },
        isWide && { flexDirection: "row" },
      ]}
    >
      <AutomationBannerIllust />
      <SubheadlineText style={{ flexShrink: 1, textAlign: "center", fontWeight: "600", color: oceanBlue900 }}>
        {i18n.t(isWide ? "Discover useful\nautomation recipes >" : "Discover useful automation recipes >")}
      </SubheadlineText>
    </View>
  );
  return (
    <Banner
      backgroundColor={skyBlue100}
      bannerComponent={content}
      height={isWide ? 144 : 170}
      onPress={openRecipes}
      underlayColor={skyBlue300}
      viewStyle={{ marginTop: 24 }}
    />
  );
}
