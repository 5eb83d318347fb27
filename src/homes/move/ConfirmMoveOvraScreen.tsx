/*
 * Shows the last step before hubs move to another home: both homes, the chosen hubs and what goes
 * along with each. Route params carry the ids and automations, while the homes' devices and
 * controls are looked up by id. Each hub card works out its own items and links to previews of
 * them. Confirming sends the ids in one request, refreshes the automations, reports the outcome
 * and returns to the home settings.
 */
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import type { Automation } from "@/model/automation";
import type { Device } from "@/model/device";
import type { ControlItem } from "@/model/home";
import { backTo, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { fetchAutomations } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { findHomeDashboard } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { CellGroup, OneLineTouchableCell, SectionTitle, TwoLineTouchableCell } from "@/ui/cells";
import { askToConfirm, tell } from "@/ui/dialogs";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { deviceCellProps } from "../shared/DeviceStatus";
import { itemsOnDevice, moveOvras } from "../state";
import { listHubs, quoted } from "./names";
import { homeCellProps, StepButtons } from "./parts";
import { useHomesAtOpening } from "./useHomesAtOpening";

export function ConfirmMoveOvraScreen({ params, navigation }: ScreenProps<"ConfirmMoveOvra">) {
  const { fromHome, toHome, selectedDeviceIds, automations } = params;
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const homes = useHomesAtOpening();
  // The params hold plain homes; the cells and cards need the dashboard with its devices and
  // controls, so both homes are looked up again by id.
  const from = findHomeDashboard(homes, fromHome.id);
  const to = findHomeDashboard(homes, toHome.id);
  // The list follows the order of the home's devices, not the order of selection: with devices A,
  // B, C and the ids of C and A, it shows A, then C. An id that the home doesn't have gives no
  // card.
  const devices = from.dashboard.devices.filter(({ id }) => selectedDeviceIds.includes(id));

  const question = {
    title: i18n.t("Transfer Ovras"),
    message: i18n.t(
      "Are you sure you would like to transfer Ovras to this Home? This action cannot be undone.",
    ),
    label: i18n.t("Yes, transfer"),
  };
  // Built during render from the names of the listed devices: hubs called Living and Study read as
  // “Living” and “Study” in English.
  const outcome = {
    title: i18n.t("Transfer completed"),
    message: i18n.t("The transfers of {{deviceNames}} from {{fromHome}} to {{toHome}} have been completed.", {
      deviceNames: listHubs(devices.map(({ name }) => name)),
      fromHome: quoted(fromHome.name),
      toHome: quoted(toHome.name),
    }),
    label: i18n.t("Close"),
  };
  const move = () =>
    run({
      // The request takes the ids as selected, not the filtered list above.
      write: () => dispatch(moveOvras(fromHome, toHome, selectedDeviceIds)),
      // The current home may have lost or gained automations.
      refresh: () => dispatch(fetchAutomations()),
      onRefreshFailure: "nothing",
      leave: () => tell(outcome, () => backTo(navigation, "HomeSetting")),
    });

  return (
    <Screen
      footer={
        <StepButtons
          cancelItemId={GAScreenItemID.ConfirmMoveOvra_Cancel_Button}
          itemId={GAScreenItemID.ConfirmMoveOvra_CompleteTransfer_Button}
          label={i18n.t("Complete transfer")}
          onPress={() => askToConfirm(question, move)}
        />
      }
    >
      <CellGroup title={i18n.t("TRANSFER FROM")}>
        <TwoLineTouchableCell {...homeCellProps(from)} itemId={GAScreenItemID.ConfirmMoveOvra_Home_Cell} />
      </CellGroup>
      <CellGroup title={i18n.t("TRANSFER TO")}>
        <TwoLineTouchableCell {...homeCellProps(to)} itemId={GAScreenItemID.ConfirmMoveOvra_Home_Cell} />
      </CellGroup>
      <SectionTitle label={i18n.t("OVRAS TO TRANSFER")} />
      <View style={{ gap: 16 }}>
        {devices.map((device) => (
          <MovingHub all={automations} controls={from.dashboard.controls} device={device} key={device.id} />
        ))}
      </View>
    </Screen>
  );
}

interface MovingHubProps {
  device: Device;
  controls: ControlItem[];
  /** These are all automations of the home that the hub leaves. */
  all: Automation[];
}

function MovingHub({ device, controls, all }: MovingHubProps) {
  const navigation = useScreenNavigation();
  // The home's controls and automations are narrowed to what belongs to this hub, and the previews
  // get these lists as they are.
  const { appliances, scenes, automations } = itemsOnDevice(controls, all, device.id);
  // The name is both the text key and the React key of a row, so it must be unique here.
  const rows: { name: TextKey; count: number; open: () => void }[] = [
    {
      name: "Automation",
      count: automations.length,
      open: () => navigation.navigate("ConfirmAutomations", { device, automations }),
    },
    {
      name: "Scene",
      count: scenes.length,
      open: () => navigation.navigate("ConfirmSceneGrid", { device, scenes }),
    },
    {
      name: "Appliance",
      count: appliances.length,
      open: () => navigation.navigate("ConfirmApplianceGrid", { device, appliances }),
    },
  ];
  // Kinds without items get no row: 2 automations, 0 scenes and 3 appliances give two rows,
  // showing 2 and 3.
  return (
    <CellGroup>
      <TwoLineTouchableCell {...deviceCellProps(device)} itemId={GAScreenItemID.Device_Name_Cell} />
      {rows
        .filter(({ count }) => count > 0)
        .map(({ name, count, open }) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.Device_Item_Cell}
            key={name}
            label={i18n.t(name)}
            onPress={open}
            rightElement={
              <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
                <BodyText tone="secondary">{count}</BodyText>
                <ChevronIcon />
              </View>
            }
          />
        ))}
    </CellGroup>
  );
}
