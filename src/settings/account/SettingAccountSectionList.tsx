import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GAScreenItemID } from "@/api/analytics";
import type { Profile } from "@/api/client";
import { i18n, type TextKey } from "@/i18n";
import { USER_COUNTRIES, userCountryName } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { CellStyleButton, OutlinedButton } from "@/ui/buttons";
import { OneLineTouchableCell, SectionTitle } from "@/ui/cells";
import { TextField2 } from "@/ui/fields";
import { ChevronIcon } from "@/ui/icons";
import { calculateBottomSpace } from "@/ui/layout";
import { KeyboardAwareScrollView } from "@/ui/lists";
import { ONE_LINE_CELL_HEIGHT } from "@/ui/theme";

import { CellGroup } from "../cells/CellGroup";
import { ChoiceCell } from "../cells/ChoiceCell";

const LONGEST_NAME = 20;

interface ChoicesProps<Value extends string> {
  title: TextKey;
  items: { name: string; value: Value }[];
  selected: Value | undefined;
  itemId: string;
  onPress: (value: Value) => void;
}

const Choices = <Value extends string>({ title, items, selected, itemId, onPress }: ChoicesProps<Value>) => (
  <Section title={title}>
    {items.map(({ name, value }) => (
      <ChoiceCell
        isSelected={value === selected}
        itemId={itemId}
        key={value}
        label={name}
        onPress={() => onPress(value)}
      />
    ))}
  </Section>
);

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <>
    <SectionTitle label={i18n.t(title)} />
    <CellGroup>{children}</CellGroup>
  </>
);

interface SettingAccountSectionListProps {
  profile: Profile;
  onProfileChange: (changes: Partial<Profile>) => void;
  editEmailPressed: () => void;
  logoutPressed: () => void;
  deleteAccountPressed: () => void;
}

export function SettingAccountSectionList({
  profile,
  onProfileChange,
  editEmailPressed,
  logoutPressed,
  deleteAccountPressed,
}: SettingAccountSectionListProps) {
  const insets = useSafeAreaInsets();
  const email = useAppSelector((state) => state.auth.email);
  return (
    <KeyboardAwareScrollView
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: calculateBottomSpace(insets.bottom) }}
    >
      <Section title="NAME">
        <View style={{ height: ONE_LINE_CELL_HEIGHT, paddingHorizontal: 16 }}>
          <TextField2
            maxLength={LONGEST_NAME}
            onChangeText={(nickname) => onProfileChange({ nickname })}
            returnKeyType="done"
            textInputProps={{ "aria-label": i18n.t("NAME") }}
            value={profile.nickname ?? ""}
          />
        </View>
      </Section>
      <Section title="EMAIL">
        <OneLineTouchableCell
          itemId={GAScreenItemID.Email_Cell}
          label={email ?? ""}
          onPress={editEmailPressed}
          rightElement={<ChevronIcon />}
        />
      </Section>
      <Choices
        itemId={GAScreenItemID.UnitSelect_Item_Cell}
        items={[
          { name: i18n.t("Celsius"), value: "c" },
          { name: i18n.t("Fahrenheit"), value: "f" },
        ]}
        onPress={(temp_unit) => onProfileChange({ temp_unit })}
        selected={profile.temp_unit}
        title="UNITS OF TEMPERATURE"
      />
      <Choices
        itemId={GAScreenItemID.UnitSelect_Item_Cell}
        items={[
          { name: i18n.t("Meters"), value: "metric" },
          { name: i18n.t("Feet/Miles"), value: "imperial" },
        ]}
        onPress={(distance_unit) => onProfileChange({ distance_unit })}
        selected={profile.distance_unit}
        title="UNITS OF DISTANCE"
      />
      <Choices
        itemId={GAScreenItemID.Location_Item_Cell}
        items={USER_COUNTRIES.map((code) => ({ name: userCountryName(code), value: code }))}
        onPress={(country) => onProfileChange({ country })}
        selected={profile.country}
        title="COUNTRY"
      />
      <View style={{ marginTop: 32, gap: 16 }}>
        <CellStyleButton
          isTextCentered
          itemId={GAScreenItemID.SettingAccount_Logout_Button}
          label={i18n.t("Logout")}
          onPress={logoutPressed}
        />
        <OutlinedButton
          itemId={GAScreenItemID.SettingAccount_Delete_Button}
          label={i18n.t("Delete Account")}
          onPress={deleteAccountPressed}
          variant="danger"
        />
      </View>
    </KeyboardAwareScrollView>
  );
}
