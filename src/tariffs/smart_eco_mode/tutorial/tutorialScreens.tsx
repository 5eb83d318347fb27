/*
 * Builds the tutorials for the air conditioner and the battery and shows them in the same pager.
 * Each screen turns its navigation params into a list of steps and, depending on where the user
 * came from, a mark to record. Tutorial then gives the header's button and the last page's button
 * one shared way to close.
 */
import { i18n } from "@/i18n";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { updateItemViewed } from "@/store/actions/preferences";
import { useAppDispatch } from "@/store/hooks";
import { TUTORIALS } from "@/tariffs/shared/smartEco";
import { CloseButton } from "@/ui/header";
import { useHeader } from "@/ui/stack";

import { DRStepView, type StepItem } from "./DRStepView";
import { BannerImage, CompleteImage, LeafImage, PointImage, SettingImage } from "./pictures";

/**
 * This is a function, as are the lists below, so the texts are translated at each render and not
 * once when the module loads.
 */
const completion = (): StepItem => ({
  title: i18n.t("Enjoy an eco-friendly / green lifestyle!"),
  picture: <CompleteImage />,
});

/**
 * The campaign's name comes from a record that may be absent, and the empty default then keeps
 * undefined out of the title. The order of the array is the order of the pages, and the pager puts
 * its closing button on whichever step is last.
 */
const airConditionerSteps = (campaignName = ""): StepItem[] => [
  {
    title: i18n.t("Participated in {{campaignName}}!", { campaignName }),
    body: i18n.t("Learn more about the automatic air conditioner control of Tavelo Smart Eco Mode"),
    picture: <PointImage />,
  },
  {
    title: i18n.t("Air conditioner operation screen"),
    body: i18n.t("Tap the leaf icon to display the device control settings screen."),
    picture: <LeafImage subject="airConditioner" />,
  },
  {
    title: i18n.t("Settings screen options"),
    body: i18n.t(
      "You can turn on/off the Tavelo Smart Eco Mode and set the air conditioner adjustment temperature",
    ),
    picture: <SettingImage subject="airConditioner" />,
  },
  {
    title: i18n.t("DR Banner"),
    body: i18n.t("If the air conditioner is turned on, the temperature will automatically adjust."),
    description: i18n.t("You can cancel it by operating the air conditioner."),
    picture: <BannerImage subject="airConditioner" />,
  },
  completion(),
];

/**
 * The steps run parallel to the air conditioner's, but the banner step has no description: the
 * battery's text says that the banner goes away by itself when the period is over.
 */
const batterySteps = (campaignName = ""): StepItem[] => [
  {
    title: i18n.t("You are part of the {{campaignName}}!", { campaignName }),
    body: i18n.t("Learn more about the automatic storage battery control of Tavelo Smart Eco Mode."),
    picture: <PointImage />,
  },
  {
    title: i18n.t("Storage battery operation screen"),
    body: i18n.t("Tap the leaf icon to display the device control settings screen."),
    picture: <LeafImage subject="battery" />,
  },
  {
    title: i18n.t("Settings screen options"),
    body: i18n.t(
      "You can turn on/off Tavelo Smart Eco Mode and set the remaining electricity level of the storage battery.",
    ),
    picture: <SettingImage subject="battery" />,
  },
  {
    title: i18n.t("DR Banner"),
    body: i18n.t(
      "When enabled, the DR banner appear on the battery control screen during the DR period, when the period is over it's automatically dismissed and the battery returns to pre-operation settings.",
    ),
    picture: <BannerImage subject="battery" />,
  },
  completion(),
];

/**
 * Only a visit from the control screen itself yields a mark. From elsewhere it is undefined, and
 * closing records nothing.
 */
export const ControlACSettingStepScreen = ({ params }: ScreenProps<"ControlACSettingStep">) => (
  <Tutorial
    items={airConditionerSteps(params.smartEcoMode?.campaign_vars?.campaign_name)}
    viewedMark={params.previousScreen === "ControlAC" ? TUTORIALS.ControlAC.mark : undefined}
  />
);

/**
 * ControlBatterySettingScreen passes its own name as previousScreen, so a tutorial opened from
 * there leaves the mark as it was.
 */
export const ControlBatterySettingStepScreen = ({ params }: ScreenProps<"ControlBatterySettingStep">) => (
  <Tutorial
    items={batterySteps(params.smartEcoMode?.campaign_vars?.campaign_name)}
    viewedMark={params.previousScreen === "ControlBattery" ? TUTORIALS.ControlBattery.mark : undefined}
  />
);

/** The mark keeps a control screen from opening the tutorial by itself again. Only the two buttons set it. */
function Tutorial({ items, viewedMark }: { items: StepItem[]; viewedMark?: string }) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  // The mark is dispatched before leaving, and the screen closes without waiting for the result.
  const close = () => {
    if (viewedMark) dispatch(updateItemViewed(viewedMark));
    leaveOnce(navigation);
  };
  useHeader({ left: <CloseButton onPress={close} /> });
  return <DRStepView items={items} onClosePressed={close} />;
}
