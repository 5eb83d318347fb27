import { newId } from "../world/world";
import { deviceOf, homeOf, ownHome } from "./access";
import { type Call, form, json, list, notFound, type Operations, plain, text } from "./operation";

function linkHomes(call: Call, assistant: "alexa" | "google") {
  const chosen = new Set(list(call, "homes").map((id) => homeOf(call, id)));
  for (const home of call.world.homesOf(call.user)) {
    const member = home.members.find(({ user }) => user === call.user);
    if (member) member.assistants = { ...member.assistants, [assistant]: chosen.has(home) };
  }
}

/** A page on which the user plays the partner's side and is led back to the application. */
const partnerPage = (origin: string, partner: string, back: string) =>
  `${origin}/panel/partner?${new URLSearchParams({ partner, back })}`;

const withQuery = (address: string, query: Record<string, string>) => {
  const url = new URL(address);
  for (const [name, value] of Object.entries(query)) url.searchParams.set(name, value);
  return url.href;
};

export const voice: Operations = {
  "GET /1/alexa/skill/status": plain(({ world, user }) => ({
    status: world.alexaSkill.has(user) ? "ENABLED" : "DISABLED",
  })),

  "GET /1/alexaurl": plain(({ query, origin }) => {
    const redirect = query.get("redirect_uri") ?? `${origin}/alexa/link`;
    const back = withQuery(redirect, { code: newId(), state: query.get("state") ?? "" });
    // Without the application that it belongs to, a phone's browser would open this link, and find nothing.
    return { app: "https://alexa.example/link", lwa: partnerPage(origin, "Amazon Alexa", back) };
  }),

  "POST /1/alexa/skill/activate": form(["code", "redirect_uri"], ({ world, user }) => {
    world.alexaSkill.add(user);
  }),

  "POST /1/alexa/skill/disable": plain(({ world, user }) => {
    world.alexaSkill.delete(user);
  }),

  "POST /1/alexa/skill/oauth2/auth": json(["client_id", "redirect_uri", "state", "response_type"], (call) => {
    call.world.alexaSkill.add(call.user);
    return { url: withQuery(text(call, "redirect_uri"), { code: newId(), state: text(call, "state") }) };
  }),

  "POST /1/alexa/homes": form(["homes"], (call) => linkHomes(call, "alexa")),
  "POST /1/google/homes": form(["homes"], (call) => linkHomes(call, "google")),

  "GET /1/devices/{hub}/zeel/link": plain((call, id) => {
    const { home, device } = deviceOf(call, id);
    ownHome(call, home.id);
    const token = newId();
    call.world.retailerTokens.set(token, device);
    return { url: partnerPage(call.origin, "ze Denki", `${call.origin}/zeel/link?token=${token}`) };
  }),

  "POST /1/zeel/link": json(["token"], (call) => {
    // A link that was typed at the panel carries a made-up token, and stands for the first hub.
    const device =
      call.world.retailerTokens.get(text(call, "token")) ?? call.world.homesOf(call.user)[0]?.devices[0];
    if (!device) throw notFound("The Ovra");
    ownHome(call, deviceOf(call, device.id).home.id);
    device.zeel = { linked: true };
  }),
};
