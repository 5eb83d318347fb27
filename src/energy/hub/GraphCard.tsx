/*
 * Builds the card with the chart of the period, its key figures and the supply bars. The width is
 * measured from the chart's own container and then handed to the chart and the bars. While the
 * period loads, the figures turn invisible but the chart stays under a spinner. The card also
 * corrects the chosen view in the store when the hub or the mode doesn't offer it.
 */
import { type ReactNode, useLayoutEffect } from "react";
import { View } from "react-native";

import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { EnergyGraphUIEnables } from "@/store/rootState";
import { useLayout } from "@/ui/charts";
import { useTheme } from "@/ui/theme";

import { HistogramChart } from "../charts/bars/HistogramChart";
import { CHART_HEIGHT } from "../charts/constants";
import { InstantaneousChart } from "../charts/day/InstantaneousChart";
import { EnergyChartOverlayLabel, EnergyComparisonButton, WeatherPointName } from "../charts/overlays";
import { GraphInfoView } from "../figures/GraphInfoView";
import { SupplyBars } from "../figures/SupplyBars";
import { SlowSpinner } from "../parts/SlowSpinner";
import { useMini } from "../shared/UnitValueWithLabel";
import { energyGraphUIChangeVisible } from "../state/graph/actions";
import { selectPeriodStatus } from "../state/graph/selectors";
import { activeView } from "../state/graph/views";
import { HeaderIcons } from "./HeaderIcons";

/** Switches to another view when this hub or this period doesn't have the chosen one. */
function useAvailableView(): void {
  const dispatch = useAppDispatch();
  // Undefined means that the chosen view fits. Once the replacement is stored, visible equals
  // active and the effect has nothing more to do. This relies on activeView returning its own
  // answer unchanged, or the two would keep triggering each other.
  const replacement = useAppSelector(({ energyGraphUI: { mode, enables, visible } }) => {
    const active = activeView(mode, enables, visible);
    return active === visible ? undefined : active;
  });
  // A layout effect runs before the screen is painted, so the unavailable view doesn't flash up
  // first.
  useLayoutEffect(() => {
    if (replacement) dispatch(energyGraphUIChangeVisible(replacement));
  }, [dispatch, replacement]);
}

function GraphContainer({ deviceId, width }: { deviceId: string; width: number }) {
  const navigation = useScreenNavigation();
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  const home = useAppSelector((state) => state.account.home);
  // Without a home there is nothing to set a town for, and the press does nothing.
  const chooseWeatherPoint = () =>
    home && navigation.navigate("SettingsHomeTownGuide", { screen: "HomeTownGuide", params: { home } });
  return (
    <>
      {mode === "DAY" ? (
        <InstantaneousChart deviceId={deviceId} width={width} />
      ) : (
        <HistogramChart deviceId={deviceId} width={width} mode={mode} />
      )}
      <EnergyComparisonButton deviceId={deviceId} />
      <WeatherPointName deviceId={deviceId} chartWidth={width} onPress={chooseWeatherPoint} />
      <EnergyChartOverlayLabel />
    </>
  );
}

const useIsLoading = (deviceId: string): boolean =>
  useAppSelector((state) => selectPeriodStatus(state, deviceId) === "loading");

/** Without the whole period's data the figures would be too low. They keep their place, so that nothing jumps. */
export function PeriodFigures({ deviceId, children }: { deviceId: string; children: ReactNode }) {
  // Opacity hides the children without taking away their space, and aria-hidden keeps screen
  // readers from reading the incomplete figures.
  const isLoading = useIsLoading(deviceId);
  return (
    <View aria-hidden={isLoading} style={isLoading && { opacity: 0 }}>
      {children}
    </View>
  );
}

export function GraphCard({ deviceId }: { deviceId: string }) {
  const backgroundColor = useTheme().themeColors.surface.card.default;
  // This compares the whole mask and not one bit: any further kind beside Home brings back the
  // supply bars.
  const isHomeOnly = useAppSelector((state) => state.energyGraphUI.enables === EnergyGraphUIEnables.Home);
  const paddingHorizontal = useMini() ? 8 : 16;
  // The chart's container extends into the card's right padding, so this width is one padding
  // wider than the other content. In a card of 343 with padding 16 it measures 327, and the bars
  // get 327 - 16 = 311. The chart waits for a width above 0, and the bars' width is kept from
  // going negative until then.
  const [{ width }, onLayout] = useLayout();
  const isLoading = useIsLoading(deviceId);
  useAvailableView();
  return (
    <View style={{ backgroundColor, borderRadius: 24, paddingTop: 20, paddingBottom: 12, paddingHorizontal }}>
      <HeaderIcons />
      <PeriodFigures deviceId={deviceId}>
        <GraphInfoView deviceId={deviceId} />
      </PeriodFigures>
      {/* The chart brings a right margin of its own. */}
      <View
        onLayout={onLayout}
        style={{ height: CHART_HEIGHT, marginTop: 12, marginRight: -paddingHorizontal }}
      >
        {width > 0 && <GraphContainer deviceId={deviceId} width={width} />}
        <SlowSpinner isLoading={isLoading} />
      </View>
      {!isHomeOnly && (
        <PeriodFigures deviceId={deviceId}>
          <SupplyBars deviceId={deviceId} width={Math.max(0, width - paddingHorizontal)} />
        </PeriodFigures>
      )}
    </View>
  );
}
