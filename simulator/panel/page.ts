import { readdirSync, readFileSync } from "node:fs";
import type { ServerResponse } from "node:http";
import { fileURLToPath } from "node:url";

import { drawKeyPicture } from "./keyPictures";
import { drawPicture } from "./pictures";

const read = (name: string) => readFileSync(fileURLToPath(new URL(name, import.meta.url)), "utf8");

/** Each subject's section stands in a file of its own. */
function panelPage(): string {
  const names = readdirSync(fileURLToPath(new URL("sections", import.meta.url))).toSorted();
  const sections = names.map((name) => read(`sections/${name}`)).join("\n");
  return read("panel.html").replace("<!-- sections -->", () => sections);
}

const escape = (text: string) => text.replaceAll(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** A link leads back to the application either by its page on this machine or by its own scheme. */
const LEADS_BACK = /^(tavelo-ovra(-dev)?:\/\/|https?:\/\/(localhost|127\.0\.0\.1)[:/])/;

function send(response: ServerResponse, type: string, text: string, status = 200) {
  response
    .writeHead(status, { "Content-Type": `${type}; charset=utf-8`, "Cache-Control": "no-cache" })
    .end(text);
}

/** Serves the pages for people: the panel, pictures, and a partner's page that asks for the user's consent. */
export function answerPage(response: ServerResponse, path: string, query: URLSearchParams) {
  const picture = /^\/panel\/pictures\/([\w-]+)\.svg$/.exec(path)?.[1];
  const keyPicture = drawKeyPicture(/^\/panel\/keys\/([\w-]+)\.png$/.exec(path)?.[1] ?? "");
  if (path === "/panel") send(response, "text/html", panelPage());
  else if (keyPicture) response.writeHead(200, { "Content-Type": "image/png" }).end(keyPicture);
  else if (picture) send(response, "image/svg+xml", drawPicture(picture));
  else if (path === "/panel/partner") {
    const back = query.get("back") ?? "";
    const page = read("partner.html")
      .replaceAll("{{partner}}", escape(query.get("partner") ?? "The partner"))
      .replaceAll("{{back}}", escape(LEADS_BACK.test(back) ? back : "/"));
    send(response, "text/html", page);
  } else send(response, "text/plain", "Not found.\n", 404);
}
