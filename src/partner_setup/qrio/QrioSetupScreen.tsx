/*
 * Links a Qrio Lock account and goes on to the choice of its keys. A press on the button fetches
 * the address of the authorisation page, keeps the reply in the store and shows the page. The
 * answer's code and state reach the store too, from here or from an incoming link, and their
 * arrival triggers the request that links the account. The keys in its reply are then checked
 * before the next screen opens.
 */
import { GAScreenItemID } from "@/api/analytics";
import { client, type QrioIntegration } from "@/api/client";
import { qrioAuthCode, qrioAuthCodeUrlRes, qrioInit } from "@/appliance_control/state";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { usePartner } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { ask, tell } from "@/ui/dialogs";
import { useOnChange } from "@/ui/hooks";
import { CalloutText } from "@/ui/text";

import { Introduction } from "../guides/Introduction";
import { doAuth } from "./doAuth";
import { LinkedLockPicture } from "./LinkedLockPicture";
import type { QrioKey } from "./qrioKeys";

const askToRelink = () =>
  ask(
    i18n.t(
      "You are already linked to another Qrio Lock account. If you re-link with this Qrio Lock account, you will not be able to control the existing Qrio Lock from Tavelo Home app.",
    ),
  );

export function QrioSetupScreen({ params: { device }, navigation }: ScreenProps<"QrioSetup">) {
  const dispatch = useAppDispatch();
  // `page` is the stored reply that held the page's address. Its version has to go back to the
  // cloud with the code.
  const { code, state, qrioAuthCodeUrlRes: page } = useAppSelector(({ qrio }) => qrio);
  const partner = usePartner();
  const { run } = useRequest();

  // The order matters: the state is initialised first, then the reply is stored, and after that
  // the browser opens. An answer that comes by an incoming link so finds the version it needs in
  // the store.
  const authorise = async (reply: { url: string; version: string }) => {
    dispatch(qrioInit());
    dispatch(qrioAuthCodeUrlRes(reply));
    const answer = await doAuth(reply.url, partner);
    // Without an answer there is nothing to store here; it may still come as an incoming link.
    if (answer) dispatch(qrioAuthCode(answer.code, answer.state));
  };
  const link = () => void run({ write: () => client.GetQrioAuthCodeUrl(), leave: authorise });

  // The checks run from the plainest obstacle to the question. An empty account and one with no
  // master key each get their own message, so an account with two keys, neither of them master,
  // stops at the second. The user is asked about linking again when another account is already
  // linked, and a refusal leaves the screen as it is.
  const offerKeys = async ({ data, user, has_other_account }: QrioIntegration) => {
    if (data.length === 0) tell(i18n.t("No Keys found in this Qrio Lock account"));
    else if (!data.some(({ type }) => type === "master"))
      tell(i18n.t("No Master Keys found in this Qrio Lock account"));
    else if (!has_other_account || (await askToRelink()))
      navigation.navigate("SelectQrio", { device, user, lock: data as QrioKey[] });
  };

  // The browser and the router can both deliver the answer, and its code is good for one request only.
  useOnChange(code !== undefined, () => {
    // What is watched is whether a code is there, so a second delivery while one is held posts
    // nothing. The change back to no code runs this as well and ends here.
    if (!code || !state || !page) return;
    void run({
      write: () => client.PostQrioIntegrationCode(code, state, page.version),
      alertTitle: i18n.t("Account linking failed"),
      leave: offerKeys,
    });
  });

  return (
    <Introduction
      footer={
        <Button itemId={GAScreenItemID.QrioSetup_Open_Button} label={i18n.t("Link Account")} onPress={link} />
      }
      picture={<LinkedLockPicture />}
      pictureSize={[280, 160]}
      text={i18n.t("To add Qrio Lock to your Tavelo Ovra, you need to link your Qrio Lock account")}
      title={i18n.t("Set Up Qrio Lock")}
    >
      <CalloutText style={{ alignSelf: "center", marginTop: 32, lineHeight: 24 }}>
        {i18n.t(
          "Allow the following permissions for Tavelo Home\n * See Qrio Lock information\n * See lock/unlocked state\n * See lock/unlocking execution history\n * Update lock/unlocking history\n * Lock/Unlock",
        )}
      </CalloutText>
    </Introduction>
  );
}
