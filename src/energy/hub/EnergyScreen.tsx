/*
 * Chooses a hub, loads the home's energy data and decides between a loading view, an explanation
 * of what is missing and the graph. The selected hub feeds the header and the content alike.
 * Before the graph may appear, the kinds that the hub measures must be in the store: this happens
 * once from the data at hand and again after the fetch. Switching hubs repeats that step for the
 * new one.
 */
import { useEffect, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { useStore } from "react-redux";

import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { IconName } from "@/model/iconNames";
import { initEnergy } from "@/store/actions/fetching";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { openRateSetting } from "@/tariffs/shared/openers";
import { useLoad } from "@/ui/bound";
import { useLatest, useOnChange } from "@/ui/hooks";
import { calculateScreenHorizontalMargin, whichScreenType } from "@/ui/layout";
import { NotLoaded } from "@/ui/screen";
import { useActionSheet } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";

import { EnergyEmptyView } from "../parts/EnergyEmptyView";
import { EnergyPage } from "../parts/EnergyPage";
import { HeaderGlyph } from "../parts/HeaderGlyph";
import { energyGraphUIChangeEnable } from "../state/graph/actions";
import { openEnergyGraphUI } from "../state/graph/fetching";
import { selectHubEnables } from "../state/graph/selectors";
import { selectPowerManagementDevices } from "../state/home/selectors";
import { selectHubAppliances } from "../state/livePower";
import { EnergyGraph } from "./EnergyGraph";

/** The first hub is shown until the user chooses another, and again when hubs come or go. */
function useChosenHub() {
  const hubs = useAppSelector(selectPowerManagementDevices);
  const { showActionSheetWithOptions } = useActionSheet();
  // A joined string compares by value, so a new array with the same hubs in the same order keeps
  // the choice.
  const ids = hubs.map(({ id }) => id).join();
  const [choice, setChoice] = useState({ ids, index: 0 });
  // Cancel follows the hubs, so its index equals their number: with two hubs, 0 and 1 choose and 2
  // cancels.
  const choose = () =>
    showActionSheetWithOptions(
      { options: [...hubs.map(({ name }) => name), i18n.t("Cancel")], cancelButtonIndex: hubs.length },
      (index) => {
        // The choice keeps the ids from when the sheet was opened. If the hubs change meanwhile,
        // those ids no longer match and the index is ignored, so it can't point at the wrong hub.
        if (index !== undefined && index < hubs.length) setChoice({ ids, index });
      },
    );
  // Without hubs this is undefined, and callers must allow for that. With a single hub there is
  // nothing to switch to, so no switch button appears.
  return { hub: hubs[choice.ids === ids ? choice.index : 0], choose: hubs.length > 1 ? choose : undefined };
}

function HeaderButtons({ hub, onSwitch }: { hub: Device; onSwitch?: () => void }) {
  const store = useStore<RootState>();
  const hasMeter = useAppSelector((state) =>
    selectHubAppliances(state, hub.id).some(({ type }) => type === "EL_SMART_METER"),
  );
  // The cache is read at the moment of the press, which spares the header a render for each change
  // of the hours. One hour with a defined toGrid is enough, and a value of 0 counts too.
  const openRatePlan = () => {
    const hours = Object.values(store.getState().energyGraphUI.hourlyCache[hub.id] ?? {});
    openRateSetting({ device: hub, hasToGrid: hours.some(({ toGrid }) => toGrid !== undefined) });
  };
  return (
    <View style={{ flexDirection: "row" }}>
      {onSwitch && <HeaderGlyph iconName={IconName.Switch} label="Switch Device" onPress={onSwitch} />}
      {hasMeter && (
        <HeaderGlyph iconName={IconName.Rateplan} label="Select Rate Plan" onPress={openRatePlan} />
      )}
    </View>
  );
}

/**
 * A hub without appliances is reported first, even if its cache is empty as well. Undefined means
 * that nothing is lacking.
 */
function selectLack(state: RootState, deviceId: string) {
  if (selectHubAppliances(state, deviceId).length === 0) return "no_appliance_on_hub";
  const hours = state.energyGraphUI.hourlyCache[deviceId] ?? {};
  return Object.keys(hours).length === 0 ? "not_yet_data" : undefined;
}

export function EnergyScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { width } = useWindowDimensions();
  const homeId = useAppSelector((state) => state.account.home?.id);
  const { hub, choose } = useChosenHub();
  const lack = useAppSelector((state) => hub && selectLack(state, hub.id));
  // The arrow returns the result of the dispatch, which React takes as the effect's cleanup. The
  // action must therefore give back a function or nothing.
  useEffect(() => dispatch(openEnergyGraphUI()), [dispatch]);

  // The graph would leave the chosen view if it were rendered before the store knows what the hub measures.
  const [isGrouped, setIsGrouped] = useState(false);
  // The enables come from store.getState() and not from a rendered value, so the call after the
  // fetch sees what the fetch has just stored. Without a hub isGrouped stays as it is.
  const showGroupsOfHub = useLatest(() => {
    if (!hub) return;
    dispatch(energyGraphUIChangeEnable(selectHubEnables(store.getState(), hub.id)));
    setIsGrouped(true);
  });
  const load = useLoad(
    () => {
      // Data already in the store can show the graph without waiting. If the fetch rejects, the
      // second call is skipped and this first result stands.
      showGroupsOfHub();
      return dispatch(initEnergy()).then(showGroupsOfHub);
    },
    { key: homeId },
  );
  // Another hub may measure other kinds, so its enables have to replace those of the previous one.
  useOnChange(hub?.id, showGroupsOfHub);

  useHeader({
    title: hub?.name ?? "",
    right: hub ? <HeaderButtons hub={hub} onSwitch={choose} /> : null,
    buttonPlacement: "1Left2RightControl",
  });

  const content = (deviceId: string) => {
    // An empty cache proves nothing until the load is done, so the message about missing data
    // waits for it. A hub without appliances is reported at once.
    if (lack === "not_yet_data" && !load.isLoaded) return <NotLoaded {...load} />;
    if (lack) return <EnergyEmptyView type={lack} />;
    return isGrouped && <EnergyGraph deviceId={deviceId} />;
  };
  return (
    <EnergyPage margin={calculateScreenHorizontalMargin(whichScreenType(width))}>
      {hub && content(hub.id)}
    </EnergyPage>
  );
}
