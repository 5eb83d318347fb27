import { useEffect, useEffectEvent, useRef, useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { MyError } from "@/api/errors";
import { getRouteName } from "@/navigation/getRouteName";
import type { Navigation } from "@/navigation/params";
import { alexaApp } from "@/platform/alexaApp";
import { clock } from "@/platform/clock";
import { unlessDone } from "@/store/actions/failures";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad, useOpenLink, useRequest } from "@/ui/bound";

import { appLinkingInit } from "../state";
import { createStateToken, isOwnStateToken } from "./stateToken";

export type Stage = "notLinked" | "alreadyLinked" | "justLinked";

const isEnabled = ({ status }: { status: string }) => status === "ENABLED";

/** Activates the skill with what Amazon's link has brought, at most once while the screen is open. */
function useActivation(accessToken: string, onFailure: (failure: unknown) => void): boolean {
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onFailure });
  const { code, state } = useAppSelector(({ appLinking }) => appLinking);
  const hasBegun = useRef(false);
  const [isActivated, setIsActivated] = useState(false);

  const write = async () => {
    if (!isOwnStateToken(state, accessToken, clock.now())) throw new MyError("invalid state");
    await unlessDone(client.ActivateAlexaSkill(code), async () =>
      isEnabled(await client.GetAlexaSkillStatus()),
    );
  };
  const activate = useEffectEvent(async () => {
    hasBegun.current = true;
    setIsActivated(await run({ write }));
    dispatch(appLinkingInit());
  });
  useEffect(() => {
    if (code && state && accessToken && !hasBegun.current) void activate();
  }, [code, state, accessToken]);
  return isActivated;
}

/** Gives the state of the linking, once the cloud has told it, and the action of the screen's one button. */
export function useAlexaLink(navigation: Navigation): { stage: Stage | undefined; proceed: () => void } {
  const openLink = useOpenLink();
  const accessToken = useAppSelector(({ auth }) => auth.accessToken ?? "");
  // The sheet from which the linking began closes, too. Anything else that a link has covered stays.
  const finish = () => {
    const parent = navigation.getParent<Navigation>();
    const covered = getRouteName(parent.getState().routes.at(-2)?.state);
    if (navigation.isFocused()) parent.pop(covered === "SelectAlexaHomes" ? 2 : 1);
  };
  const onFailure = (failure: unknown) => showAPIAlert(failure, { onOKButtonPress: finish });
  const { run } = useRequest({ onFailure });
  const { data: skill } = useLoad(() => client.GetAlexaSkillStatus(), { onFailure });
  const isActivated = useActivation(accessToken, onFailure);
  const [isUnlinked, setIsUnlinked] = useState(false);

  const setUp = async () => {
    if (!accessToken) throw new MyError("token is invalid");
    const { app, lwa } = await client.GetAlexaURL(createStateToken(accessToken, clock.now()));
    await alexaApp.open(app).catch(() => openLink(lwa, GAScreenItemID.AmazonAlexaErrorLink));
  };
  const unlink = async () => {
    await client.DisableAlexaSkill();
    setIsUnlinked(true);
  };

  if (!skill || skill.status === "") return { stage: undefined, proceed: finish };
  if (isActivated) return { stage: "justLinked", proceed: finish };
  if (isEnabled(skill) && !isUnlinked)
    return { stage: "alreadyLinked", proceed: () => void run({ write: unlink }) };
  return { stage: "notLinked", proceed: () => void run({ write: setUp }) };
}
