/*
 * Lists the voice assistants that can be set up, each with the names of the homes linked to it.
 * `voiceAssistantMode` decides from the store which of them appear, and the platform has a say for
 * Siri. Each row leads to the assistant's own screen.
 */
import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { phone } from "@/platform/phone";
import { useAppSelector } from "@/store/hooks";
import {
  CellGroup,
  OneLineTouchableCell,
  TwoLineTouchableCell,
  type TwoLineTouchableCellProps,
} from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";

import { voiceAssistantMode } from "./voiceAssistantMode";

/**
 * An empty description picks the one-line cell, so an assistant without homes has no blank second
 * line. The description is taken out of the props first and doesn't reach that cell.
 */
const OneOrTwoLineTouchableCell = ({ description, ...props }: TwoLineTouchableCellProps) =>
  description ? (
    <TwoLineTouchableCell {...props} description={description} />
  ) : (
    <OneLineTouchableCell {...props} />
  );

export function SettingsFlatListVoiceAssistantSection() {
  const navigation = useScreenNavigation();
  const mode = useAppSelector(voiceAssistantMode);
  const { alexa, google } = useAppSelector((state) => state.account.settings.smartspeakers);
  // The comma is translated as well, since not all languages separate a list the same way. No
  // homes give "".
  const namesOf = ({ homes }: typeof alexa) => homes.map(({ name }) => name).join(i18n.t(", "));
  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render. Any mode other than "show_all" that gets past it leaves Alexa as the only row.
  if (!mode) return null;
  return (
    <CellGroup title={i18n.t("VOICE ASSISTANT")}>
      <OneOrTwoLineTouchableCell
        description={namesOf(alexa)}
        itemId={GAScreenItemID.VoiceAssistant_Alexa_Cell}
        label={i18n.t("Amazon Alexa")}
        onPress={() => navigation.navigate("SelectAlexaHomes")}
        rightElement={<ChevronIcon />}
      />
      {mode === "show_all" && (
        <OneOrTwoLineTouchableCell
          description={namesOf(google)}
          itemId={GAScreenItemID.VoiceAssistant_GoogleAssistant_Cell}
          label={i18n.t("Google Assistant")}
          onPress={() => navigation.navigate("SelectGoogleHomes")}
          rightElement={<ChevronIcon />}
        />
      )}
      {mode === "show_all" && phone.os === "ios" && (
        <OneLineTouchableCell
          itemId={GAScreenItemID.VoiceAssistant_AppleSiri_Cell}
          label={i18n.t("Apple Siri")}
          onPress={() => navigation.navigate("SelectAppleSiri")}
          rightElement={<ChevronIcon />}
        />
      )}
    </CellGroup>
  );
}
