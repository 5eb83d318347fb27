import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import type { Profile } from "@/api/client";
import { i18n, type TextKey } from "@/i18n";
import { USER_COUNTRIES, userCountryName } from "@/model/home";
import { useAppSelector } from "@/store/hooks";
import { CellStyleButton, OutlinedButton } from "@/ui/buttons";
import { CellGroup, ChoiceCell, FieldCell, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

interface ChoicesProps<Value extends string> {
  title: TextKey;
  items: { name: string; value: Value }[];
  selected: Value | undefined;
  itemId: string;
  onPress: (value: Value) => void;
}

const Choices = <Value extends string>({ title, items, selected, itemId, onPress }: ChoicesProps<Value>) => (
  <CellGroup title={i18n.t(title)}>
    {items.map(({ name, value }) => (
      <ChoiceCell
        isSelected={value === selected}
        itemId={itemId}
        key={value}
        label={name}
        onPress={() => onPress(value)}
      />
    ))}
  </CellGroup>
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
  const email = useAppSelector((state) => state.auth.email);
  return (
    <Screen>
      <CellGroup title={i18n.t("NAME")}>
        <FieldCell
          aria-label={i18n.t("NAME")}
          maxLength={20}
          onChangeText={(nickname) => onProfileChange({ nickname })}
          value={profile.nickname ?? ""}
        />
      </CellGroup>
      <CellGroup title={i18n.t("EMAIL")}>
        <OneLineTouchableCell
          itemId={GAScreenItemID.Email_Cell}
          label={email ?? ""}
          onPress={editEmailPressed}
          rightElement={<ChevronIcon />}
        />
      </CellGroup>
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
    </Screen>
  );
}
