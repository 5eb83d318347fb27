import { get, post } from "../http/declare";
import { asReceived } from "../http/results";
import { settings } from "../settings";

// Both steps of the linking must name the same redirect address, which leads back into the application.
const redirect_uri = `${settings.hosts.appLink}/alexa/link`;

export const GetAlexaSkillStatus = get({
  path: "/1/alexa/skill/status",
  result: asReceived<{ status: string }>,
});

/** `app` opens the Alexa app, `lwa` the same linking in a browser. */
export const GetAlexaURL = get({
  path: "/1/alexaurl",
  query: (state: string) => ({ state, redirect_uri }),
  result: asReceived<{ app: string; lwa: string }>,
});

export const ActivateAlexaSkill = post({
  path: "/1/alexa/skill/activate",
  form: (code: string) => ({ code, redirect_uri }),
});

export const DisableAlexaSkill = post({ path: "/1/alexa/skill/disable" });

export const PostAlexaAuthorization = post({
  path: "/1/alexa/skill/oauth2/auth",
  json: (client_id?: string, redirect?: string, scope?: string, state?: string, response_type?: string) => ({
    client_id,
    response_type,
    redirect_uri: redirect,
    scope,
    state,
  }),
  result: asReceived<{ url: string }>,
});

const toHomes = (homes: readonly string[]) => ({ homes: homes.join(",") });

export const PostAlexaHomes = post({ path: "/1/alexa/homes", form: toHomes });
export const PostGoogleHomes = post({ path: "/1/google/homes", form: toHomes });

export const GetZeelLink = get({ path: "/1/devices/{hub}/zeel/link", result: asReceived<{ url: string }> });
export const PostZeelLinkToken = post({ path: "/1/zeel/link", json: ["token"] });
