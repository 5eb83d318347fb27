/*
 * Defines the tiles for the kinds of appliance. They put an icon, and where it applies a dot or a
 * state, into the shared `GridCard` and pass size and touch props through. The tile for appliances
 * without controls builds its own frame around `TileContent` instead. None of them keeps state, so
 * what they show follows from the appliance they are given.
 */
import { Pressable, StyleSheet, View } from "react-native";

import { InstantaneousWaterHeaterSignal } from "@/appliance_control/shared/waterHeater";
import type {
  ApplianceAirCon,
  ApplianceBase,
  ApplianceGroupBase,
  ApplianceInstantaneousWaterHeater,
  ApplianceLight,
  ApplianceStorageBattery,
} from "@/model/appliance";
import { cardStyles } from "@/ui/cards/cardStyles";
import { Icon, IconName } from "@/ui/icons";
import { focusRing } from "@/ui/press";
import { DescriptionBoldText } from "@/ui/text";
import { CommonColors, useTaveloGreen, useTheme } from "@/ui/theme";

import { airConTileState } from "./airConTileState";
import { GridCard, type GridItemProps, PowerIndicator, TileContent, TileIcon, TileState } from "./GridCard";

interface TileProps<Appliance> extends GridItemProps {
  appliance: Appliance;
}

const EcoLeaf = () => <Icon color={CommonColors.green.green300} name={IconName.ControlsModeEco} size={16} />;

/**
 * This colour comes from a hook. As a component of its own the mark can be left out without
 * changing the order of hooks in the tile.
 */
const MarketMark = () => <Icon color={useTaveloGreen()} name={IconName.TaveloGreen} size={16} />;

export function GridItemAirCon({ appliance, ...card }: TileProps<ApplianceAirCon>) {
  // The state is undefined while the power is off, and then the text is left out. The leaf and the
  // mark do not depend on it. `Boolean` below keeps an empty label from becoming a child itself,
  // since React Native takes text only inside a text element.
  const state = airConTileState(appliance);
  return (
    <GridCard {...card} besideDot name={appliance.nickname}>
      <TileIcon image={appliance.image} />
      <PowerIndicator isOn={appliance.isOn()} />
      <TileState>
        {Boolean(appliance.aircon_smart_eco_mode?.active_label) && <EcoLeaf />}
        {appliance.jepx_sem?.adjusting === true && <MarketMark />}
        {state && <DescriptionBoldText style={{ color: state.color }}>{state.text}</DescriptionBoldText>}
      </TileState>
    </GridCard>
  );
}

/**
 * One flag decides both the dot and the room for it, so the name gets its full first line when
 * there is no dot. A light that reports no state counts as off.
 */
export const GridItemLight = ({ appliance, ...card }: TileProps<ApplianceLight>) => (
  <GridCard {...card} besideDot={appliance.powerIndicatorSupport} name={appliance.nickname}>
    <TileIcon image={appliance.image} />
    {appliance.powerIndicatorSupport && <PowerIndicator isOn={appliance.light.state?.power === "on"} />}
  </GridCard>
);

/**
 * Only the nickname and the image are read, which is why a group fits here as well as a single
 * appliance.
 */
export const GridItemAppliance = ({ appliance, ...card }: TileProps<ApplianceBase | ApplianceGroupBase>) => (
  <GridCard {...card} name={appliance.nickname}>
    <TileIcon image={appliance.image} />
  </GridCard>
);

export const GridItemBatteryAppliance = ({ appliance, ...card }: TileProps<ApplianceStorageBattery>) => (
  <GridCard {...card} name={appliance.nickname}>
    <TileIcon image={appliance.image} />
    <TileState>{Boolean(appliance.battery_smart_eco_mode?.active_label) && <EcoLeaf />}</TileState>
  </GridCard>
);

/**
 * The signal takes the dot's place in the upper right corner, so the name must leave room for it.
 * Before any state is known it gets an empty one.
 */
export const GridItemInstantaneousWaterHeater = ({
  appliance,
  ...card
}: TileProps<ApplianceInstantaneousWaterHeater>) => (
  <GridCard {...card} besideDot name={appliance.nickname}>
    <TileIcon image={appliance.image} />
    <InstantaneousWaterHeaterSignal
      state={appliance.echonetlite.state ?? {}}
      style={{ position: "absolute", top: 16, right: 16 }}
    />
  </GridCard>
);

/** An appliance without a control screen gets this tile, which does not react to a press. */
export function GridItemNonOperativeAppliance({
  appliance,
  width,
  height,
  ...touch
}: TileProps<ApplianceBase>) {
  // `touch` still carries `onLongPress`, so this tile can be lifted for a drag like the others.
  // The size goes to the inner view, and `TileContent` needs the same width to fit the name.
  const { themeColors } = useTheme();
  return (
    <Pressable {...touch} role="button" style={focusRing}>
      <View style={{ width, height }}>
        {/* The background is a layer behind the content, which would otherwise stand lower by the border's width. */}
        <View style={[cardStyles(themeColors).itemBackgroundNonOperative, StyleSheet.absoluteFill]} />
        <TileContent name={appliance.nickname} width={width}>
          <TileIcon image={appliance.image} />
        </TileContent>
      </View>
    </Pressable>
  );
}
