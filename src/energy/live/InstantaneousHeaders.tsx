/*
 * Lists a hub's live power as rows of text. The given types tell which equipment there is, the
 * store supplies the watts, and liveRows joins the two into groups. The component then only picks
 * labels and icons, and puts the hub's name into the first row.
 */
import { View } from "react-native";
import { shallowEqual } from "react-redux";

import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { CellGroupRow, OneLineCell } from "@/ui/cells";
import { Icon } from "@/ui/icons";
import { BodyText, Caption1Text, Title2Text } from "@/ui/text";

import { ChartColors } from "../charts/constants";
import { selectEnergyFlow } from "../state/livePower";
import { liveRows } from "./liveRows";

/**
 * A dash marks an unknown value, which keeps it apart from a measured 0. The sign stays, so -199.6
 * shows as -200.
 */
const WValue = ({ watts }: { watts: number | undefined }) => (
  <Title2Text>
    {watts === undefined ? "-" : String(Math.round(watts))}
    <BodyText>W</BodyText>
  </Title2Text>
);

interface Props {
  deviceId: string;
  name: string;
  types: string[];
}

/** Each group of equipment gets a row of watts. A hub with only one kind needs no name for it. */
export function InstantaneousHeaders({ deviceId, name, types }: Props) {
  // With shallowEqual the rows render again only when one of the values differs, even if the
  // selector builds a new object.
  const power = useAppSelector((state) => selectEnergyFlow(state, deviceId), shallowEqual);
  const rows = liveRows(types, power);
  // This counts types, not rows: solar panels with a fuel cell also make a single row, but it
  // keeps its joined label and icon. A lone type that belongs to no group has no row, and shows a
  // dash.
  const cells =
    types.length === 1
      ? [{ label: i18n.t("Current"), watts: rows[0]?.watts, icon: undefined }]
      : rows.map(({ labels, iconName, color, watts }) => ({
          label: labels.map((label) => i18n.t(label)).join("/"),
          watts,
          icon: <Icon name={iconName} size={24} color={ChartColors[color].stroke} />,
        }));
  if (cells.length === 0) return null;
  return (
    <View testID="energy-live">
      {cells.map(({ label, watts, icon }, index) => (
        <CellGroupRow key={label} index={index} count={cells.length}>
          {index === 0 && <Caption1Text style={{ marginTop: 16, marginHorizontal: 16 }}>{name}</Caption1Text>}
          <OneLineCell label={label} leftElement={icon} rightElement={<WValue watts={watts} />} />
        </CellGroupRow>
      ))}
    </View>
  );
}
