/*
 * Lets the user create or edit a button that runs a macro from a public GitHub page. What the user
 * types or picks is kept apart from the stored values, so an untouched field can follow the newest
 * data when saving. A test run fetches the macro and runs it without storing it. Saving fetches
 * the text too, then updates the stored macro if the button has one and creates one otherwise.
 */
import { useState } from "react";

import { client } from "@/api/client";
import type { ButtonTemplate } from "@/api/operations/partnerDevices";
import { buttonsOf, type LayoutButton } from "@/model/appliance";
import type { ScreenProps } from "@/navigation/params";
import { random } from "@/platform/random";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { type RootState, useAppDispatch } from "@/store/hooks";
import { selectBlePrivateAppliance } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { getSignalIcon, type SignalIcon, SignalIcons, SignalIconService } from "@/ui/icons/signals";
import { LoadingOverlay } from "@/ui/sheets";

import { useMacroRun } from "../macros/useMacroRun";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { execBleApplianceVerify } from "../state/bleMacroCommands";
import { createMacroOnce } from "./createMacroOnce";
import { EditBlePrivateButtonView } from "./EditBlePrivateButtonView";
import { validateGithubUrlThenFetchMacro } from "./fetchMacro";

/**
 * No image, "ico_unknown" and a name that `getSignalIcon` doesn't find all end up as `ico_on`.
 */
const iconOf = (image: string | undefined): SignalIcon =>
  (image && image !== "ico_unknown" ? getSignalIcon(image) : undefined) ?? SignalIcons.ico_on;

/** An edited button keeps its other fields. An icon that this version doesn't know stays until another is picked. */
function toTemplate(
  { unknownImage, ...button }: LayoutButton,
  uuid: string,
  name: string,
  picked?: SignalIcon,
): ButtonTemplate {
  const image = picked?.name ?? unknownImage ?? iconOf(button.image).name;
  // The order matters: the uuid and the 1 by 1 size are defaults that the button's own fields
  // replace, while the name and image after the spread replace the button's.
  return { uuid, x_size: 1, y_size: 1, ...button, name, image, label: name, text: name };
}

export function EditBlePrivateButtonScreen({
  params: { appliance, button },
  navigation,
}: ScreenProps<"EditBlePrivateButton">) {
  const dispatch = useAppDispatch();
  const { alert, apiAlert } = useScreenAlerts();
  const { runMacro, isRunning } = useMacroRun();
  const { run, busy } = useRequest({ onFailure: apiAlert, onRefreshFailure: "nothing", overlay: "none" });
  // This is undefined for a new button and for one without a macro, and saving then takes the path
  // that creates.
  const stored = button && appliance.ble.macros[button.uuid ?? ""];

  // The uuid stays the same while the screen is open, so a second try at saving is recognised as
  // the same button.
  const [uuid] = useState(() => random.uuid());
  const [createMacro] = useState(createMacroOnce);
  const [picked, setPicked] = useState<SignalIcon>();
  // This icon is for display. Saving passes `picked` instead, or the fallback shown here would
  // overwrite an image unknown to the application.
  const icon = picked ?? iconOf(button?.image);
  const [typedName, setName] = useState<string>();
  // A cleared field is "" and not undefined, so it stays empty instead of falling back to the
  // stored label. The address below works the same way.
  const name = typedName ?? (button ? (button.label ?? "") : SignalIcons.ico_on.label);
  const [typedAddress, setAddress] = useState<string>();
  const address = typedAddress ?? stored?.url ?? "";

  const selectIcon = () =>
    navigation.navigate("SelectSignalIcon", {
      selectedIcon: icon,
      service: SignalIconService.OvraApp,
      applianceType: appliance.type,
      applianceIconName: appliance.image ?? "ico_other",
      onSelectIcon: setPicked,
    });

  const test = () =>
    run({
      // Nothing is stored here: the fetched text is handed to `leave`, which runs it on the
      // device.
      write: () => validateGithubUrlThenFetchMacro(address),
      leave: (macro) => runMacro((trackingId) => execBleApplianceVerify(appliance.id, trackingId, macro)),
    });

  async function write() {
    if (stored) return dispatch(onNewest(fetchDashboard, (state) => () => update(stored.id, button, state)));
    // The text is fetched first, so a bad address or a failed download ends the save before
    // anything is created.
    const macro = await validateGithubUrlThenFetchMacro(address);
    const template = toTemplate(button ?? { type: "button" }, uuid, name, picked);
    return dispatch(createMacro(appliance.id, address, macro, template));
  }
  // Each value comes from what was typed, then from the state handed in, then from what the screen
  // opened with. If another phone has renamed the button and the name was not touched here, the
  // new name is kept.
  async function update(macroId: string, opened: LayoutButton, state: RootState) {
    const { macros, layout } = (selectBlePrivateAppliance(state, appliance.id).appliance ?? appliance).ble;
    const newest = buttonsOf(layout).find((one) => one.uuid === opened.uuid) ?? opened;
    const url = typedAddress ?? macros[opened.uuid ?? ""]?.url ?? address;
    const template = toTemplate(newest, uuid, typedName ?? newest.label ?? name, picked);
    // The macro is fetched on each save, even if the address is unchanged, so the stored text
    // follows the page. If the fetch fails, no update is sent.
    await client.UpdateBlePrivateMacros(macroId, url, await validateGithubUrlThenFetchMacro(url), template);
  }

  const save = () => {
    // This message is not translated.
    if (name === "") alert("", "BUTTON NAME must not be empty");
    else void run({ write, refresh: () => dispatch(fetchDashboard()), leave: true });
  };

  return (
    <>
      <LoadingOverlay visible={busy || isRunning} />
      <EditBlePrivateButtonView
        address={address}
        icon={icon}
        name={name}
        onAddressChanged={setAddress}
        onNameChanged={setName}
        onSavePressed={save}
        onSelectIconPressed={selectIcon}
        onTestPressed={() => void test()}
      />
    </>
  );
}
