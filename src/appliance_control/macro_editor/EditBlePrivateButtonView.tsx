/*
 * Draws the form for a macro button: a preview, fields for name, icon and address, and the buttons
 * to test and save. It keeps no state: values come in as props, and each change goes out through a
 * callback and returns as a new prop. Checks are left to the caller, apart from the length limits
 * of the fields and the test button, which is disabled without an address.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { URLs } from "@/api/links";
import { settings } from "@/api/settings";
import { i18n } from "@/i18n";
import { Button, LinkTextWithIcon } from "@/ui/buttons";
import { CellGroup, FieldCell, OneLineCell, TouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { type SignalIcon, SignalIconView } from "@/ui/icons/signals";
import { Screen } from "@/ui/screen";
import { Caption1Text, DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface Props {
  /**
   * This may be empty while the user types. The preview then shows a space, which keeps the
   * caption's line from collapsing.
   */
  name: string;
  icon: SignalIcon;
  /**
   * The field takes 1040 characters, a little more than the 1024 that `toRawAddress` accepts, so
   * an address slightly too long gets a message instead of being cut off unnoticed.
   */
  address: string;
  onNameChanged: (name: string) => void;
  onAddressChanged: (address: string) => void;
  /**
   * The icon is chosen elsewhere, and the choice comes back through `icon`.
   */
  onSelectIconPressed: () => void;
  onTestPressed: () => void;
  /**
   * Unlike the test button, this one stays enabled with an empty name or address, so the caller
   * must handle both.
   */
  onSavePressed: () => void;
}

/**
 * The rest pattern gathers the callbacks in `on`, apart from the three values.
 */
export function EditBlePrivateButtonView({ name, icon, address, ...on }: Props) {
  const { surface } = useTheme().themeColors;
  return (
    <Screen>
      <View style={styles.preview}>
        <View style={[styles.circle, { backgroundColor: surface.default }]}>
          <SignalIconView name={icon.name} size={32} />
        </View>
        <Caption1Text tone="secondary">{name || " "}</Caption1Text>
      </View>

      <CellGroup title={i18n.t("NAME")}>
        <FieldCell
          aria-label={i18n.t("NAME")}
          maxLength={20}
          onChangeText={on.onNameChanged}
          placeholder={i18n.t("Button")}
          value={name}
        />
      </CellGroup>
      <CellGroup title={i18n.t("ICON")}>
        <TouchableCell aria-label={i18n.t("Select Icon")} onPress={on.onSelectIconPressed}>
          <OneLineCell
            leftElement={<SignalIconView name={icon.name} size={24} />}
            rightElement={<ChevronIcon />}
          />
        </TouchableCell>
      </CellGroup>
      <CellGroup title={i18n.t("PUBLIC GITHUB URL")}>
        <FieldCell
          aria-label={i18n.t("PUBLIC GITHUB URL")}
          autoCapitalize="none"
          autoCorrect={false}
          inputMode="url"
          maxLength={1040}
          onChangeText={on.onAddressChanged}
          placeholder={`${settings.hosts.macroPages}/...`}
          value={address}
        />
      </CellGroup>

      <View style={styles.footer}>
        <Button
          disabled={address === ""}
          itemId={GAScreenItemID.BlePrivate_TestRun_Button}
          label={i18n.t("Test Run")}
          onPress={on.onTestPressed}
          outlined
        />
        <Button
          itemId={GAScreenItemID.BlePrivate_Save_Button}
          label={i18n.t("Save")}
          onPress={on.onSavePressed}
        />
        <View style={{ alignItems: "center" }}>
          <LinkTextWithIcon
            jaURL={URLs.HowToUseBleMacro}
            text={i18n.t("How to use Tavelo Ovra's Device Extension Macro")}
            TextComponent={DescriptionText}
          />
        </View>
      </View>
    </Screen>
  );
}

/**
 * The circle's radius is half its side. The footer takes the height left over and keeps its
 * content at the lower end.
 */
const styles = StyleSheet.create({
  preview: { alignItems: "center", gap: 4, marginTop: 32 },
  circle: { width: 64, height: 64, borderRadius: 32, alignItems: "center", justifyContent: "center" },
  footer: { flexGrow: 1, justifyContent: "flex-end", gap: 20, marginTop: 24 },
});
