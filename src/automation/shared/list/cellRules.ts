import { i18n, toListText } from "@/i18n";
import { type Automation, concernsUser } from "@/model/automation";
import { isHomeLocationTriggerType } from "@/model/automationTrigger";
import { getHomeLocationAccess, type selectAccount } from "@/store/selectors";

type Account = Pick<ReturnType<typeof selectAccount>, "user" | "home" | "homes" | "allowDeviceLocation">;

/** Only a trigger with a place of its own lists the users whose phones set it off. */
const usersOf = ({ triggers: [first] }: Automation) =>
  first?.type === "location_enter" || first?.type === "location_exit" ? first.trigger.users : undefined;

/** A missing location or permission stops the automation ("error"), or stops it only for this user ("warn"). */
export function getAutomationAlert(automation: Automation, account: Account): "none" | "warn" | "error" {
  const { user, allowDeviceLocation } = account;
  if (usersOf(automation)) return allowDeviceLocation || !concernsUser(automation, user) ? "none" : "error";
  if (!isHomeLocationTriggerType(automation.triggers[0]?.type ?? "")) return "none";
  // The list can show the automations of a home that isn't the current one.
  const { homeLocationAvailable, allowHomeLocation } = getHomeLocationAccess(account, automation.home);
  if (!homeLocationAvailable || !allowDeviceLocation) return "error";
  return allowHomeLocation ? "none" : "warn";
}

/** An automation with a place of its own names who sets it off, with the signed-in user first. */
export function triggeredBy(automation: Automation, { user, homes }: Account): string | undefined {
  const ids = usersOf(automation);
  if (!ids) return undefined;
  const members = homes.find(({ home }) => home.id === automation.home)?.home.users;
  const named = members && ids.flatMap((id) => members.filter((member) => member.id === id));
  const isOwn = named?.some(({ id }) => id === user?.id) ?? true;
  const names = [
    ...(isOwn ? [i18n.t("{{userName}} (Me)", { userName: user?.nickname ?? "" })] : []),
    ...(named ?? []).filter(({ id }) => id !== user?.id).map(({ nickname }) => nickname),
  ];
  return names.length > 0 ? i18n.t("Triggered by {{userName}}", { userName: toListText(names) }) : undefined;
}
