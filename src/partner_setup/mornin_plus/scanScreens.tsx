/*
 * Scans for curtain openers through the hub and registers those found as one appliance. The first
 * screen starts the scan with the integration code, then follows the units, errors and completion
 * in the `addAppliance` state. Next opens when the scan has ended without an error and has found
 * at least one unit, with all of them connected. The second screen gets no route parameters and
 * reads the units, the hub and the code from that same state, so the state must outlive the step
 * between them.
 */
import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { morninErrorMsg } from "@/appliance_control/shared/morninErrorMsg";
import { ConfirmApplianceView } from "@/appliance_setup/shared/confirm/ConfirmApplianceView";
import { useCreation } from "@/appliance_setup/shared/confirm/useCreation";
import { ListSpinner } from "@/appliance_setup/shared/ListSpinner";
import { scanZarovuRorues } from "@/appliance_setup/state/actions";
import { applianceOnceFor } from "@/appliance_setup/state/registrations";
import { i18n } from "@/i18n";
import { ZarovuRoruApplianceType } from "@/model/appliance";
import { toText } from "@/model/json";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { ScannedZarovuRoru } from "@/store/rootState";
import { useLoad } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, OneLineCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { useKeepAwake, useOnChange } from "@/ui/hooks";
import { Icon, IconName } from "@/ui/icons";
import { Notice, Screen } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

const isConnected = ({ bt_address }: ScannedZarovuRoru) => bt_address !== "";

/** The hub's scan has no time limit, so no overlay may cover the header's back button. */
export function ZarovuRoruScanScreen({
  params: { device, integrationCode },
  navigation,
}: ScreenProps<"ZarovuRoruScan">) {
  const dispatch = useAppDispatch();
  const { primary } = useTheme().themeColors.elements;
  const flow = useAppSelector(({ addAppliance }) => addAppliance);
  const goBack = () => leaveOnce(navigation);
  const connections = useAppSelector(({ stream }) => stream.connections);
  // This covers a scan request that fails outright; OK in the alert leaves the screen. Errors that
  // arrive in the state later are handled further down.
  const { isLoaded, hasFailed, reload } = useLoad(() => dispatch(scanZarovuRorues(device, integrationCode)), {
    onFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: goBack }),
  });
  useKeepAwake();

  // Until the cloud has replied, the flow still holds the scan before this one.
  const units = isLoaded ? flow.scanedZarovuRorues : [];
  // One message is enough, so the first error is taken. With an empty list `error` is undefined.
  const [error] = flow.zarovuRoruErrors;
  // An error ends the scan as much as completion does. `isLoaded` keeps the outcome of an earlier
  // scan from counting for this one.
  const hasEnded = isLoaded && (flow.zarovuRoruComplete || error !== undefined);
  // `every` is true for an empty list, so a scan that found nothing is complete too. `isEmpty`
  // tells that case apart, to show the notice and keep Next disabled.
  const isComplete = hasEnded && !error && units.every(isConnected);
  const isEmpty = isComplete && units.length === 0;

  // The hub doesn't repeat what it has told while the event stream was closed.
  useOnChange(connections, () => {
    // A change of connection starts the scan again while it is still under way. After an outcome
    // or a failed request there is nothing left to wait for.
    if (!hasEnded && !hasFailed) void reload();
  });
  // Runs when the flag changes, so a failed scan brings one dialog and not one on each render. It
  // returns early if the flag has gone back to false or the scan succeeded. What remains is an
  // error with its own code, or a finished scan in which some unit didn't connect: with three
  // units and two connected, the user is asked to scan again. Closing either dialog leaves the
  // screen.
  useOnChange(hasEnded, () => {
    if (!hasEnded || isComplete) return;
    if (error)
      tell(
        { title: i18n.t("Failed to connect mornin' plus"), message: morninErrorMsg(error.error_code) },
        goBack,
      );
    else
      tell(
        {
          title: i18n.t("Please scan again"),
          message: i18n.t("There are mornin' plus that could not connect"),
        },
        goBack,
      );
  });

  return (
    <Screen
      footer={
        <Button
          disabled={!isComplete || isEmpty}
          itemId={GAScreenItemID.ZarovuRoruScan_Next_Button}
          label={i18n.t("Next")}
          onPress={() => navigation.navigate("ConfirmApplianceZarovuRoru")}
        />
      }
    >
      <CellGroup style={{ marginTop: 24 }}>
        {units.map((unit) => {
          // Units that haven't connected yet are listed as well, in the disabled colour, so the
          // user can watch them change.
          const color = isConnected(unit) ? primary.highEmphasis : primary.disabled;
          const glyph = <Icon color={color} name={IconName.ApplianceCurtain} size={18} />;
          return (
            <OneLineCell key={unit.id} label={toText(unit.name)} labelColor={color} leftElement={glyph} />
          );
        })}
      </CellGroup>
      {!hasEnded && !hasFailed && <ListSpinner />}
      {isEmpty && <Notice text={i18n.t("Nothing was found.")} />}
    </Screen>
  );
}

export function ConfirmApplianceZarovuRoruScreen() {
  const dispatch = useAppDispatch();
  const flow = useAppSelector(({ addAppliance }) => addAppliance);
  const create = useCreation();
  const save = (nickname: string, image: string) =>
    create({
      write: () => {
        // The scanned list picks the `once` wrapper and also goes into the body, so both speak of
        // the same units.
        const once = applianceOnceFor(flow.scanedZarovuRorues);
        const body = {
          image,
          nickname,
          device: flow.device?.id,
          model_type: ZarovuRoruApplianceType,
          integration_code: flow.zarovuRoruIntegrationCode,
          sharing_version: flow.zarovuRoruSharingVersion,
          mornin_pluses: flow.scanedZarovuRorues,
        };
        return dispatch(once(body, client.CreateZarovuRoruAppliance));
      },
    });
  return (
    <ConfirmApplianceView
      applianceType={ZarovuRoruApplianceType}
      initialName={i18n.t("Curtain")}
      onSave={save}
    />
  );
}
