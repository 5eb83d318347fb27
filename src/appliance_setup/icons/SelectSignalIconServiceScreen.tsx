/*
 * Lists the services that have icons for the appliance in the params, one cell for each. Opening a
 * cell passes the params on with the service added, so a callback given to this screen reaches the
 * icon screen, where it is called.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useCountry } from "@/store/selectors";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

import { offeredServices } from "./signalIconOffer";

export function SelectSignalIconServiceScreen({
  params,
  navigation,
}: ScreenProps<"SelectSignalIconService">) {
  const country = useCountry();
  // An appliance for which no service has an icon gives an empty group.
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        {offeredServices(params, country).map(({ service, label }) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.Services_Item_Cell}
            key={service}
            label={i18n.t(label)}
            onPress={() => navigation.navigate("SelectSignalIcon", { ...params, service })}
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}
