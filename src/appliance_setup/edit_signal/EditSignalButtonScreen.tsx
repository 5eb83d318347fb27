import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { closeStack } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { updateSignal } from "@/store/actions/editing";
import { refreshed } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, FieldCell, OneLineTouchableCell } from "@/ui/cells";
import { useWhileFocused } from "@/ui/hooks";
import { ChevronIcon } from "@/ui/icons";
import { getSignalIcon, SignalIconView } from "@/ui/icons/signals";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import type { SignalEditing } from "../params";
import { knownApplianceIcon } from "../shared/confirm/NameAndIcon";
import { saveInfraredAppliance } from "../state/actions";
import { learnedButtonsIn, signalOnceFor } from "../state/registrations";

const applianceIconDefaultSignalIcon = (applianceIcon: string) =>
  applianceIcon === "ico_tv" ? "ico_io" : "ico_on";

const labelOf = (icon: string) => getSignalIcon(icon)?.label ?? "";

/** Names a button that has just been learned, or one that an appliance has already. */
export function EditSignalButtonScreen({ params, navigation }: ScreenProps<"EditSignalButton">) {
  const { editSignal, appliance = editSignal?.appliance } = params as SignalEditing;
  const edited = editSignal?.signal;
  const dispatch = useAppDispatch();
  const flow = useAppSelector(({ addAppliance }) => addAppliance);
  const { card } = useTheme().themeColors.surface;
  const { run, busy } = useRequest({ onRefreshFailure: "nothing" });
  useHeader({ title: i18n.t(edited ? "Edit Button" : "Create Button") });
  const close = () => closeStack(navigation);

  const isStored = useAppSelector((state) => learnedButtonsIn(state).some(({ id }) => id === edited?.id));
  const isGone = edited !== undefined && !isStored && !busy;
  useWhileFocused(() => {
    if (isGone) close();
  }, isGone);

  const applianceIconName = appliance ? knownApplianceIcon(appliance.image).name : flow.icon;
  const [picked, setPicked] = useState<string>();
  const icon = picked ?? (edited?.image || applianceIconDefaultSignalIcon(applianceIconName));
  const [typed, setTyped] = useState<string>();
  const name = typed ?? (edited ? (edited.name ?? "") : labelOf(icon));

  const chooseIcon = () =>
    navigation.navigate("SelectSignalIconService", {
      applianceType: appliance?.type ?? flow.type,
      applianceIconName,
      selectedIcon: getSignalIcon(icon),
      onSelectIcon(chosen) {
        setPicked(chosen.name);
        if (!edited && chosen.name !== icon) setTyped(undefined);
      },
    });

  async function create() {
    if (!flow.signal) throw new Error("The flow has no signal");
    const applianceId = appliance?.id ?? (await dispatch(saveInfraredAppliance("IR", flow.confirmData.name)));
    const createSignal = signalOnceFor(flow.signal);
    await dispatch(createSignal(applianceId, name, icon, flow.signal)).catch((failure: unknown) => {
      // A new appliance stands by now, and gets its tile although it has no button yet.
      if (!appliance) void refreshed(dispatch(fetchDashboard()), "failed to fetch the dashboard:");
      throw failure;
    });
  }

  const update = (id = "") =>
    dispatch(
      onNewest(fetchDashboard, (state) => {
        const stored = learnedButtonsIn(state).find((button) => button.id === id);
        return updateSignal(id, typed ?? (stored?.name || name), picked ?? (stored?.image || icon));
      }),
    );

  const save = () => {
    if (!name) return;
    if (edited) void run({ write: () => update(edited.id), leave: close });
    else void run({ write: create, refresh: () => dispatch(fetchDashboard()), leave: close });
  };

  return (
    <Screen
      footer={
        <Button
          disabled={busy}
          itemId={GAScreenItemID.SignalButton_Save_Button}
          label={i18n.t("Save")}
          onPress={save}
        />
      }
    >
      <View style={styles.preview}>
        <View style={[styles.tile, { backgroundColor: card.default }]}>
          <SignalIconView name={icon} size={47} />
        </View>
        <BodyText numberOfLines={2} style={styles.name}>
          {name}
        </BodyText>
      </View>
      <CellGroup>
        <OneLineTouchableCell
          itemId={GAScreenItemID.SignalButton_FormIcon_Cell}
          label={i18n.t("Icon")}
          onPress={chooseIcon}
          rightElement={<ChevronIcon />}
        />
        <FieldCell
          label={i18n.t("Name")}
          onChangeText={setTyped}
          placeholder={i18n.t("Button")}
          returnKeyType="next"
          value={name}
        />
      </CellGroup>
    </Screen>
  );
}

const styles = StyleSheet.create({
  preview: { alignItems: "center", gap: 12, marginVertical: 32 },
  tile: { width: 94, height: 94, borderRadius: 47, alignItems: "center", justifyContent: "center" },
  name: { minHeight: 24, textAlign: "center" },
});
