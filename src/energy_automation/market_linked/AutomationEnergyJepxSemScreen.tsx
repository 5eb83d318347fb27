import { useState } from "react";
import { View } from "react-native";

import { client } from "@/api/client";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { JepxSemEstimate } from "@/model/energy";
import type { ScreenProps } from "@/navigation/params";
import { fetchAutomations, fetchSettings } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { selectAirConAppliances } from "@/store/selectors";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { JepxSemChart } from "@/tariffs/shared/market/JepxSemChart";
import { formatter } from "@/ui/charts";
import { tell } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";
import { Caption2Text, DescriptionText, SubheadlineBoldText, Title3BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import {
  ChartRoom,
  editorPage,
  ElectricityAreaLinkText,
  NotificationSwitch,
  useElectricityArea,
} from "../editing/parts";
import { useEditor } from "../editing/useEditor";
import { useEstimate } from "../editing/useEstimate";
import { useSave } from "../editing/useSave";
import { estimatedSettings } from "./semEdits";
import { type Choice, SemSheet } from "./SemSheet";
import { JepxSemActions, JepxSemTriggerView } from "./sentence";

const tellIncomplete = () =>
  tell({
    title: i18n.t("Invalid input"),
    message: i18n.t("Please fill in all fields in created actions or delete unnecessary ones."),
  });

export function AutomationEnergyJepxSemScreen({ params }: ScreenProps<"AutomationEnergyJepxSem">) {
  const homeId = params.home.id;
  const dispatch = useAppDispatch();
  const { roundRect } = useTheme().themeCellStyle;
  const area = useElectricityArea(homeId);
  const airConditioners = useAppSelector(selectAirConAppliances).appliances;
  const save = useSave({ jepx_sem: params.automationJepxSem });
  const [automation, onChange, isChanged] = useEditor(params.automationJepxSem, {
    onSave: (jepx_sem) => (jepx_sem.validate() ? save({ jepx_sem }) : tellIncomplete()),
  });
  const { estimate } = useEstimate({
    settings: estimatedSettings(automation, area),
    ask: () => client.EstimateJepxSem(homeId, automation),
    oneAtATime: true,
    isChanged,
    refresh: () => dispatch(fetchSettings()).then(() => dispatch(fetchAutomations())),
  });

  // The sheet keeps its content while it slides away.
  const [choice, setChoice] = useState<Choice>({ kind: "trigger", index: 0 });
  const [isChoosing, setIsChoosing] = useState(false);
  const choose = (kind: Choice["kind"], index = 0) => {
    setChoice({ kind, index });
    setIsChoosing(true);
  };
  const editing = { automation, airConditioners, onChange };

  return (
    <Screen contentStyle={editorPage}>
      <View style={roundRect}>
        <View style={{ padding: 16, paddingBottom: 0, gap: 12 }}>
          <JepxSemTriggerView onChoose={choose} trigger={automation.trigger} />
          <JepxSemActions {...editing} onChoose={choose} />
        </View>
        <Estimate answer={estimate} area={area} />
      </View>
      <ElectricityAreaLinkText homeId={homeId} />
      <NotificationSwitch
        note={i18n.t(
          "You will receive a notification when the conditions are met and the appliance is operated",
        )}
        onChange={(notification) => onChange(automation.with({ notification }))}
        value={automation.notification}
      />
      <SemSheet {...editing} choice={choice} isVisible={isChoosing} onClose={() => setIsChoosing(false)} />
    </Screen>
  );
}

function Estimate({ answer, area }: { answer: JepxSemEstimate | undefined; area: number }) {
  const { background } = useTheme().themeColors.surface;
  const month = Number(answer?.estimate?.month);
  return (
    <>
      <View style={{ margin: 16, marginTop: 4, gap: 8 }}>
        <View style={{ padding: 12, borderRadius: 8, backgroundColor: background }}>
          <DescriptionText style={{ lineHeight: 26 }}>
            {i18n.tt("This could save you {{day}} yen/day or approx. {{month}} yen/month.", {
              day: <Title3BoldText>{answer?.estimate?.day || "-"}</Title3BoldText>,
              month: <SubheadlineBoldText>{month ? formatter.format(month) : "-"}</SubheadlineBoldText>,
            })}
          </DescriptionText>
        </View>
        <Caption2Text tone="secondary">
          {i18n.tt("Based on Tavelo Green's past performance. For more information, click {{here}}.", {
            here: <HelpLink textElement={Caption2Text} url={URLs.SmartEcoModeEfficiencies} />,
          })}
        </Caption2Text>
      </View>
      <ChartRoom>{(width) => <JepxSemChart area={area} jepx={answer?.today} width={width} />}</ChartRoom>
    </>
  );
}
