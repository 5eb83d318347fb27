import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import { getRouteName } from "@/navigation/getRouteName";
import { useScreenNavigation } from "@/navigation/go";
import { usePartner } from "@/store/selectors";

/** The returned function opens a page outside the application and logs the opening under the item's id. */
export function useOpenLink(): (address: string, itemId: string) => void {
  const navigation = useScreenNavigation();
  const partner = usePartner();
  return (address, itemId) => {
    const parameters = {
      SCREEN_NAME: getRouteName(navigation.getState()),
      ITEM_ID: itemId,
      PARTNER: partner,
    };
    Linking.openURL(address, parameters).catch(logFailure("the page can't be opened:"));
  };
}
