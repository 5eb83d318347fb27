import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { client } from "@/api/client";
import { convertRFC3339FormatStringToDate } from "@/api/japanTime";
import { i18n } from "@/i18n";
import { aircomModeIcon, AirConParams, airconModeName } from "@/model/aircon";
import type { ApplianceAirCon, AutoSemHistory } from "@/model/appliance";
import { fetchDashboard } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, ChoiceCell, TouchableCell } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { ModalSheet, SheetScrollView } from "@/ui/sheets";
import { Caption1Text, DescriptionText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

type Verdict = NonNullable<AutoSemHistory["result"]>;

const { amber, blue, flowkit, green, monochrome, red } = CommonColors;

const VERDICTS = [
  {
    result: "comfortable",
    label: "I could have done more",
    face: IconName.MoodExcellent,
    color: green.green300,
  },
  {
    result: "acceptable",
    label: "RECENT_HISTORY_RESULT_ACCEPTABLE",
    face: IconName.MoodSatisfied,
    color: flowkit.green,
  },
  { result: "poor", label: "I couldn't resist", face: IconName.MoodDissatisfied, color: red.red300 },
] as const;

const MODE_COLORS: Record<string, string | undefined> = { warm: amber.amber300, cool: blue.blue300 };

/** The strip has a tile for each recent adjustment, which opens a sheet where the user judges it. */
export function AutoEcoHistory({ appliance }: { appliance: ApplianceAirCon }) {
  const dispatch = useAppDispatch();
  const { roundRect } = useTheme().themeCellStyle;
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const [sheet, setSheet] = useState({ id: "", isVisible: false });
  const entries = appliance.auto_sem?.recent_history ?? [];
  if (entries.length === 0) return null;

  const judged = entries.find(({ id }) => id === sheet.id);
  const close = () => setSheet({ ...sheet, isVisible: false });
  const judge = async (result: Verdict) => {
    const write = () => client.UpdateAirconAutoSemHistoryResult(sheet.id, result);
    if (result === judged?.result || (await run({ write, refresh: () => dispatch(fetchDashboard()) })))
      close();
  };

  return (
    <View style={{ marginTop: 8, gap: 8 }}>
      <Caption1Text style={{ marginHorizontal: 16 }} tone="secondary">
        {i18n.t("RECENT OPERATION HISTORY")}
      </Caption1Text>
      <ScrollView
        bounces={false}
        contentContainerStyle={{ gap: 8, paddingHorizontal: 16 }}
        decelerationRate="fast"
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -16 }}
      >
        {entries.map((entry) => (
          <TouchableCell
            itemId="AutoEco_History_Cell"
            key={entry.id}
            onPress={() => setSheet({ id: entry.id, isVisible: true })}
            style={[roundRect, styles.tile]}
          >
            <Adjustment appliance={appliance} entry={entry} />
            <View style={{ alignItems: "center" }}>
              <Face result={entry.result} />
            </View>
          </TouchableCell>
        ))}
      </ScrollView>
      <ModalSheet
        isModalVisible={sheet.isVisible && judged !== undefined}
        mobileModalHeight="60%"
        modalContainer={judged && <Feedback appliance={appliance} entry={judged} onJudge={judge} />}
        modalTitle={i18n.t("How was it?")}
        onClosePressed={close}
      />
    </View>
  );
}

function Face({ result }: { result: Verdict | undefined }) {
  const verdict = VERDICTS.find((known) => known.result === result);
  return (
    <Icon color={verdict?.color ?? green.green400} name={verdict?.face ?? IconName.MoodSatisfied} size={28} />
  );
}

interface EntryProps {
  appliance: ApplianceAirCon;
  entry: AutoSemHistory;
}

/** Shows when the air conditioner was adjusted, and to what. */
function Adjustment({ appliance, entry }: EntryProps) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const params = new AirConParams(entry.params);
  const temperature = appliance.tempWithUnit(params.settingTemp(appliance));
  return (
    <>
      <View style={styles.fact}>
        <Icon color={highEmphasis} name={IconName.Time} size={16} />
        <DescriptionText>{convertRFC3339FormatStringToDate(entry.adjusted_at)?.label}</DescriptionText>
      </View>
      <View style={styles.fact}>
        <Icon
          color={MODE_COLORS[params.mode] ?? monochrome.grey300}
          name={aircomModeIcon(params.mode)}
          size={16}
        />
        <DescriptionText>{`${airconModeName(params.mode) ?? ""} ${temperature}`}</DescriptionText>
      </View>
    </>
  );
}

const Feedback = ({ appliance, entry, onJudge }: EntryProps & { onJudge: (result: Verdict) => void }) => (
  <SheetScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 8, gap: 16 }}>
    <View style={{ flexDirection: "row", justifyContent: "center", gap: 16 }}>
      <Adjustment appliance={appliance} entry={entry} />
    </View>
    <CellGroup
      note={i18n.t(
        'If you manually change the set temperature while the control is active, it will automatically revert to "{{message}}"',
        { message: i18n.t("I couldn't resist") },
      )}
    >
      {VERDICTS.map(({ result, label }) => (
        <ChoiceCell
          isSelected={result === entry.result}
          itemId="SelectFeedback_Cell"
          key={result}
          label={i18n.t(label)}
          leftElement={<Face result={result} />}
          onPress={() => onJudge(result)}
        />
      ))}
    </CellGroup>
  </SheetScrollView>
);

const styles = StyleSheet.create({
  tile: { width: 120, height: 120, padding: 12, justifyContent: "space-between" },
  fact: { flexDirection: "row", alignItems: "center", gap: 4 },
});
