/*
 * Draws a picture, a greeting and a message for a home, which is either passed in or read from the
 * store. The greeting depends on the role that the signed-in user has in that home.
 */
import { useWindowDimensions, View } from "react-native";

import { HomePicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { BodyText, Title1BoldText } from "@/ui/text";
import { LightColors } from "@/ui/theme";

interface ContentProps {
  message: string;
  /** The current home unless given. */
  home?: Home;
}

// It stands on light sand in both themes.
const { primary } = LightColors.elements;

/** Welcomes the user to a home. */
export function Content({ message, home: givenHome }: ContentProps) {
  // The height places the picture. A window 844 high gives a top margin of (844 - 540) / 2 = 152,
  // while one 568 high would give 14 and gets the minimum of 34.
  const { height } = useWindowDimensions();
  const { sizeClasses, window, isDisplayedAsModal } = useSizeClasses();
  const currentHome = useAppSelector(({ account }) => account.home);
  const userId = useAppSelector(({ account }) => account.user?.id);
  const home = givenHome ?? currentHome;
  if (!home) return <View />;

  // A user who isn't found in the home's list is treated like a member who isn't the owner, and
  // gets the greeting with the home's name.
  const isOwner = home.users.find(({ id }) => id === userId)?.role === "owner";
  return (
    <View
      style={adaptiveStyle({ sizeClasses, window, isDisplayedAsModal, baseStyle: { alignItems: "center" } })}
    >
      <View style={{ marginTop: Math.max((height - 540) / 2, 34) }}>
        <HomePicture />
      </View>
      <Title1BoldText
        style={{ marginTop: 40, marginHorizontal: 32, textAlign: "center", color: primary.highEmphasis }}
      >
        {isOwner ? i18n.t("Welcome home") : i18n.t("Welcome to {{homeName}}", { homeName: home.name })}
      </Title1BoldText>
      <BodyText
        style={{ marginTop: 16, marginHorizontal: 32, textAlign: "center", color: primary.mediumEmphasis }}
      >
        {message}
      </BodyText>
    </View>
  );
}
