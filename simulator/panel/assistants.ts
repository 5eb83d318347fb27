import type { ServerResponse } from "node:http";

type Page = [title: string, text: string];

const PAGES: Record<string, Page | undefined> = {
  "/api/1/go/googleassistant": [
    "Google Assistant",
    "Tavelo is linked. The homes that you chose now answer to your voice.",
  ],
  "/api/1/go/siri": ["Shortcuts", "Here you would add Tavelo's appliances and scenes to Siri."],
  "/panel/alexa": ["Amazon Alexa", "Tavelo is linked. You can close this page."],
};

const toHtml = ([title, text]: Page) => `<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <body style="color-scheme: light dark; font: 17px/1.5 system-ui, sans-serif; margin: 35vh 24px 0; text-align: center">
    <h1>${title}</h1>
    <p>${text}</p>
  </body>
</html>`;

/** Serves the voice assistants' pages that the application sends the user to. Other paths return false. */
export function answerAssistantPage(response: ServerResponse, path: string): boolean {
  const page = PAGES[path];
  if (page) response.writeHead(200, { "Content-Type": "text/html; charset=utf-8" }).end(toHtml(page));
  return page !== undefined;
}
