import { FlatList } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { CellGroup, OneLineWithRightTextCell, TouchableCell } from "@/ui/cells";
import { NotLoadedScreen, Screen, useListStyles } from "@/ui/screen";

import type { ChannelItem } from "../params";
import { fetchEnergyAllChannels } from "../state/home/fetching";
import { selectPowerDistBoards } from "../state/home/selectors";

const NAMES = [
  ["Room", "room_name", GAScreenItemID.EnergyAllChannel_Room_Cell],
  ["Device", "appliance_name", GAScreenItemID.EnergyAllChannel_Device_Cell],
] as const;

function ChannelCells({ item }: { item: ChannelItem }) {
  const navigation = useScreenNavigation();
  const { nickname } = item.powerDistBoard;
  const title = i18n.t("{{powerDistBoard}} CHANNEL {{channelNumber}}", {
    powerDistBoard: i18n.locale.startsWith("ja") ? nickname : nickname.toUpperCase(),
    channelNumber: item.channel.number,
  });
  return (
    <CellGroup title={title}>
      {NAMES.map(([type, member, itemId]) => {
        const name = item.channel[member] || i18n.t("Untitled");
        return (
          <TouchableCell
            key={type}
            aria-label={`${title}, ${i18n.t(type)}, ${name}`}
            itemId={itemId}
            onPress={() => navigation.navigate("EditEnergyAllChannel", { type, item })}
          >
            <OneLineWithRightTextCell label={i18n.t(type)} rightText={name} />
          </TouchableCell>
        );
      })}
    </CellGroup>
  );
}

export function EditEnergyAllChannelListScreen() {
  const dispatch = useAppDispatch();
  const boards = useAppSelector(selectPowerDistBoards).map(({ id }) => id);
  const pairs = useAppSelector((state) => state.energyAll.powerDistBoardResPairs);
  const load = useLoad(() => dispatch(fetchEnergyAllChannels()));
  const listStyles = useListStyles();
  // Until the answer comes, the store can hold the boards of the home that was shown before.
  const items = pairs
    .filter(({ powerDistBoard }) => boards.includes(powerDistBoard.id))
    .flatMap(({ powerDistBoard, res }) =>
      (res.power_dist_board?.channels ?? []).map((channel) => ({
        powerDistBoard,
        options: res.options,
        channel,
      })),
    );
  if (items.length === 0) return <NotLoadedScreen {...load} />;
  return (
    <Screen scroll={false}>
      <FlatList
        {...listStyles}
        data={items}
        keyExtractor={({ powerDistBoard, channel }) => `${powerDistBoard.id}-${channel.number}`}
        renderItem={({ item }) => <ChannelCells item={item} />}
      />
    </Screen>
  );
}
