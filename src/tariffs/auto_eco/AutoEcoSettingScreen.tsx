import { useEffect } from "react";
import { View } from "react-native";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { ApplianceAirCon } from "@/model/appliance";
import { AREAS } from "@/model/values";
import { leaveOnce, leaveUnasked, openIn, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { selectAirConAppliance, useIsOwner } from "@/store/selectors";
import { toYen } from "@/tariffs/shared/cards/savedAmounts";
import { useRequest } from "@/ui/bound";
import { CellGroup, SwitchCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { ApplianceIconView } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { Caption1Text, DescriptionText, InlineLinkText } from "@/ui/text";

import { SavedAmountCard } from "../savings/SavedAmountCard";
import { AutoEcoHistory } from "./AutoEcoHistory";
import { AutoEcoLevel } from "./AutoEcoLevel";

export function AutoEcoSettingScreen({ params, navigation }: ScreenProps<"AutoEcoSetting">) {
  const appliance = useAppSelector((state) => selectAirConAppliance(state, params.appliance.id).appliance);
  const isGone = !appliance;
  useEffect(() => {
    if (isGone) leaveUnasked(() => leaveOnce(navigation));
  }, [isGone, navigation]);
  return appliance && <AutoEcoSettingView appliance={appliance} />;
}

const settingOf = ({ auto_sem }: ApplianceAirCon) => ({
  enable: auto_sem?.enable ?? false,
  level: auto_sem?.level ?? 2,
  notification: auto_sem?.notification ?? "never",
});

function AutoEcoSettingView({ appliance }: { appliance: ApplianceAirCon }) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const stored = appliance.auto_sem;
  const { copy, change, isChanged, mustSave, onto } = useEditedCopy(settingOf(appliance));
  const { enable, level, notification } = copy;
  useLeaveQuestion(isChanged);

  const save = () => {
    if (!mustSave) return leaveOnce(navigation);
    void run({
      write: () =>
        dispatch(
          onNewest(fetchDashboard, (state) => () => {
            const newest = onto(settingOf(selectAirConAppliance(state, appliance.id).appliance ?? appliance));
            return client.UpdateAirconAutoSem(appliance.id, newest.enable, newest.level, newest.notification);
          }),
        ),
      refresh: () => dispatch(fetchDashboard()),
      leave: true,
    });
  };
  useHeader({ right: <SaveButton onPress={save} /> });

  return (
    <Screen contentStyle={{ paddingTop: 12, gap: 12 }}>
      {!enable && (
        <DescriptionText style={{ marginHorizontal: 16 }} tone="secondary">
          {i18n.t(
            "Auto Eco function learns your AC operating time according to your desired energy saving style and saves power comfortably.\nWhy not reduce unnecessary power consumption while living comfortably?",
          )}
        </DescriptionText>
      )}
      {enable && stored?.recent_history && <AutoEcoResult appliance={appliance} />}
      <CellGroup>
        <SwitchCell
          label={i18n.t("Auto Eco function")}
          leftElement={<ApplianceIconView name={appliance.image} size={24} />}
          onValueChange={(isOn) => change({ enable: isOn })}
          value={enable}
        />
        {enable && (
          <AutoEcoLevel
            applianceId={appliance.id}
            level={level}
            onUpdateLevel={(chosen) => change({ level: chosen })}
          />
        )}
      </CellGroup>
      {enable && (
        <CellGroup>
          <SwitchCell
            label={i18n.t("Notification")}
            onValueChange={(isOn) => change({ notification: isOn ? "always" : "never" })}
            value={notification === "always"}
          />
        </CellGroup>
      )}
    </Screen>
  );
}

function AutoEcoResult({ appliance }: { appliance: ApplianceAirCon }) {
  const home = useAppSelector(({ account }) => account.home);
  const area = AREAS.find(({ value }) => value === home?.area);
  const isOwner = useIsOwner(home?.id);
  const openAreas = () => {
    if (!home) return;
    if (isOwner)
      openIn("RootHomeElectricityArea", "HomeElectricityArea", { homeId: home.id, selectedArea: home.area });
    else tell(i18n.t("Please ask owner to change this area."));
  };
  return (
    <View style={{ gap: 8 }}>
      <SavedAmountCard
        amount={appliance.auto_sem?.current_month_saved_cost}
        remark={i18n.t("you have saved. (yesterday was {{yesterday_saved_cost}}yen)", {
          yesterday_saved_cost: toYen(appliance.auto_sem?.yesterday_saved_cost),
        })}
      />
      {area && (
        <Caption1Text style={{ marginHorizontal: 16 }} tone="secondary">
          {i18n.tt("* The current selected area is {{area}}", {
            area: (
              <InlineLinkText onPress={openAreas} textElement={Caption1Text}>
                {area.name}
              </InlineLinkText>
            ),
          })}
        </Caption1Text>
      )}
      <AutoEcoHistory appliance={appliance} />
    </View>
  );
}
