/*
 * Asks for a last confirmation and then deletes a Matter pairing from the hub. The button first
 * checks the hub's firmware, then `run` waits for the outcome of `deleteFabric`, and `leave` turns
 * that outcome into navigation or a timeout message. The running deletion is kept in a ref, so
 * that closing the screen can end the wait.
 */
import { useEffect, useRef } from "react";
import { useStore } from "react-redux";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { ExpectedDeviceVersion, getDeviceSupportStatus } from "@/model/device";
import type { ScreenProps } from "@/navigation/params";
import type { RootState } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { OutlinedButton } from "@/ui/buttons";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";
import { BodyText, InlineSupportLinkText, Title1BoldText } from "@/ui/text";

import { deleteFabric, type Outcome } from "./deleteFabric";

type Props = ScreenProps<"ConfirmDeleteCommissioneeFabric">;

/**
 * Returns the handler of the delete button. It keeps the firmware check, the request and the way
 * out together, so the screen below has only texts to lay out.
 */
function useDeletion({ params: { device, commissioneeFabric }, navigation }: Props): () => void {
  const store = useStore<RootState>();
  const { run } = useRequest();
  // A ref, not state: the cleanup needs the latest deletion, and storing it needn't draw the
  // screen again.
  const deletion = useRef<ReturnType<typeof deleteFabric>>(undefined);
  // On unmount the wait ends as "abandoned", which lets `deleteFabric` drop its store subscription
  // and its timer. The request already sent to the cloud is not taken back. Before the first press
  // the ref is empty and nothing happens.
  useEffect(() => () => deletion.current?.abandon(), []);

  // Returns the outcome and not the cloud's reply, so the request counts as running until the
  // hub's event, the timeout or a failure.
  const write = () => {
    deletion.current = deleteFabric(store, device, commissioneeFabric);
    return deletion.current.outcome;
  };
  // The hub's settings underneath may still show the pairing, so they close, too.
  const leave = (outcome: Outcome) => {
    // A confirmed deletion goes back at once. Otherwise the user is told of the timeout first, and
    // the way back is handed to the dialog.
    if (outcome === "confirmed") return navigation.popToTop();
    const timeOut = { title: i18n.t("Timeout"), message: i18n.t("Request timed out") };
    tell(timeOut, () => navigation.popToTop());
  };

  return () => {
    // The check comes before the request: a hub with too old a firmware gets a message naming the
    // version it needs, and nothing is sent.
    const support = getDeviceSupportStatus(device, ExpectedDeviceVersion.toDeleteCommissioneeFabric);
    if (support.type === "not_supported")
      return tell(
        i18n.t(
          'To delete pairing, Tavelo Ovra nano device software version has to be {{expectedVersion}} or above. Please select your Tavelo Ovra from the "Settings" and perform a software update.',
          { expectedVersion: support.expectedVersion },
        ),
      );
    // A support status that is neither "supported" nor "not_supported" doesn't block the user. It
    // is logged and the deletion goes ahead.
    if (support.type !== "supported") console.log("the hub's firmware can't be judged:", support.type);
    void run({ write, leave });
  };
}

export function ConfirmDeleteCommissioneeFabricScreen(props: Props) {
  const deletePairing = useDeletion(props);
  const article = URLs.HowToDeleteFabricFromEachService;
  const here = (
    <InlineSupportLinkText jaURL={article} textElement={BodyText}>
      {i18n.t("here")}
    </InlineSupportLinkText>
  );
  return (
    <Screen
      contentStyle={{ paddingTop: 24, gap: 24 }}
      footer={
        <OutlinedButton
          itemId={GAScreenItemID.ConfirmDeleteCommissioneeFabric_DeletePairing_Button}
          label={i18n.t("Delete pairing")}
          onPress={deletePairing}
          variant="danger"
        />
      }
    >
      <Title1BoldText role="heading">{i18n.t("DELETE_COMMISSIONEE_FABRIC_Are you sure?")}</Title1BoldText>
      <BodyText>
        {i18n.t(
          "Deleting a pairing from the Tavelo Home app does not delete it from Matter-linked devices; you must delete the appliance from Matter-linked devices as well.",
        )}
      </BodyText>
      <BodyText>
        {i18n.tt(
          "If you delete the pairing from the Matter linked device, there is no need to delete the pairing from the Tavelo Home application. Please refer to {{here}} for how to delete from each service.",
          { here },
        )}
      </BodyText>
      <BodyText>
        {i18n.t("If you still want to delete pairing from the Tavelo Home app, tap the button.")}
      </BodyText>
    </Screen>
  );
}
