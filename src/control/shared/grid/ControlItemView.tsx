import { StyleSheet, View } from "react-native";

import type { ControlItem } from "@/model/home";
import { ErrorBoundary } from "@/ui/screen/ErrorBoundary";
import { hapticFeedback } from "@/ui/utils";

import { GridItemAnimatedContainer } from "./dragging/GridItemAnimatedContainer";
import type { GridCells } from "./gridCells";
import { GridAddButton } from "./tiles/GridAddButton";
import { GridItemApplianceOrApplianceGroup } from "./tiles/GridItemApplianceOrApplianceGroup";
import { GridItemScene } from "./tiles/GridItemScene";

/** This item stands for the add tile, which comes last in the grid. */
export const addItem = { type: "action" } as const;

export type GridItem = ControlItem | typeof addItem;

interface ControlItemViewProps {
  item: GridItem;
  cells: GridCells;
  edit: boolean;
  disabled: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/** A tile that throws while rendering leaves its place empty. */
export const ControlItemView = (props: ControlItemViewProps) => (
  <View style={styles.cell}>
    <GridItemAnimatedContainer animated={props.edit}>
      <ErrorBoundary name="control tile">
        <Tile {...props} />
      </ErrorBoundary>
    </GridItemAnimatedContainer>
  </View>
);

function Tile({ item, cells, edit, disabled, onPress, onLongPress }: ControlItemViewProps) {
  const size = { width: cells.width - 8, height: cells.height - 16 };
  const liftTile = () => {
    onLongPress();
    hapticFeedback("impactMedium");
  };
  // Outside edit mode there is no long-press handler, so that a slow press still counts as a press.
  const lift = edit ? liftTile : undefined;
  switch (item.type) {
    case "action":
      return <GridAddButton {...size} onPress={onPress} />;
    case "scene":
      return (
        <GridItemScene
          {...size}
          disabled={disabled}
          onLongPress={lift}
          onPress={onPress}
          scene={item.payload}
        />
      );
    default:
      return (
        <GridItemApplianceOrApplianceGroup
          {...size}
          control={item}
          disabled={disabled}
          onLongPressHaptic={lift}
          onPress={onPress}
        />
      );
  }
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: "center", justifyContent: "center" },
});
