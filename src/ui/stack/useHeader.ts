import { type ReactElement, type ReactNode, useLayoutEffect } from "react";

import { useScreenNavigation } from "@/navigation/go";
import type { ButtonPlacement } from "@/ui/header/HeaderTitle";
import { type Background, colorOf } from "@/ui/screen/backgrounds";
import { useTheme } from "@/ui/theme";

import { type OwnHeader, toLeftButton, toTitle } from "./headerParts";
import type { HeaderLeft } from "./rows";

interface Header {
  title?: string | ReactElement;
  left?: HeaderLeft;
  /** `null` takes the buttons away. */
  right?: ReactNode;
  buttonPlacement?: ButtonPlacement;
  background?: Background;
}

/**
 * Sets the parts of the header that depend on the screen's state. The other parts stay as the stack's row has
 * them.
 */
export function useHeader({ title, left, right, buttonPlacement, background }: Header): void {
  const navigation = useScreenNavigation();
  const { themeColors } = useTheme();
  const backgroundColor = background && colorOf(background, themeColors);
  useLayoutEffect(() => {
    const own: OwnHeader = {
      ...(title !== undefined && { ownTitle: () => toTitle(title, buttonPlacement) }),
      ...(left !== undefined && { ownLeft: () => toLeftButton(left, navigation) }),
      ...(right !== undefined && { ownRight: () => right }),
      ...(backgroundColor && { ownStyle: { backgroundColor } }),
    };
    navigation.setOptions(own);
    return () => navigation.setOptions(Object.fromEntries(Object.keys(own).map((key) => [key, undefined])));
  }, [navigation, title, left, right, buttonPlacement, backgroundColor]);
}
