import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { onNewest } from "@/store/actions/onNewest";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { TextField2 } from "@/ui/fields";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { column, Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { useTheme } from "@/ui/theme";

import { fetchEnergyAllChannels, postEnergyAllChannel } from "../state/home/fetching";

const KINDS = {
  Room: { member: "room_name", offers: "room_names", placeholder: "Enter room name" },
  Device: { member: "appliance_name", offers: "appliance_names", placeholder: "Enter device name" },
} as const;

const selectChannel = ({ energyAll }: RootState, boardId: string, number: number) =>
  energyAll.powerDistBoardResPairs
    .find(({ powerDistBoard }) => powerDistBoard.id === boardId)
    ?.res.power_dist_board?.channels?.find((channel) => channel.number === number);

const tellFailure = (failure: unknown) =>
  showAPIAlert(failure, {
    title: i18n.t("Save failed"),
    fallbackMessage: i18n.t("Please tap Save button again."),
  });

/** Edits the room or the device of a circuit, by typing or from the names that its board offers. */
export function EditEnergyAllChannelScreen({ params, navigation }: ScreenProps<"EditEnergyAllChannel">) {
  const { powerDistBoard, channel, options } = params.item;
  const { member, offers, placeholder } = KINDS[params.type];
  const dispatch = useAppDispatch();
  const { surface } = useTheme().themeColors;
  const { run } = useRequest({ onFailure: tellFailure });
  const { copy, change, isChanged, mustSave, onto } = useEditedCopy(channel);
  const setName = (name: string) => change({ [member]: name });

  const save = () => {
    if (!mustSave) return leaveOnce(navigation);
    void run({
      write: () =>
        dispatch(
          onNewest(fetchEnergyAllChannels, (state) => {
            const saved = onto(selectChannel(state, powerDistBoard.id, channel.number) ?? channel);
            return postEnergyAllChannel(
              powerDistBoard.id,
              saved.number,
              saved.room_name,
              saved.appliance_name,
            );
          }),
        ),
      leave: true,
    });
  };
  useHeader({ right: <SaveButton onPress={save} /> });
  useLeaveQuestion(isChanged);

  return (
    <View style={{ flex: 1 }}>
      <View style={{ backgroundColor: surface.card.default }}>
        <View style={[column, styles.band]}>
          <TextField2
            value={copy[member]}
            onChangeText={setName}
            maxLength={20}
            placeholder={i18n.t(placeholder)}
            returnKeyType="done"
            style={[styles.field, { backgroundColor: surface.container }]}
            textInputProps={{ "aria-label": i18n.t(params.type) }}
          />
        </View>
      </View>
      <Screen>
        <CellGroup title={i18n.t("Or select from the below list")}>
          {options?.[offers]?.map((offer) => (
            <OneLineTouchableCell
              key={offer}
              label={offer}
              itemId={GAScreenItemID.EnergyAllChannel_Item_Cell}
              onPress={() => setName(offer)}
            />
          ))}
        </CellGroup>
      </Screen>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 80, flexDirection: "row", alignItems: "center" },
  field: { height: 44, minWidth: 0, paddingHorizontal: 12, borderRadius: 10 },
});
