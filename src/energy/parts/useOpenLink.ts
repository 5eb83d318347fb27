import { describeError } from "@/api/errors";
import { Linking } from "@/api/links";
import { getRouteName } from "@/navigation/getRouteName";
import { useScreenNavigation } from "@/navigation/go";
import { usePartner } from "@/store/selectors";

/** Opens a page outside the application, and counts that under the item's id. */
export function useOpenLink(itemId: string) {
  const navigation = useScreenNavigation();
  const partner = usePartner();
  return (address: string): void => {
    const parameters = {
      SCREEN_NAME: getRouteName(navigation.getState()),
      ITEM_ID: itemId,
      PARTNER: partner,
    };
    Linking.openURL(address, parameters).catch((failure: unknown) =>
      console.log("the link can't be opened:", describeError(failure)),
    );
  };
}
