import { StyleSheet, View } from "react-native";

import { OpenBoxPicture, ServerTroublePicture } from "@/assets/pictures";
import { i18n } from "@/i18n";
import { OutlinedButton } from "@/ui/buttons/CellStyleButton";
import { guardLastTap } from "@/ui/press";
import { BodyText } from "@/ui/text/texts";

import { Screen } from "./Screen";
import { Spinner } from "./Spinner";

interface NoticeProps {
  text: string;
  /** With this, the notice is about something that loading again can bring. */
  onReload?: () => void;
}

/** Says in one sentence why there is nothing to see. */
export function Notice({ text, onReload }: NoticeProps) {
  const reload = () => {
    // What loads takes the button's place.
    guardLastTap();
    onReload?.();
  };
  return (
    <View style={styles.notice}>
      {onReload ? <ServerTroublePicture width={120} height={75} /> : <OpenBoxPicture />}
      <BodyText style={styles.text}>{text}</BodyText>
      {onReload && <OutlinedButton label={i18n.t("Reload")} onPress={reload} style={styles.button} />}
    </View>
  );
}

interface Load {
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => Promise<void>;
}

/** Stands in for content that `useLoad` is loading, could not load, or has found to be empty. */
export function NotLoaded({ isLoading, hasFailed, reload }: Load) {
  if (isLoading) return <Spinner />;
  if (!hasFailed) return <Notice text={i18n.t("There is nothing here yet.")} />;
  return <Notice onReload={() => void reload()} text={i18n.t("This couldn't be loaded.")} />;
}

/** Some screens have nothing at all to show until their load has succeeded. */
export const NotLoadedScreen = (load: Load) => (
  <Screen>
    <NotLoaded {...load} />
  </Screen>
);

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 16 },
  text: { maxWidth: 320, textAlign: "center" },
  button: { minWidth: 200 },
});
