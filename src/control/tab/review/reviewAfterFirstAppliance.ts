import { URLs } from "@/api/links";
import { IrApplianceTypeHelper } from "@/model/appliance";
import { DeviceModel } from "@/model/device";
import type { RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

const REVIEW_PAGES: Partial<Record<DeviceModel, string>> = {
  [DeviceModel.Ovra3rdGen]: URLs.AmazonReviewOvra3,
  [DeviceModel.OvraMini2ndGen]: URLs.AmazonReviewOvraMini2,
  [DeviceModel.OvraTivan1stGen]: URLs.AmazonReviewOvraMini2,
  [DeviceModel.OvraELite]: URLs.AmazonReviewOvraELite,
};

/**
 * Says where to ask for a review after the home's first appliance: on the hub's own page, in the phone's store
 * ("store"), or nowhere.
 */
export function reviewAfterFirstAppliance(state: RootState): string | undefined {
  const { devices, controls } = getAccountDashboard(state);
  const { tryToSetupCount, triedToDisplayReview } = state.activityLog;
  const [hub, ...otherHubs] = devices;
  const [first, ...others] = controls;
  if (!hub || otherHubs.length > 0 || tryToSetupCount !== 1 || triedToDisplayReview) return undefined;
  if (first?.type !== "appliance" || others.length > 0) return undefined;
  if (!IrApplianceTypeHelper.isPreset(first.payload.type)) return undefined;
  return REVIEW_PAGES[hub.model()] ?? "store";
}
