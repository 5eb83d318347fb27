/*
 * Shows at most one coloured band for the energy function that is at work, or nothing. The checks
 * run in order of priority, so a labelled smart eco mode hides the other two.
 */
import { StatusBand } from "@/control/shared/StatusBand";
import { i18n } from "@/i18n";
import type { ApplianceAirCon } from "@/model/appliance";
import { CommonColors } from "@/ui/theme";

function bannerOf({ aircon_smart_eco_mode, jepx_sem, auto_sem }: ApplianceAirCon, isEcoModeVisible: boolean) {
  const { green300 } = CommonColors.green;
  // The flag holds back only this first band. Without a label the check falls through to the next
  // function.
  if (isEcoModeVisible && aircon_smart_eco_mode?.active_label)
    return { text: aircon_smart_eco_mode.active_label, color: green300 };
  if (jepx_sem?.adjusting)
    return { text: i18n.t("Market Linked Automation is active"), color: CommonColors.taveloGreen };
  if (auto_sem?.adjusting) return { text: i18n.t("Auto Eco function is active"), color: green300 };
  return undefined;
}

interface ControlACBannerProps {
  airConditioner: ApplianceAirCon;
  isEcoModeVisible: boolean;
}

/** Tells which energy function is changing the settings at the moment. */
export function ControlACBanner({ airConditioner, isEcoModeVisible }: ControlACBannerProps) {
  const banner = bannerOf(airConditioner, isEcoModeVisible);
  return banner ? <StatusBand {...banner} /> : null;
}
