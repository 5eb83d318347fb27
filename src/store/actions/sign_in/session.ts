import { client } from "@/api/client";
import {
  APIClientUnsuccessfulResponseError,
  describeError,
  HasAccountError,
  InvalidEmailError,
  isUnauthorizedError,
  ServerErrorCode,
} from "@/api/errors";
import { getEmptyHome, type Home } from "@/model/home";
import { getRouteName } from "@/navigation/getRouteName";
import { GlobalNav } from "@/navigation/globalNav";
import { openIn, openScreen } from "@/navigation/go";
import { RouteName } from "@/navigation/routeNames";

import { type ActionOf, Actions } from "../../action";
import type { AppThunk, HomeInvite, RootState } from "../../rootState";
import { getHomeDashboard } from "../../selectors";
import { removeAllGeofences } from "../automations";
import { asFormStep, toFormError } from "../failures";
import { stateExistsUser, stateHaveToken } from "./login";

export { stateExistsUser } from "./login";

/**
 * The client takes its token from the store, so a reply that arrives after a logout changes neither of them.
 */
const takeLogin =
  (action: ActionOf<"LoginDone" | "CreateAccountDone">): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(action);
    stateHaveToken(getState());
  };

/** The cloud sends mails only for a phone that it knows, so a new phone first gets an anonymous user. */
export const ensureUserAndSessionExists = (): AppThunk => async (dispatch, getState) => {
  if (stateHaveToken(getState())) return;
  const res = await asFormStep(client.CreateUser());
  dispatch(takeLogin(Actions.LoginDone({ res })));
};

async function checkNewEmail(email: string): Promise<void> {
  const { has_account, is_valid, address } = await client.ValidateEmail(email);
  if (has_account) throw new HasAccountError();
  if (!is_valid) throw new InvalidEmailError(address);
}

const validateEmail =
  (email: string): AppThunk =>
  () =>
    asFormStep(checkNewEmail(email));

const isEmailTaken = (failure: unknown): boolean =>
  failure instanceof APIClientUnsuccessfulResponseError && failure.code === ServerErrorCode.SignupEmailFound;

export const createAccount =
  ({ nickname, email }: { nickname: string; email: string }): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    if (!nickname || !email) return undefined;
    try {
      await dispatch(ensureUserAndSessionExists());
      await dispatch(validateEmail(email));
      await client.CreateAccount(email, nickname);
    } catch (failure) {
      throw isEmailTaken(failure) ? new HasAccountError() : toFormError(failure);
    }
    dispatch(Actions.CreateAccountRequest({ email }));
    return email;
  };

/** The user may have asked for another kind of mail since, to another address. */
const mailedTo = ({ auth }: RootState, type: RootState["auth"]["type"]): string =>
  (auth.type === type && auth.sentEmail) || "";

/**
 * A mailed link gives an address to an account. None had it when the mail was sent, so if one has it now, only the
 * answer was lost.
 */
async function hasWorked(failure: unknown, address: string): Promise<boolean> {
  if (!address || failure instanceof APIClientUnsuccessfulResponseError) return false;
  const validity = await client.ValidateEmail(address).catch(() => undefined);
  return validity?.has_account === true;
}

export const createAccountWithMagicLink =
  (code: string): AppThunk =>
  async (dispatch, getState) => {
    await dispatch(ensureUserAndSessionExists());
    try {
      const res = await client.CreateAccountWithMagicLink(code);
      dispatch(takeLogin(Actions.CreateAccountDone({ res })));
    } catch (failure) {
      console.log("CreateAccountWithMagicLink error", describeError(failure));
      // The new account's login was in the answer, so the user has to ask for another.
      const hasAccount = await hasWorked(failure, mailedTo(getState(), "create_account"));
      throw hasAccount ? new HasAccountError() : failure;
    }
  };

type LoginMail = { has_account: boolean; email: string };

export const loginEmail =
  ({ email }: { email: string }): AppThunk<Promise<LoginMail | undefined>> =>
  async (dispatch) => {
    if (!email) return undefined;
    await dispatch(ensureUserAndSessionExists());
    const answer = await asFormStep(client.loginEmail(email));
    if (answer.has_account) dispatch(Actions.LoginRequest({ email }));
    return { ...answer, email };
  };

const switchToJoinHomeScreen = (): AppThunk<void> => () => openScreen(RouteName.JoinHome);

