import { useIsFocused, useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useStore } from "react-redux";

import { AppliancesGridView, createScrollWatch } from "@/control/shared/grid";
import { i18n } from "@/i18n";
import { DeviceCapability } from "@/model/device";
import type { ControlItem } from "@/model/home";
import type { Scene } from "@/model/scene";
import { openIn } from "@/navigation/go";
import { updateControlOrder } from "@/store/actions/editing";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { filterAppliances, getAccountDashboard } from "@/store/selectors";
import { useRequest } from "@/ui/bound/useRequest";
import { calculateScreenHorizontalMargin, ScreenType, whichScreenType } from "@/ui/layout";
import { SteadyScrollView } from "@/ui/press";
import { Screen } from "@/ui/screen/Screen";
import { useActionSheet } from "@/ui/sheets/ActionSheet";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

import { ACRegistrationStepModal } from "../companions/ACRegistrationStepModal";
import { AddAirConWatchman } from "../companions/AddAirConWatchman";
import { ControlBackgroundImage } from "../companions/ControlBackgroundImage";
import { ZeelLinkingBanner } from "../companions/ZeelLinkingBanner";
import { WidgetStrip } from "../widgets/WidgetStrip";
import { PermissionRequester } from "./PermissionRequester";
import { addEntries } from "./presses/addSheet";
import { editAppliance, openAppliance } from "./presses/openAppliance";
import { pressScene } from "./presses/pressScene";
import { isUnlinked, openZeelLinking } from "./presses/zeelLinking";

// The selector returns plain values, because a hub's readings change all the time and must not render the grid
// again.
const selectControls = (state: RootState) => getAccountDashboard(state).controls;
const selectHasUnlinkedHub = (state: RootState) => getAccountDashboard(state).devices.some(isUnlinked);
const selectCanAddIr = (state: RootState) =>
  getAccountDashboard(state).devices.some((hub) =>
    hub.capabilityIncludes(DeviceCapability.CanAddIRAppliance),
  );

export function HomeWithHubs() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const { themeColors, currentTheme } = useTheme();
  const { showActionSheetWithOptions } = useActionSheet();
  const screenType = whichScreenType(useWindowDimensions().width);
  const homeId = useAppSelector(({ account }) => account.home?.id);
  const controls = useAppSelector(selectControls);
  const hasUnlinkedHub = useAppSelector(selectHasUnlinkedHub);
  const canAddIr = useAppSelector(selectCanAddIr);
  const [scroll] = useState(createScrollWatch);
  const { run } = useRequest();

  const onPressAdd = () => {
    const state = store.getState();
    const { devices } = getAccountDashboard(state);
    const entries = addEntries({ home: state.account.home, devices, hasControls: controls.length > 0 });
    if (entries.length === 0) return;
    showActionSheetWithOptions(
      {
        options: [...entries.map(({ title }) => i18n.t(title)), i18n.t("Cancel")],
        cancelButtonIndex: entries.length,
      },
      (index) => entries[index ?? entries.length]?.open(),
    );
  };
  // While one tile's screen slides in, a tap on another tile must not open a second one.
  const ifInFront =
    <Item,>(open: (item: Item) => void) =>
    (item: Item) => {
      if (navigation.isFocused()) open(item);
    };
  const onEditScene = (scene: Scene) =>
    openIn("RootEditScene", "SceneEdit", { scene, appliances: filterAppliances(controls) });
  const onUpdateOrder = (order: ControlItem[]) =>
    void run({ write: () => dispatch(updateControlOrder(order)) });

  const isTablet = screenType === ScreenType.Tablet;
  return (
    <Screen scroll={false}>
      <FocusAwareStatusBar backgroundColor={themeColors.surface.background} />
      {controls.length === 0 && canAddIr && homeId && <ACRegistrationStepModal homeId={homeId} />}
      <AddAirConWatchman />
      <PermissionRequester />
      <View style={{ flex: 1 }}>
        {controls.length === 0 && <ControlBackgroundImage color={currentTheme} />}
        <SteadyScrollView
          {...scroll.viewProps}
          contentContainerStyle={{ marginTop: isTablet ? 12 : 4, paddingBottom: isTablet ? 24 : 16 }}
          showsVerticalScrollIndicator={false}
          style={{ flex: 1 }}
        >
          <HomeWidgets screenType={screenType} />
          <AppliancesGridView
            controls={controls}
            onEditAppliance={ifInFront(editAppliance)}
            onEditScene={ifInFront(onEditScene)}
            onPressAdd={onPressAdd}
            onPressAppliance={ifInFront(openAppliance)}
            onPressScene={(scene) => void dispatch(pressScene(scene))}
            onUpdateOrder={onUpdateOrder}
            screenIsFocused={isFocused}
            screenType={screenType}
            scroll={scroll}
          />
        </SteadyScrollView>
      </View>
      {hasUnlinkedHub && <ZeelLinkingBanner onZeelBannerPressed={() => openZeelLinking(store.getState())} />}
    </Screen>
  );
}

/** The widgets are a component of their own, so that new readings don't render the grid again. */
function HomeWidgets({ screenType }: { screenType: ScreenType }) {
  const { divider } = useTheme().themeColors.elements;
  const { width } = useWindowDimensions();
  const { left, right } = useSafeAreaInsets();
  const widgets = useAppSelector((state) => getAccountDashboard(state).widgets);
  if (widgets.length === 0) return null;
  return (
    <>
      <WidgetStrip
        onPressReorder={() => openIn("RootWidgetReorder", "WidgetReorder")}
        rootWidth={width - left - right}
        screenType={screenType}
        widgets={widgets}
      />
      <View
        style={{
          height: 1,
          marginTop: 8,
          marginBottom: 24,
          marginHorizontal: calculateScreenHorizontalMargin(screenType),
          backgroundColor: divider,
        }}
      />
    </>
  );
}
