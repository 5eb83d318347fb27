import type { StackNavigationOptions } from "@react-navigation/stack";

import { getView } from "@/ui/cells/EmptyView";
import { DarkColors, LightColors } from "@/ui/theme";

import { BackButton, CloseButton } from "./iconButtons";

/** The header that every screen of a stack starts from; screens lay their title and buttons over it. */
export function getNavigationOptions(
  theme: string,
  options?: { backgroundColor?: string },
): StackNavigationOptions {
  const { elements, surface } = theme === "light" ? LightColors : DarkColors;
  return {
    // Else a page longer than the window scrolls its header away in a browser.
    cardStyle: { flex: 1 },
    headerShadowVisible: false,
    // Without this the stack draws a back button of its own.
    headerLeft: () => null,
    // The text and icon buttons of the right side bring 12 of their own, so that all of them end 16 from the edge.
    headerLeftContainerStyle: { paddingLeft: 16 },
    headerRightContainerStyle: { paddingRight: 4 },
    headerStyle: { backgroundColor: options?.backgroundColor || surface.default },
    headerTintColor: elements.primary.highEmphasis,
    headerTitleAlign: "center",
    headerTitle: "",
  };
}

/** They do nothing when pressed: a screen puts its working button there when it is first shown. */
export const getPlaceHolderBackButton = () => <BackButton />;
export const getPlaceHolderCloseButton = () => <CloseButton />;

export const getNavigationDefaultsHeaders = (kind?: string) => ({
  headerLeft: kind === "BackButton" ? getPlaceHolderBackButton : getPlaceHolderCloseButton,
  headerRight: getView,
});
