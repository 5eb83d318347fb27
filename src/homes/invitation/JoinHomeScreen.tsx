import { useEffect, useState } from "react";

import { APIClientUnsuccessfulResponseError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { goOnFromTabs, leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { switchHome } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { clearHomeInvite, setHomeInvite } from "@/store/actions/sign_in/session";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { HomeInvite } from "@/store/rootState";
import { useRequest } from "@/ui/bound";
import { tell } from "@/ui/dialogs";
import { useOnRecovery, useWhileFocused } from "@/ui/hooks";
import { Screen } from "@/ui/screen";

import { acceptHomeInvite, fetchHomes } from "../state";
import { InvalidInvitationView, JoinHomeView, JoinHomeWelcomeView, UnreachedInvitationView } from "./views";

/** The router opens this screen when an invitation comes, and closes it when the invitation is cleared. */
export function JoinHomeScreen({ navigation }: ScreenProps<"JoinHome">) {
  const dispatch = useAppDispatch();
  const homeInvite = useAppSelector(({ auth }) => auth.homeInvite);
  const close = () => void dispatch(clearHomeInvite());
  // An invitation that is swiped away would otherwise return at every launch.
  useEffect(() => navigation.addListener("beforeRemove", close));
  // A cleared invitation leads to the tabs, but a form beneath can hold that up to ask about its changes.
  useWhileFocused(() => {
    if (!homeInvite) leaveOnce(navigation);
  }, homeInvite === undefined);

  if (!homeInvite) return <Screen />;
  if (homeInvite.home.id) return <Invitation close={close} homeInvite={homeInvite} key={homeInvite.token} />;
  if (!homeInvite.token || homeInvite.isRefused) return <InvalidInvitationView onClose={close} />;
  return <UnreachedInvitation close={close} token={homeInvite.token} />;
}

function UnreachedInvitation({ token, close }: { token: string; close: () => void }) {
  const dispatch = useAppDispatch();
  // After a failure the page goes on saying what it says.
  const { run } = useRequest({ onFailure: () => {} });
  const retry = () => void run({ write: () => dispatch(setHomeInvite(token)) });
  useOnRecovery(retry);
  return <UnreachedInvitationView onClose={close} onRetry={retry} />;
}

/** Only the cloud can say that an invitation has expired; after any other failure it may still be good. */
function tellFailure(failure: unknown, close: () => void): void {
  if (!(failure instanceof APIClientUnsuccessfulResponseError)) return showAPIAlert(failure);
  const message = i18n.t("Your invitation code was expired. Please ask the owner to share a new invitation.");
  tell(message, close);
}

function Invitation({ homeInvite, close }: { homeInvite: HomeInvite; close: () => void }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const known = useAppSelector(({ account }) =>
    account.homes.find(({ home }) => home.id === homeInvite.home.id),
  );
  const [joined, setJoined] = useState<Home>();

  // A form beneath belongs to the present home, so it closes before the switch, and this screen with it. The other `run`
  // has led to the welcome, and does nothing once this screen is gone.
  const { run: runOnTabs } = useRequest();
  const enter = (home: Home) => goOnFromTabs(() => runOnTabs({ write: () => dispatch(switchHome(home)) }));
  const accept = () =>
    run({
      write: () => dispatch(acceptHomeInvite(homeInvite)),
      onFailure: (failure) => tellFailure(failure, close),
      // The home must be in the lists, with the user's role, also if the welcome is swiped away.
      refresh: () => dispatch(fetchHomes()),
      onRefreshFailure: "nothing",
      leave: setJoined,
    });
  // On the tabs, a home that this phone has never read would look like one without hubs.
  const getStarted = async (home: Home) => {
    if (known || (await run({ write: () => dispatch(fetchHomes()) }))) enter(home);
  };
  const join = () => {
    if (!known) return void accept();
    tell({ title: i18n.t("You've already joined this home.") }, () => enter(known.home));
  };

  if (joined) return <JoinHomeWelcomeView home={joined} onGetStarted={() => void getStarted(joined)} />;
  return <JoinHomeView homeInvite={homeInvite} onClose={close} onJoinHome={join} />;
}
