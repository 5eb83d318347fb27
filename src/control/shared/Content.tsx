import { StyleSheet, useWindowDimensions } from "react-native";

import { HomePicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { isOwnedBy } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { ScreenPicture } from "@/ui/screen";
import { BodyText, Title1BoldText } from "@/ui/text";

interface ContentProps {
  message: string;
  /** The current home is used unless another is given. */
  home?: Home;
}

/** Welcomes the user to a home. It stands directly in a `Screen` of sand. */
export function Content({ message, home: givenHome }: ContentProps) {
  const { height } = useWindowDimensions();
  const currentHome = useAppSelector(({ account }) => account.home);
  const userId = useAppSelector(({ account }) => account.user?.id);
  const home = givenHome ?? currentHome;
  if (!home) return null;

  const isOwner = isOwnedBy(home, userId);
  return (
    <>
      <ScreenPicture
        height={210}
        minHeight={0}
        style={{ marginTop: Math.max((height - 540) / 2, 34) }}
        width={280}
      >
        <HomePicture />
      </ScreenPicture>
      <Title1BoldText role="heading" style={[styles.text, { marginTop: 40 }]}>
        {isOwner ? i18n.t("Welcome home") : i18n.t("Welcome to {{homeName}}", { homeName: home.name })}
      </Title1BoldText>
      <BodyText style={[styles.text, { marginTop: 16 }]} tone="secondary">
        {message}
      </BodyText>
    </>
  );
}

const styles = StyleSheet.create({ text: { marginHorizontal: 32, textAlign: "center" } });
