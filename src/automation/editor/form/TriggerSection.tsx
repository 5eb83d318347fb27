import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { ActionCell } from "@/automation/shared/actions/ActionCell";
import { AutomationIconView } from "@/automation/shared/automationIcons";
import { LocationWarningCaptionText } from "@/automation/shared/conditions";
import { removeAutomationTrigger } from "@/automation/state";
import { i18n } from "@/i18n";
import { concernsUser } from "@/model/automation";
import {
  type AutomationTrigger,
  automationTriggerPause,
  automationTriggerTypeName,
  isGeofenceTrigger,
  isHomeLocationTriggerType,
} from "@/model/automationTrigger";
import type { User } from "@/model/home";
import { useScreenNavigation } from "@/navigation/go";
import { phone } from "@/platform/phone";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import {
  androidLocationMessage,
  checkUseLocationEnabledThenRequestAndroidLocationPermission,
} from "@/store/permissions";
import { getCountry, getHomeLocationAccess } from "@/store/selectors";
import { AddCell } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { Caption1Text } from "@/ui/text";
import { TWO_LINE_CELL_HEIGHT } from "@/ui/theme";

import { RemovalTitle } from "./formParts";

/** A place that other members' phones watch can be edited without the location of this one. */
const needsLocation = (trigger: AutomationTrigger, user: Partial<User> | undefined) =>
  isGeofenceTrigger(trigger) && concernsUser({ triggers: [trigger] }, user);

async function mayEdit(trigger: AutomationTrigger, user: Partial<User> | undefined): Promise<boolean> {
  if (phone.os !== "android" || !needsLocation(trigger, user)) return true;
  const answer = await checkUseLocationEnabledThenRequestAndroidLocationPermission(
    androidLocationMessage(),
    getCountry(user),
  );
  return answer === "granted";
}

interface TriggerSectionProps {
  trigger?: AutomationTrigger;
  homeId?: string;
  isShared: boolean;
}

export function TriggerSection({ trigger, homeId, isShared }: TriggerSectionProps) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const user = useAppSelector(({ account }) => account.user);
  const home = useAppSelector(({ account }) => getHomeLocationAccess(account, homeId).home);
  const [isRemoving, setIsRemoving] = useState(false);
  const pause = !isShared && trigger && automationTriggerPause(trigger.type);

  const remove = () => {
    dispatch(removeAutomationTrigger());
    setIsRemoving(false);
  };
  const edit = async (edited: AutomationTrigger) => {
    if ((await mayEdit(edited, user)) && navigation.isFocused())
      navigation.navigate("AutomationTriggerEditWrap", { triggerType: edited.type });
  };

  return (
    <View>
      <RemovalTitle
        isEmpty={!trigger}
        isRemoving={isRemoving}
        labels={["Edit trigger", "Exit trigger editing"]}
        onChange={setIsRemoving}
        title="TRIGGER"
      />
      <CellGroup>
        {trigger ? (
          <ActionCell
            description={trigger.name(user ?? {}, home)}
            isEdited={isRemoving}
            isNextScreenHaveMoreThanOneAction
            itemId={
              GAScreenItemID[isShared ? "AutomationShared_TriggerType_Cell" : "Automation_TriggerType_Cell"]
            }
            label={automationTriggerTypeName(trigger.type)}
            leftElement={<AutomationIconView name={trigger.type} />}
            onPress={isRemoving ? remove : () => edit(trigger)}
          />
        ) : (
          <AddCell
            style={{ height: TWO_LINE_CELL_HEIGHT }}
            itemId={
              GAScreenItemID[isShared ? "AutomationShared_AddTrigger_Button" : "Automation_AddTrigger_Button"]
            }
            label={i18n.t("Add trigger")}
            onPress={() => navigation.navigate("AutomationTriggers")}
          />
        )}
      </CellGroup>
      {trigger && needsLocation(trigger, user) && (
        <LocationWarningCaptionText
          homeId={homeId}
          homeLocationRequired={isHomeLocationTriggerType(trigger.type)}
        />
      )}
      {pause && (
        <Caption1Text style={{ marginTop: 8, marginHorizontal: 16 }} tone="secondary">
          {i18n.t("Once the condition is met, it will not be activated for {{interval}} {{unit}}.", {
            interval: pause.interval,
            unit: i18n.t(pause.unit),
          })}
        </Caption1Text>
      )}
    </View>
  );
}
