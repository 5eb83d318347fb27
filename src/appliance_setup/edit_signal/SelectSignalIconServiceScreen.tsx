/*
 * Lists the icon services that have at least one icon for the appliance in the route's params. A
 * tap opens the icon screen with the same params plus the chosen service, so the selected icon and
 * the onSelectIcon callback travel on unchanged. Nothing is stored here; the choice lives in the
 * params of the next route.
 */
import type { StackScreenProps } from "@react-navigation/stack";
import { Fragment } from "react";
import { ScrollView, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { getUserCountry } from "@/store/selectors";
import { CellSeparator, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { useTheme } from "@/ui/theme";

import { offeredServices } from "./signalIconOffer";
import type { SignalScreens } from "./signalScreens";

export function SelectSignalIconServiceScreen({
  navigation,
  route: { params },
}: StackScreenProps<SignalScreens, "SelectSignalIconService">) {
  const { themeCellStyle, themeColors } = useTheme();
  const sizes = useSizeClasses();
  // The filter gets the country along with the appliance's type and icon name, so the rows are
  // worked out again when the account's country changes.
  const country = useAppSelector(({ account }) => getUserCountry(account));
  return (
    <ScrollView
      contentContainerStyle={adaptiveStyle({ ...sizes, ...content })}
      style={{ backgroundColor: themeColors.surface.background }}
    >
      <View style={themeCellStyle.roundRect}>
        {offeredServices(params, country).map(({ service, label }, index) => (
          <Fragment key={service}>
            {index > 0 && <CellSeparator />}
            <OneLineTouchableCell
              itemId={GAScreenItemID.Services_Item_Cell}
              label={i18n.t(label)}
              onPress={() => navigation.navigate("SelectSignalIcon", { ...params, service })}
              rightElement={<ChevronIcon />}
            />
          </Fragment>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Spread over the size classes for adaptiveStyle. The side padding of 16 is kept apart from the
 * base because it belongs to the compact style.
 */
const content = { baseStyle: { paddingVertical: 24 }, compactStyle: { paddingHorizontal: 16 } };
