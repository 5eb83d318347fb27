import type { StackNavigationOptions as Options } from "@react-navigation/stack";
import type { ReactElement } from "react";

import { leaveOnce } from "@/navigation/go";
import type { Navigation } from "@/navigation/params";
import { type ButtonPlacement, HeaderTitle } from "@/ui/header/HeaderTitle";
import { BackButton, CloseButton } from "@/ui/header/iconButtons";

import type { HeaderLeft } from "./rows";

export function toLeftButton(left: HeaderLeft, navigation: Navigation) {
  if (left === "none") return null;
  if (left === "back") return <BackButton onPress={() => leaveOnce(navigation)} />;
  if (left === "close") return <CloseButton onPress={() => leaveOnce(navigation)} />;
  return left;
}

export function toTitle(
  title: string | ReactElement,
  placement: ButtonPlacement = "1Left1Right",
  lines: 1 | 2 = 1,
) {
  if (typeof title !== "string") return title;
  return title ? <HeaderTitle buttonPlacement={placement} numberOfLines={lines} title={title} /> : null;
}

/**
 * A screen sets its header parts under these separate names, because an option set under the navigator's own
 * name could never be reset to the row's value.
 */
export interface OwnHeader extends Options {
  ownTitle?: Options["headerTitle"];
  ownLeft?: Options["headerLeft"];
  ownRight?: Options["headerRight"];
  ownStyle?: Options["headerStyle"];
}

export const withOwnParts = ({ ownTitle, ownLeft, ownRight, ownStyle, ...row }: OwnHeader): Options => ({
  ...row,
  headerTitle: ownTitle ?? row.headerTitle,
  headerLeft: ownLeft ?? row.headerLeft,
  headerRight: ownRight ?? row.headerRight,
  headerStyle: ownStyle ?? row.headerStyle,
});
