/*
 * Shows appliances or scenes as a scrolling grid of tiles and hands the pressed one straight to
 * the caller, without keeping a selection. The window width decides the screen type and with it
 * the margins. The width left between the margins goes to `useGridCells`, whose cell size then
 * gives the tile size.
 */
import { useState } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import {
  createScrollWatch,
  DraggableGrid,
  GridItemAirCon,
  GridItemAppliance,
  GridItemLight,
  GridItemScene,
  useGridCells,
} from "@/control/shared/grid";
import type { ApplianceBase } from "@/model/appliance";
import { Scene } from "@/model/scene";
import {
  calculateBottomSpace,
  calculateScreenHorizontalMargin,
  ScreenType,
  whichScreenType,
} from "@/ui/layout";
import { ErrorBoundary } from "@/ui/screen/ErrorBoundary";
import { useTheme } from "@/ui/theme";

interface ActionTargetPickerProps<Target> {
  targets: Target[];
  onPick: (target: Target) => void;
}

/** The user picks what a new action acts on, from the same tiles as on the Control tab. */
export function ActionTargetPicker<Target extends ApplianceBase | Scene>({
  targets,
  onPick,
}: ActionTargetPickerProps<Target>) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { background } = useTheme().themeColors.surface;
  // The creator is passed uncalled, so it runs on the first render only. The scroll view and the
  // grid must share this one object.
  const [scroll] = useState(createScrollWatch);
  const screenType = whichScreenType(width);
  // The cells have a margin of 4 points of their own.
  const marginHorizontal = calculateScreenHorizontalMargin(screenType) - 4;
  const marginTop = screenType === ScreenType.Tablet ? 16 : 12;
  const { cells, onLayout } = useGridCells(width - 2 * marginHorizontal);
  // The tile is centred in its cell, so this leaves 4 points free on either side and 8 above and
  // below: a cell of 100 by 120 holds a tile of 92 by 104.
  const size = { width: cells.width - 8, height: cells.height - 16 };
  return (
    <ScrollView {...scroll.viewProps} style={{ flex: 1, backgroundColor: background }}>
      <DraggableGrid
        cells={cells}
        data={targets}
        keyOf={({ id }) => id}
        onItemPress={onPick}
        onLayout={onLayout}
        renderItem={(target, onPress) => (
          <View style={{ flex: 1, alignItems: "center", justifyContent: "center" }}>
            <ErrorBoundary name="action target">
              <Tile {...size} onPress={onPress} target={target} />
            </ErrorBoundary>
          </View>
        )}
        scroll={scroll}
        style={{ marginHorizontal, marginTop, marginBottom: calculateBottomSpace(bottom, marginTop) }}
      />
    </ScrollView>
  );
}

interface TileProps {
  target: ApplianceBase | Scene;
  width: number;
  height: number;
  onPress: () => void;
}

/**
 * Scenes are sorted out first, which leaves `target` an appliance whose `type` can be compared. A
 * type other than these two gets the general tile.
 */
function Tile({ target, ...card }: TileProps) {
  if (target instanceof Scene) return <GridItemScene {...card} scene={target} />;
  if (target.type === "AC") return <GridItemAirCon {...card} appliance={target} />;
  if (target.type === "LIGHT") return <GridItemLight {...card} appliance={target} />;
  return <GridItemAppliance {...card} appliance={target} />;
}
