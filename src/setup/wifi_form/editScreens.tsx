import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";

import { SelectedWifiForm } from "./SelectedWifiForm";

export const SetupWifiEditScreen = ({ params: { home }, navigation }: ScreenProps<"SetupWifiEdit">) => (
  <SelectedWifiForm
    isOldOvra
    itemId={GAScreenItemID.SetupWifi_Next_Button}
    onSubmitSuccess={() => navigation.navigate("SetupTapOvra", { home })}
  />
);

export const SetupOvraEWifiEditScreen = ({
  params: { home },
  navigation,
}: ScreenProps<"SetupOvraEWifiEditScreen">) => (
  <SelectedWifiForm
    isOldOvra={false}
    itemId={GAScreenItemID.SetupOvraEWifi_Next_Button}
    onSubmitSuccess={() => navigation.navigate("SetupTapOvraE", { home, title: i18n.t("Wi-Fi Setup") })}
  />
);
