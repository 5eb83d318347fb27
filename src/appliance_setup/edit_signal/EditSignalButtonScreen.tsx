import { StackActions } from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { updateSignal } from "@/store/actions/editing";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { createForm, type FormErrors, FormScope, useForm } from "@/store/form";
import { useAppDispatch } from "@/store/hooks";
import { TextField } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellSeparator, OneLineTouchableCell } from "@/ui/cells";
import { ApplianceIcons, ChevronIcon, getApplianceIcon } from "@/ui/icons";
import { getSignalIcon, SignalIconView } from "@/ui/icons/signals";
import { adaptiveStyle, calculateBottomSpace, useSizeClasses } from "@/ui/layout";
import { KeyboardAwareScrollView } from "@/ui/lists";
import { LoadingOverlay } from "@/ui/sheets";
import { BodyText } from "@/ui/text";
import { ONE_LINE_CELL_HEIGHT, useTheme } from "@/ui/theme";

import type { SignalScreens } from "./signalScreens";

const signalForm = createForm<{ name: string }>("editSignalButton");

const knownApplianceIcon = (image?: string): string => {
  const name = getApplianceIcon(image)?.name;
  return name && name !== "ico_unknown" ? name : ApplianceIcons.ico_other.name;
};

const defaultSignalIcon = (applianceIcon: string): string =>
  applianceIcon === "ico_tv" ? "ico_io" : "ico_on";

export function EditSignalButtonScreen({
  navigation,
  route,
}: StackScreenProps<SignalScreens, "EditSignalButton">) {
  const { signal, appliance } = route.params.editSignal;
  const applianceIconName = knownApplianceIcon(appliance.image);
  const dispatch = useAppDispatch();
  const sizes = useSizeClasses();
  const { bottom } = useSafeAreaInsets();
  const { background } = useTheme().themeColors.surface;
  const [icon, setIcon] = useState<string>(signal.image || defaultSignalIcon(applianceIconName));

  const closeStack = () => {
    const root = navigation.getParent();
    root?.dispatch({ ...StackActions.pop(), target: root.getState().key });
  };
  const { values, isSubmitting, scope } = useForm(signalForm, {
    initialValues: { name: signal.name ?? "" },
    validate: ({ name }): FormErrors => (name ? {} : { name: "required" }),
    onSubmit: ({ name }) => dispatch(updateSignal(signal.id ?? "", name, icon)),
    onSubmitSuccess: closeStack,
    onSubmitFail: (_, failure) => {
      if (failure) showAPIAlert(failure);
    },
  });

  const chooseIcon = () =>
    navigation.navigate("SelectSignalIconService", {
      applianceType: appliance.type,
      applianceIconName,
      selectedIcon: getSignalIcon(icon),
      onSelectIcon: ({ name }) => setIcon(name),
    });

  return (
    <View style={{ flex: 1, backgroundColor: background }}>
      <LoadingOverlay visible={isSubmitting} />
      <View style={adaptiveStyle({ ...sizes, ...page })}>
        <KeyboardAwareScrollView>
          <FormScope scope={scope}>
            <SignalForm icon={icon} name={values.name} onIconPressed={chooseIcon} />
          </FormScope>
        </KeyboardAwareScrollView>
        <View style={{ marginTop: 16, marginBottom: calculateBottomSpace(bottom) }}>
          <Button
            disabled={isSubmitting}
            itemId={GAScreenItemID.SignalButton_Save_Button}
            label={i18n.t("Save")}
            onPress={() => void dispatch(signalForm.submit())}
          />
        </View>
      </View>
    </View>
  );
}

interface SignalFormProps {
  icon: string;
  name: string;
  onIconPressed: () => void;
}

function SignalForm({ icon, name, onIconPressed }: SignalFormProps) {
  const { themeCellStyle, themeColors } = useTheme();
  return (
    <>
      <View style={styles.preview}>
        <View style={[styles.tile, { backgroundColor: themeColors.surface.card.default }]}>
          <SignalIconView name={icon} size={47} />
        </View>
        <BodyText
          numberOfLines={2}
          style={{ textAlign: "center", color: themeColors.elements.primary.highEmphasis }}
        >
          {name}
        </BodyText>
      </View>
      <View style={themeCellStyle.roundRect}>
        <OneLineTouchableCell
          itemId={GAScreenItemID.SignalButton_FormIcon_Cell}
          label={i18n.t("Icon")}
          onPress={onIconPressed}
          rightElement={<ChevronIcon />}
        />
        <CellSeparator />
        <View style={{ height: ONE_LINE_CELL_HEIGHT }}>
          <TextField label={i18n.t("Name")} name="name" placeholder={i18n.t("Button")} returnKeyType="next" />
        </View>
      </View>
    </>
  );
}

const page = { baseStyle: { flex: 1 }, compactStyle: { marginHorizontal: 16 } };

const styles = StyleSheet.create({
  preview: { alignItems: "center", gap: 12, marginVertical: 32 },
  tile: { width: 94, height: 94, borderRadius: 47, alignItems: "center", justifyContent: "center" },
});
