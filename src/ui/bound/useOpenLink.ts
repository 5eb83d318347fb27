import { describeError } from "@/api/errors";
import { Linking } from "@/api/links";
import { getRouteName } from "@/navigation/getRouteName";
import { useScreenNavigation } from "@/navigation/go";
import { usePartner } from "@/store/selectors";

/** Opens a page outside the application, and counts the opening by its item. */
export function useOpenLink(): (address: string, itemId: string) => void {
  const navigation = useScreenNavigation();
  const partner = usePartner();
  return (address, itemId) => {
    const parameters = {
      SCREEN_NAME: getRouteName(navigation.getState()),
      ITEM_ID: itemId,
      PARTNER: partner,
    };
    Linking.openURL(address, parameters).catch((failure: unknown) =>
      console.log("the page can't be opened:", describeError(failure)),
    );
  };
}