const switchToMainScreen = (): AppThunk<void> => () => openScreen(RouteName.Control);

const switchToSelectOvraScreen =
  (home: Home): AppThunk<void> =>
  () =>
    openIn("RootSelectOvra", RouteName.SelectOvraSeries, { home });

const BEFORE_FIRST_SCREEN: unknown[] = [
  undefined,
  RouteName.LoginEmailSent,
  RouteName.RootTab,
  RouteName.Control,
];

const openFirstScreen = (): AppThunk<void> => (dispatch, getState) => {
  // The tabs appear as soon as the login is stored. If the user has opened a screen since, it is left open.
  if (!BEFORE_FIRST_SCREEN.includes(getRouteName(GlobalNav.getState()))) return;
  const state = getState();
  const { home, dashboard } = getHomeDashboard(state, state.account.home?.id);
  if (state.auth.homeInvite) dispatch(switchToJoinHomeScreen());
  else if (dashboard.devices.length > 0) dispatch(switchToMainScreen());
  else dispatch(switchToSelectOvraScreen(home));
};

export const loginWithMagicLink =
  (token: string): AppThunk =>
  async (dispatch, _getState, services) => {
    dispatch(Actions.LoginWithMagicLinkStart());
    try {
      const res = await client.loginWithMagicLink(token);
      dispatch(Actions.LoginWithMagicLinkSuccess());
      dispatch(takeLogin(Actions.LoginDone({ res })));
      await services.prepareAccountData();
      dispatch(openFirstScreen());
    } catch (failure) {
      dispatch(Actions.LoginWithMagicLinkError());
      console.log("magic link error", describeError(failure));
      throw failure;
    }
  };

/**
 * This placeholder is used when the invitation cannot be fetched, because the join screen needs the token.
 */
const defaultInvite = (token: string): HomeInvite => ({
  token,
  url: "",
  user: { id: "", nickname: "", country: "JP", temp_unit: "c", distance_unit: "metric" },
  home: getEmptyHome(),
});

export const setHomeInvite =
  (token: string): AppThunk =>
  async (dispatch) => {
    let homeInvite = defaultInvite(token);
    try {
      if (token) homeInvite = { ...(await client.GetHomeInvite(token)), token } as HomeInvite;
    } catch (failure) {
      // Without a login the cloud says nothing about the invitation.
      homeInvite.isRefused =
        failure instanceof APIClientUnsuccessfulResponseError && !isUnauthorizedError(failure);
      console.log("get home invite API error", describeError(failure));
      throw failure;
    } finally {
      dispatch(Actions.SetHomeInvitationToken({ homeInvite }));
    }
  };

export const clearHomeInvite = (): AppThunk => async (dispatch) => {
  dispatch(Actions.SetHomeInvitationToken({}));
};

/** Spends the link, and gives the new address, which the user has asked for before. */
async function confirmEmail(code: string, asked: string): Promise<string> {
  try {
    return (await client.UpdateEmailWithMagicLink(code)).email;
  } catch (failure) {
    if (await hasWorked(failure, asked)) return asked;
    throw failure;
  }
}

export const updateEmailWithMagicLink =
  (code: string): AppThunk =>
  async (dispatch, getState) => {
    const isSignedIn = stateExistsUser(getState());
    await dispatch(ensureUserAndSessionExists());
    try {
      const email = await confirmEmail(code, mailedTo(getState(), "update"));
      // Storing the address while signed out would make the anonymous session look like a login.
      if (isSignedIn) dispatch(Actions.UpdateEmailDone({ email }));
    } catch (failure) {
      console.log("UpdateEmailWithToken error", describeError(failure));
      throw failure;
    }
  };

/** Asks for the logout; the application's shell then runs `resetState`. */
export const logout = () => Actions.Logout();

export const disposeAuthProgress = () => Actions.DisposeAuthProgress();

/** The login is removed first, so that it stays removed if the user closes the application meanwhile. */
export const resetState =
  (purge: () => Promise<void>): AppThunk =>
  async (dispatch) => {
    try {
      await purge();
    } catch (failure) {
      // The logout goes on, because the reset below overwrites whatever is left.
      console.error("the stored account can't be removed:", describeError(failure));
    }
    await dispatch(removeAllGeofences());
    client.SetAccessToken("");
    dispatch(Actions.Reset());
  };
