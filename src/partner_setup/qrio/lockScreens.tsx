/*
 * Takes the user from the keys of a Qrio Lock account to registered locks. The choice is local to
 * the first screen until Next writes it to the store as `selectedQrioList`. The confirming screen
 * and the editor then work on that list: the editor puts back one lock with its new name and icon,
 * and Done sends the whole list in a single request.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import {
  ChosenApplianceCell,
  ChosenCountButton,
  FoundApplianceCell,
} from "@/appliance_setup/shared/confirm/ChosenAppliances";
import { ConfirmApplianceView } from "@/appliance_setup/shared/confirm/ConfirmApplianceView";
import { useCreation } from "@/appliance_setup/shared/confirm/useCreation";
import {
  initSelectedQrioList,
  selectApplianceIcon,
  updateSelectedQrio,
} from "@/appliance_setup/state/actions";
import { applianceOnceFor } from "@/appliance_setup/state/registrations";
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { toggled } from "@/model/values";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { QrioLock } from "@/store/rootState";
import { getAccountDashboard } from "@/store/selectors";
import { Button } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";

import { findQrioAppliance, type QrioKey, toSelectedLock } from "./qrioKeys";

const SECTION = "QRIO LOCK";

export function SelectQrioScreen({
  params: { device, user, lock: keys },
  navigation,
}: ScreenProps<"SelectQrio">) {
  const dispatch = useAppDispatch();
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  // Holds the key objects themselves. `includes` compares them by identity, which works because
  // they come from the same array in the route's parameters.
  const [chosen, setChosen] = useState<QrioKey[]>([]);

  // A key that isn't a master key is refused first, then one whose lock is already registered.
  // Such rows can still be pressed, so that the user learns the reason; in the second case the
  // message names the appliance to delete.
  const toggle = (key: QrioKey) => {
    if (key.type !== "master") return tell(i18n.t("You can only add Master Keys to Tavelo Ovra"));
    const registered = findQrioAppliance(controls, key);
    if (!registered) return setChosen(toggled(chosen, key));
    tell(
      i18n.t(
        "You already have the same Qrio Lock linked to Tavelo Home. To add the same Qrio Lock again, you need to delete {{nickname}} from Tavelo Home App",
        { nickname: registered.nickname },
      ),
    );
  };

  const next = () => {
    // The list must be in the store before the next screen opens, since that screen gets the hub
    // and the user as parameters but no locks. Coming back and pressing Next builds the list from
    // the keys again, so names edited in between aren't taken over.
    dispatch(initSelectedQrioList(chosen.map(toSelectedLock)));
    navigation.navigate("ConfirmQrioList", { device, user });
  };

  return (
    <Screen
      footer={
        <ChosenCountButton
          count={chosen.length}
          itemId={GAScreenItemID.SelectQrio_Next_Button}
          onPress={next}
        />
      }
    >
      <CellGroup title={SECTION}>
        {keys.map((key, index) => (
          <FoundApplianceCell
            emphasis={key.type === "master" ? "highEmphasis" : "mediumEmphasis"}
            glyph={IconName.ApplianceLock}
            isChosen={chosen.includes(key)}
            itemId={GAScreenItemID.SelectQrio_Item_Cell}
            key={index}
            label={key.lock.lock_setting.lock_name}
            onPress={() => toggle(key)}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

export function ConfirmQrioListScreen({
  params: { device, user },
  navigation,
}: ScreenProps<"ConfirmQrioList">) {
  const dispatch = useAppDispatch();
  const locks = useAppSelector(({ addAppliance }) => addAppliance.selectedQrioList);
  const create = useCreation();

  const edit = (lock: QrioLock) => {
    // A quick press on a second row would give its lock the name of the first.
    if (!navigation.isFocused()) return;
    // The confirming view in the editor takes the name as a property but no icon, so the lock's
    // present icon is selected through the store beforehand.
    dispatch(selectApplianceIcon(lock.image));
    navigation.navigate("UpdateQrioApplianceIconAndName", { lock });
  };

  const done = () =>
    create({
      write: () => {
        // The cloud registers all locks or none, so the first one tells what has become of them.
        const first = locks[0]!;
        // The first lock stands for the whole group here, so the list must not be empty. With
        // three locks chosen, `once` is picked by the first one's `lock` and gets a body that
        // describes the first alone, while the request carries all three in `qrio_locks`.
        const once = applianceOnceFor(first.lock);
        const request = () => client.CreateQrioAppliance({ device: device.id, user, qrio_locks: locks });
        return dispatch(once({ ...first, model_type: "QRIO_LOCK", device: device.id }, request));
      },
      onFailure: (failure) =>
        showAPIAlert(failure, {
          title: i18n.t("Failed to save appliance"),
          // After a failed save, OK returns to the first screen of the stack and not to this list.
          onOKButtonPress: () => navigation.popToTop(),
        }),
    });

  return (
    <Screen
      footer={
        <Button itemId={GAScreenItemID.ConfirmQrioList_Done_Button} label={i18n.t("Done")} onPress={done} />
      }
    >
      <CellGroup title={SECTION}>
        {locks.map((lock) => (
          <ChosenApplianceCell
            icon={lock.image}
            itemId={GAScreenItemID.ConfirmQrio_Item_Cell}
            key={lock.master_key.id}
            name={lock.nickname}
            onPress={() => edit(lock)}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

export function UpdateQrioApplianceIconAndNameScreen({
  params: { lock },
  navigation,
}: ScreenProps<"UpdateQrioApplianceIconAndName">) {
  const dispatch = useAppDispatch();
  // The appliance type isn't in the route's parameters; it comes from the flow's state.
  const type = useAppSelector(({ addAppliance }) => addAppliance.type);
  const save = (nickname: string, image: string) => {
    // The spread keeps the rest of the lock, including the master key whose id identifies its row
    // in the list, and replaces just the name and the icon. Nothing is sent to the cloud until
    // Done is pressed on the screen before.
    dispatch(updateSelectedQrio({ ...lock, nickname, image }));
    leaveOnce(navigation);
  };
  return (
    <ConfirmApplianceView
      applianceType={type}
      emptyNameIn="message"
      initialName={lock.nickname}
      onSave={save}
    />
  );
}
