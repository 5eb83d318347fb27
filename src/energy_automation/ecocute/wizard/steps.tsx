import type { ComponentType } from "react";

import { HomeLocationTutorialPicture } from "@/assets/tutorialPictures";
import { i18n, type TextKey } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { useIsOwner } from "@/store/selectors";
import { CellGroup, ChoiceCell, OneLineCell, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon, Icon } from "@/ui/icons";
import { DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { NightStartCell, ShiftModeTabs } from "../controls";
import {
  type EcoCuteEditing,
  MORNING_ADVICE,
  MorningUsageSettings,
  SHIFT_MODES,
  shiftTabOf,
} from "../settings";
import { CompletePicture, MorningHotWaterPicture, ShiftModePicture, StartTimePicture } from "./pictures";

const Advice = ({ text }: { text: TextKey }) => (
  <DescriptionText style={{ marginHorizontal: 8, textAlign: "center" }}>{i18n.t(text)}</DescriptionText>
);

function LocationPage() {
  const navigation = useScreenNavigation();
  const home = useAppSelector(({ account }) => account.home);
  const isOwner = useIsOwner(home?.id);
  const label = `${home?.town?.prefecture ?? ""}${home?.town?.name ?? ""}`;
  if (!home || !isOwner)
    return (
      <CellGroup
        note={i18n.t("Make sure the home owner sets up the weather display region for accurate weather.")}
      >
        <OneLineCell label={label} />
      </CellGroup>
    );
  return (
    <CellGroup>
      <OneLineTouchableCell
        itemId="EcoCuteStep_Location_Cell"
        label={label}
        onPress={() =>
          navigation.navigate("SettingsHomeTownGuide", { screen: "HomeTownGuide", params: { home } })
        }
        rightElement={<ChevronIcon />}
      />
    </CellGroup>
  );
}

const ShiftModePage = (props: EcoCuteEditing) => (
  <>
    <ShiftModeTabs {...props} />
    <Advice text={SHIFT_MODES[shiftTabOf(props.ecocute)].description} />
  </>
);

const StartTimePage = (props: EcoCuteEditing) => (
  <CellGroup>
    <NightStartCell {...props} />
  </CellGroup>
);

function MorningHotWaterPage({ ecocute, change }: EcoCuteEditing) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <>
      <CellGroup>
        {MorningUsageSettings.map(({ value, icon }) => (
          <ChoiceCell
            isSelected={value === ecocute.morningUse}
            itemId="EcoCuteStep_MorningHotWater_Cell"
            key={value}
            label={String(value)}
            leftElement={<Icon color={highEmphasis} name={icon} size={24} />}
            onPress={() => change({ morningUse: value })}
          />
        ))}
      </CellGroup>
      <Advice text={MORNING_ADVICE} />
    </>
  );
}

const CompletePage = () => (
  <Advice text="The advanced settings allow you to adjust the 'daytime boil start time', 'power of EcoCute', and when there is no weather forecast the 'rainy day monitoring'." />
);

interface Step {
  title: TextKey;
  body: TextKey;
  /** The picture measures 220 by 140. */
  Picture: ComponentType;
  Page: ComponentType<EcoCuteEditing>;
}

export const EcoCuteStepItems: [Step, ...Step[]] = [
  {
    title: "Weather_Location",
    body: "Is this the correct region for the weather forecast display?",
    Picture: () => <HomeLocationTutorialPicture height={140} width={220} />,
    Page: LocationPage,
  },
  {
    title: "Shift mode",
    body: "Please select the shift mode",
    Picture: ShiftModePicture,
    Page: ShiftModePage,
  },
  {
    title: "Start time",
    body: "What time do you start the night boil?",
    Picture: StartTimePicture,
    Page: StartTimePage,
  },
  {
    title: "Morning hot water",
    body: "What is the quantity of hot water needed in the morning?",
    Picture: MorningHotWaterPicture,
    Page: MorningHotWaterPage,
  },
  {
    title: "Configuration completed. Enjoy the automation!",
    body: "You can update configuration at any time from the advanced settings on the Edit Automation screen.",
    Picture: CompletePicture,
    Page: CompletePage,
  },
];
