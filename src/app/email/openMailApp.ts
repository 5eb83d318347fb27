import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import { i18n } from "@/i18n";
import { GlobalNav } from "@/navigation/globalNav";
import { Alert } from "@/platform/alert";
import { links } from "@/platform/links";
import { mail } from "@/platform/mail";
import { phone } from "@/platform/phone";
import { selectPartner } from "@/store/selectors";
import { store } from "@/store/store";

const IPHONE_APPS = [
  { name: "Gmail", url: "googlegmail://" },
  { name: "Outlook", url: "ms-outlook://" },
  { name: "Mail", url: "message://" },
];

export type MailAppLink = "LoginEmailAppLink" | "CreateAccountEmailAppLink";

const logUnopened = logFailure("the mail application did not open:");

async function findApps(): Promise<typeof IPHONE_APPS> {
  const found = await Promise.all(IPHONE_APPS.map(({ url }) => links.canOpenURL(url).catch(() => false)));
  return IPHONE_APPS.filter((_, index) => found[index]);
}

const openApp = (url: string, link?: MailAppLink): Promise<void> =>
  link
    ? Linking.openURL(url, {
        SCREEN_NAME: GlobalNav.getCurrentRouteName(),
        ITEM_ID: link,
        PARTNER: selectPartner(store.getState()),
      })
    : links.openURL(url);

/**
 * iOS cannot open a default mail application, so the user chooses one. The choice is logged if `link` is
 * given.
 */
export async function openMailApp(link?: MailAppLink): Promise<void> {
  if (phone.os === "android") return mail.openMailer().catch(logUnopened);
  const apps = await findApps();
  if (!apps.length) return;
  const question = i18n.t("Open Email in");
  Alert.alert(link ? question : "", link ? undefined : question, [
    ...apps.map(({ name, url }) => ({
      text: name,
      onPress: () => void openApp(url, link).catch(logUnopened),
    })),
    { text: i18n.t("Cancel"), style: "cancel" },
  ]);
}
