import { Refusal } from "../server/http";
import { toBanners } from "../world/content";
import { toHomeJson, toLoginJson, toUserJson } from "../world/present";
import { type Code, createHome, createUser, type Home, newId, type User } from "../world/world";
import { type Call, form, invalid, open, type Operations, plain, text } from "./operation";

const ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const SIGNUP_EMAIL_FOUND = 400_002;

const USER_FIELDS = ["nickname", "temp_unit", "distance_unit", "country"] as const;

function mail(call: Call, subject: string, path: (code: string) => string, code: Code) {
  const id = newId();
  call.world.codes.set(id, code);
  call.world.mails.unshift({ to: code.email, subject, link: `${call.origin}${path(id)}` });
}

/** A mailed code counts once. */
function spend(call: Call, id: string, does: Code["does"]): Code {
  const code = call.world.codes.get(id);
  if (code?.does !== does) throw invalid("This link is invalid or has been used", 400_010);
  if (!code.reusable) call.world.codes.delete(id);
  return code;
}

function requireAddress(call: Call): string {
  const address = text(call, "email").trim();
  if (!ADDRESS.test(address)) throw invalid("The e-mail address looks invalid", 400_011);
  return address;
}

const linkedHomes = (homes: Home[], user: User, assistant: "alexa" | "google") => ({
  homes: homes
    .filter((home) => home.members.some((member) => member.user === user && member.assistants?.[assistant]))
    .map(({ id, name }) => ({ id, name })),
});

export const account: Operations = {
  "POST /1/users": open(
    form(["jwt"], ({ world }) => {
      const user = createUser(`user-${newId()}`);
      world.users.push(user);
      world.homes.push(createHome(`home-${newId()}`, "Home", user));
      return toLoginJson(world, user);
    }),
  ),

  "POST /1/validate_email": form(["email"], (call) => {
    const address = text(call, "email").trim();
    return {
      has_account: call.world.userByEmail(address) !== undefined,
      is_valid: ADDRESS.test(address),
      address,
    };
  }),

  "POST /2/accounts/emails": form(["email", "nickname", "agreement"], (call) => {
    const email = requireAddress(call);
    if (text(call, "agreement") !== "y") throw invalid("The terms of use must be agreed to");
    if (call.world.userByEmail(email)) {
      throw new Refusal(400, SIGNUP_EMAIL_FOUND, "This e-mail address already has an account");
    }
    mail(call, "Confirm your Tavelo account", (id) => `/app/2/accounts/emails?code=${id}`, {
      does: "sign-up",
      user: call.user,
      email,
      nickname: text(call, "nickname"),
    });
  }),

  "POST /2/accounts/emails/{code}": open(
    plain(({ world, ...call }, id) => {
      const { user, email, nickname } = spend({ world, ...call }, id, "sign-up");
      if (world.userByEmail(email)) {
        throw new Refusal(400, SIGNUP_EMAIL_FOUND, "This e-mail address already has an account");
      }
      Object.assign(user, { email, nickname });
      return toLoginJson(world, user);
    }),
  ),

  "POST /1/emails": form(["email"], (call) => {
    const user = call.world.userByEmail(text(call, "email"));
    if (user) {
      mail(call, "Log in to Tavelo", (id) => `/app/1/emails/${id}`, {
        does: "login",
        user,
        email: user.email ?? "",
      });
    }
    return { has_account: user !== undefined };
  }),

  // The link itself proves who signs in, also where the browser still holds a session that has ended.
  "POST /1/emails/{token}": open(plain((call, id) => toLoginJson(call.world, spend(call, id, "login").user))),

  "POST /2/accounts/me/emails": form(["email"], (call) => {
    const email = requireAddress(call);
    const holder = call.world.userByEmail(email);
    if (holder === call.user) return {};
    if (holder) throw invalid("This e-mail address is in use", SIGNUP_EMAIL_FOUND);
    mail(call, "Confirm your new e-mail address", (id) => `/app/2/accounts/me/emails?code=${id}`, {
      does: "change-address",
      user: call.user,
      email,
    });
    return { message_id: newId() };
  }),

  "POST /2/accounts/me/emails/{code}": plain((call, id) => {
    const { user, email } = spend(call, id, "change-address");
    user.email = email;
    return { email };
  }),

  "POST /1/users/me": form([], (call) => {
    const changes = USER_FIELDS.filter((field) => call.body[field] !== undefined);
    Object.assign(call.user, Object.fromEntries(changes.map((field) => [field, text(call, field)])));
    return toUserJson(call.user);
  }),

  "POST /1/agreement/privacy_policy": plain(({ user }) => {
    user.updated_privacy_policy = false;
  }),

  "POST /1/accounts/me/delete": plain(({ world, user }) => {
    for (const [token, holder] of world.sessions) if (holder === user) world.sessions.delete(token);
    for (const [id, code] of world.codes) if (code.user === user) world.codes.delete(id);
    world.users.splice(world.users.indexOf(user), 1);
    for (const home of world.homesOf(user)) {
      const left = home.members.filter((member) => member.user !== user);
      if (left.some(({ role }) => role === "owner")) home.members = left;
      else world.homes.splice(world.homes.indexOf(home), 1);
    }
    world.rehouse();
  }),

  "POST /1/fcm_tokens": form(["token"], () => {}),

  "GET /1/settings": plain(({ world, user, origin }) => {
    const homes = world.homesOf(user);
    return {
      homes: homes.map(toHomeJson),
      smartspeakers: { alexa: linkedHomes(homes, user, "alexa"), google: linkedHomes(homes, user, "google") },
      banners: toBanners({ origin, world }),
    };
  }),

  "GET /1/zendesk/sso": plain(({ query }) => ({
    url: query.get("return_to") ?? "https://help.tavelo.example",
  })),

  "GET /1/electricity_link": plain(() => ({ url: "https://energy-help.tavelo.example" })),
};
