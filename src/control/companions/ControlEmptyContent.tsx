import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { CountryLinking, URLs } from "@/api/links";
import { TaveloStoreLink } from "@/app/shared/TaveloStoreLink";
import { i18n } from "@/i18n";
import { Button, FooterButtonWithLink } from "@/ui/buttons";
import { CommonColors, LightColors } from "@/ui/theme";

import { Content } from "./Content";

const { primary, secondary } = LightColors.elements;

/** The Control tab of a home without hubs. */
export function ControlEmptyContent({ openSelectOvraModal }: { openSelectOvraModal: () => void }) {
  const insets = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, backgroundColor: CommonColors.sand.sand50 }}>
      <ScrollView style={{ flex: 1 }}>
        <Content message={i18n.t("Whenever you’re ready lets add your first Ovra device to this home.")} />
      </ScrollView>
      <FooterButtonWithLink
        button={
          <Button
            buttonTextStyle={{ color: secondary.highEmphasis }}
            itemId="Control_AddOvra_Button"
            label={i18n.t("Add a Ovra")}
            onPress={openSelectOvraModal}
            style={{ backgroundColor: primary.highEmphasis }}
            theme="light"
          />
        }
        insets={insets}
        style={{ paddingHorizontal: 16 }}
        textButton={
          <TaveloStoreLink
            color={CommonColors.blue.blue800}
            onPress={() => CountryLinking.openURL(URLs.TaveloStoreShopify)}
          />
        }
      />
    </View>
  );
}
