import { FlatList, StyleSheet, View } from "react-native";

import { AutomationListCell } from "@/automation/shared/list/AutomationListCell";
import { initAutomation } from "@/automation/state";
import { i18n } from "@/i18n";
import type { Automation } from "@/model/automation";
import { openIn, openScreen, useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { useListStyles } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { askForHomeLocation } from "../editor/askForHomeLocation";
import { AutomationRecipeBanner } from "../guides/AutomationRecipeBanner";

const Gap = () => <View style={{ height: 24 }} />;

export function AutomationList({ homeId }: { homeId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const stored = useAppSelector(({ account }) => account.rules.home_appliances);
  const listStyles = useListStyles();

  const open = (automation: Automation) => {
    const type = automation.triggers[0]?.type ?? "";
    const edit = () => {
      // The form fills the working copy itself, but would first render the one that was edited before.
      dispatch(initAutomation(automation));
      openIn("AutomationEdit", "AutomationUpdate", { automation });
    };
    if (type === "heatstroke_alert") navigation.navigate("AutomationHeatstrokeAlertUpdate", { automation });
    else if (!dispatch(askForHomeLocation(type, edit))) edit();
  };

  return (
    <FlatList
      {...listStyles}
      data={stored.filter(({ home }) => home === homeId)}
      initialNumToRender={5}
      ItemSeparatorComponent={Gap}
      keyExtractor={({ id }) => `automation-${id}`}
      ListFooterComponent={AutomationRecipeBanner}
      ListHeaderComponent={<Header canReorder={stored.length > 1} />}
      renderItem={({ item }) => <AutomationListCell automation={item} onPress={open} />}
      windowSize={9}
    />
  );
}

const Header = ({ canReorder }: { canReorder: boolean }) => (
  <View style={styles.header}>
    {canReorder && (
      <HeaderButton
        icon={IconName.Reorder}
        label={i18n.t("Reorder automation")}
        onPress={() => openScreen("RootStackAutomationReorder")}
      />
    )}
    <HeaderButton
      icon={IconName.Plus}
      label={i18n.t("Add")}
      onPress={() => openIn("AutomationAdd", "AutomationNew")}
    />
  </View>
);

function HeaderButton({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <Touchable aria-label={label} onPress={onPress} pressedOpacity={0.5} style={{ padding: 12 }}>
      <Icon color={highEmphasis} name={icon} size={20} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", justifyContent: "flex-end", paddingVertical: 6 },
});
