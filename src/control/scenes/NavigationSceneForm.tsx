import { StackActions, useNavigation } from "@react-navigation/native";
import type { StackNavigationProp } from "@react-navigation/stack";
import { useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { describeError } from "@/api/errors";
import { isEditableType } from "@/automation/shared/editors";
import { deleteScene } from "@/control/state";
import { i18n } from "@/i18n";
import { type ApplianceBase, type ApplianceGroupBase, isActionableAppliance } from "@/model/appliance";
import type { Scene, SceneAction } from "@/model/scene";
import { Alert } from "@/platform/alert";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { FormScope, useForm } from "@/store/form";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { filterActionableAppliances, getAccountDashboard } from "@/store/selectors";
import { adaptiveStyle, calculateBottomSpace, useSizeClasses } from "@/ui/layout";
import { KeyboardAwareScrollView } from "@/ui/lists";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import { SceneEditForm } from "./SceneEditForm";
import { sceneForm, toFormValues, validateScene } from "./sceneForm";
import { createSceneSaver } from "./sceneSaver";
import { SCENE_EDITORS, type SceneScreens } from "./sceneScreens";

interface NavigationSceneFormProps {
  /** The stored scene; absent for a new one. */
  scene?: Scene;
  appliances?: (ApplianceBase | ApplianceGroupBase)[];
}

const isActionable = (one: ApplianceBase | ApplianceGroupBase): one is ApplianceBase =>
  isActionableAppliance(one.type);

/** The scene form, from which the screens above it are opened. */
export function NavigationSceneForm({ scene, appliances: given = [] }: NavigationSceneFormProps) {
  const navigation = useNavigation<StackNavigationProp<SceneScreens>>();
  const { background } = useTheme().themeColors.surface;
  const { bottom } = useSafeAreaInsets();
  const sizes = useSizeClasses();
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  const handedOver = given.filter(isActionable);
  const appliances = handedOver.length > 0 ? handedOver : filterActionableAppliances(controls);
  const closeStack = useCloseStack();
  const { scope, isSubmitting } = useSceneForm(scene, closeStack);
  const { isDeleting, askRemoval } = useRemoval(closeStack);

  const onActionPressed = (index: number, action: SceneAction, appliance: ApplianceBase) => {
    if (isEditableType(appliance.type))
      navigation.navigate(SCENE_EDITORS[appliance.type], { appliance, selected: { index, action } });
  };

  return (
    <>
      <LoadingOverlay visible={isSubmitting || isDeleting} />
      <KeyboardAwareScrollView
        contentContainerStyle={[
          adaptiveStyle({ ...sizes, baseStyle: undefined, compactStyle: { paddingHorizontal: 16 } }),
          { paddingBottom: calculateBottomSpace(bottom) },
        ]}
        style={{ backgroundColor: background }}
      >
        <FormScope scope={scope}>
          <SceneEditForm
            appliances={appliances}
            onActionPressed={onActionPressed}
            onAddAppliancePressed={() => navigation.navigate("SceneAppliancesList", { appliances })}
            onIntervalLevelPressed={() => navigation.navigate("SceneIntervalLevelList")}
            onRemovePressed={scene && (() => askRemoval(scene))}
          />
        </FormScope>
      </KeyboardAwareScrollView>
    </>
  );
}

/** Takes the sheet away with all its screens, a tutorial beneath the form included, whatever has come in front of it. */
function useCloseStack() {
  const sheet = useNavigation().getParent();
  return () => sheet?.dispatch({ ...StackActions.pop(), target: sheet.getState().key });
}

function useSceneForm(scene: Scene | undefined, onSaved: () => void) {
  const dispatch = useAppDispatch();
  const [save] = useState(createSceneSaver);
  const [initialValues] = useState(() => toFormValues(scene));
  return useForm(sceneForm, {
    initialValues,
    validate: validateScene,
    onSubmit: (values) => dispatch(save(values)),
    onSubmitSuccess: onSaved,
    onSubmitFail: (_, failure) => {
      if (!failure) return;
      const message = failure instanceof Error ? failure.message : "";
      Alert.alert(message || i18n.t("Network Error"), "", [{ text: i18n.t("OK") }]);
    },
  });
}

function useRemoval(onRemoved: () => void) {
  const dispatch = useAppDispatch();
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = async (scene: Scene) => {
    setIsDeleting(true);
    try {
      await dispatch(deleteScene(scene));
      voiceShortcuts
        .deleteScene(scene)
        .catch((error: unknown) =>
          console.log("the scene's voice shortcut was not deleted:", describeError(error)),
        );
      onRemoved();
    } catch (error) {
      showAPIAlert(error);
    }
    setIsDeleting(false);
  };
  const askRemoval = (scene: Scene) =>
    Alert.alert("", i18n.t("Delete {{name}}?", { name: scene.name }), [
      { text: i18n.t("Cancel"), style: "cancel" },
      { text: i18n.t("Yes, delete"), style: "destructive", onPress: () => void remove(scene) },
    ]);
  return { isDeleting, askRemoval };
}
