import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { i18n } from "@/i18n";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { ControlItem } from "@/model/home";
import type { Scene } from "@/model/scene";
import { appState } from "@/platform/appState";
import { backKey } from "@/platform/backKey";
import { updateItemViewed } from "@/store/actions/preferences";
import { useAppDispatch } from "@/store/hooks";
import { Tooltip } from "@/ui/bound/Tooltip";
import { TouchableButton } from "@/ui/buttons/touchables";
import { Icon, IconName } from "@/ui/icons";
import { calculateScreenHorizontalMargin, ScreenType, Spacer } from "@/ui/layout";
import { SubheadlineBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { addItem, ControlItemView, type GridItem } from "./ControlItemView";
import { DraggableGrid } from "./dragging/DraggableGrid";
import type { ScrollWatch } from "./dragging/scrollWatch";
import { useGridCells } from "./useGridCells";

type ApplianceOrGroup = ApplianceBase | ApplianceGroupBase;

interface AppliancesGridViewProps {
  screenType: ScreenType;
  controls: ControlItem[];
  /** While the hosting screen is in front, the back key ends the grid's edit mode first. */
  screenIsFocused?: boolean;
  /** A disabled grid is read-only: nothing can be added, edited or pressed. */
  disable?: boolean;
  title?: string;
  /** Given the enclosing scroll view's position, a long grid renders only the tiles near the window. */
  scroll?: ScrollWatch;
  onPressAppliance?: (appliance: ApplianceOrGroup) => void;
  onEditAppliance?: (appliance: ApplianceOrGroup) => void;
  onPressScene?: (scene: Scene) => void;
  onEditScene?: (scene: Scene) => void;
  onUpdateOrder?: (controls: ControlItem[]) => void;
  onPressAdd?: () => void;
}

const TOOLTIP = "emptyApplianceGridView";

const isControl = (item: GridItem): item is ControlItem => item.type !== "action";
const keyOf = (item: GridItem): string => (isControl(item) ? item.payload.id : "action_add_item");

/** Ends the edit mode with the back key, and when the application is left. */
function useEditExits(edit: boolean, screenIsFocused: boolean, exit: () => void): void {
  useEffect(() => {
    if (!edit || !screenIsFocused) return;
    return backKey.subscribe(() => {
      exit();
      return true;
    });
  }, [edit, screenIsFocused, exit]);

  useEffect(() => {
    if (!edit) return;
    return appState.subscribe((state) => {
      if (state !== "active") exit();
    });
  }, [edit, exit]);
}

/** The grid has one tile for each appliance, appliance group and scene of a home. */
export function AppliancesGridView({
  screenType,
  controls,
  screenIsFocused = false,
  disable = false,
  title,
  scroll,
  onPressAppliance,
  onEditAppliance,
  onPressScene,
  onEditScene,
  onUpdateOrder,
  onPressAdd,
}: AppliancesGridViewProps) {
  const dispatch = useAppDispatch();
  const { primary } = useTheme().themeColors.elements;
  const [edit, setEdit] = useState(false);
  // The order that the user made stays until the home has another list.
  const [given, setGiven] = useState(controls);
  const [ordered, setOrdered] = useState(controls);
  if (given !== controls) {
    setGiven(controls);
    setOrdered(controls);
    if (controls.length === 0) setEdit(false);
  }
  useEditExits(edit, screenIsFocused, () => setEdit(false));

  const window = useWindowDimensions();
  const margin = calculateScreenHorizontalMargin(screenType);
  const marginVertical = screenType === ScreenType.Tablet ? 16 : 12;
  const { cells, onLayout } = useGridCells(window.width - 2 * (margin - 4));

  const pressAdd = () => {
    setEdit(false);
    dispatch(updateItemViewed(TOOLTIP));
    onPressAdd?.();
  };
  const onItemPress = (item: GridItem) => {
    if (item.type === "action") pressAdd();
    else if (item.type === "scene") (edit ? onEditScene : onPressScene)?.(item.payload);
    else (edit ? onEditAppliance : onPressAppliance)?.(item.payload);
  };
  const onPressEdit = () => {
    if (!edit) hapticFeedback("impactLight");
    setEdit(!edit);
  };
  const onDragRelease = (items: GridItem[]) => {
    const order = items.filter(isControl);
    setOrdered(order);
    onUpdateOrder?.(order);
  };

  const data: GridItem[] = disable || edit ? ordered : [...ordered, addItem];
  return (
    <View>
      <View style={[styles.header, { marginHorizontal: margin }]}>
        <SubheadlineBoldText role="heading">{title || i18n.t("Control")}</SubheadlineBoldText>
        <Spacer />
        {!disable && controls.length > 0 && (
          <TouchableButton
            accessibilityLabel={i18n.t(edit ? "Exit editing" : "Edit")}
            hitSlop={8}
            onPress={onPressEdit}
            style={styles.edit}
          >
            <Icon
              color={primary.highEmphasis}
              name={edit ? IconName.ControlXmark : IconName.Edit}
              size={16}
            />
          </TouchableButton>
        )}
      </View>
      <View>
        <DraggableGrid
          cells={cells}
          data={data}
          draggable={edit}
          keyOf={keyOf}
          onDragRelease={onDragRelease}
          onItemPress={onItemPress}
          onLayout={onLayout}
          renderItem={(item, onPress, onLongPress) => (
            <ControlItemView
              cells={cells}
              disabled={disable}
              edit={edit}
              item={item}
              onLongPress={onLongPress}
              onPress={onPress}
            />
          )}
          scroll={scroll}
          style={{
            marginHorizontal: margin - 4,
            marginTop: disable ? 0 : marginVertical,
            marginBottom: marginVertical,
          }}
        />
        {!disable && controls.length === 0 && (
          <View
            pointerEvents="box-none"
            style={[
              styles.tooltip,
              { top: marginVertical, left: cells.width + margin + 8, height: cells.height },
            ]}
          >
            <Tooltip arrowPosition="left" id={TOOLTIP} text={i18n.t("Tap to add an appliance.")} width={94} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", height: 24 },
  edit: { width: 32, alignItems: "center", paddingVertical: 4, marginVertical: -4 },
  tooltip: { position: "absolute", justifyContent: "center" },
});
