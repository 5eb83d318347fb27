/*
 * Shows the licence texts as one long read-only string, in the native component that suits each
 * system. The string is put together when the module loads, so rendering again reuses it.
 * `LicensesScreen` imports the module lazily and takes its default export, so neither the JSON nor
 * the joining costs anything before the screen is opened.
 */
import { ScrollView, TextInput } from "react-native";

import { phone } from "@/platform/phone";
import { column } from "@/ui/screen";
import { Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import blocks from "./licenses.json";
import { toLicensesText } from "./toLicensesText";

const licenses = toLicensesText(blocks);

// An iPhone takes seconds to lay a text of this length out, unless a text field does it.
const LicensesIOS = ({ color }: { color: string }) => (
  <TextInput
    editable={false}
    multiline
    style={[column, { flex: 1, fontSize: 12, paddingVertical: 16, color }]}
    value={licenses}
  />
);

const LicensesAndroid = ({ color }: { color: string }) => (
  <ScrollView contentContainerStyle={[column, { paddingVertical: 16 }]} style={{ flex: 1 }}>
    <Caption1Text style={{ color }}>{licenses}</Caption1Text>
  </ScrollView>
);

export default function LicensesText() {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  const Body = phone.os === "ios" ? LicensesIOS : LicensesAndroid;
  return <Body color={mediumEmphasis} />;
}
