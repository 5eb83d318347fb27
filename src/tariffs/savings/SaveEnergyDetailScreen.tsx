import { useState } from "react";
import { View } from "react-native";

import { client } from "@/api/client";
import { i18n } from "@/i18n";
import { dayjs } from "@/i18n/dates";
import type { MonthlySavedCost } from "@/model/energy";
import { clock } from "@/platform/clock";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { toYen, yyyymmFormat } from "@/tariffs/shared/cards/savedAmounts";
import { useLoad } from "@/ui/bound";
import { TouchableButton } from "@/ui/buttons";
import { CellGroup, TwoLineCell } from "@/ui/cells";
import { ApplianceIconView, Icon, IconName } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { BodyBoldText, BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { SavedAmountCard } from "./SavedAmountCard";

const monthAfter = (month: Date, count: number) => new Date(month.getFullYear(), month.getMonth() + count);
const keyOf = (month: Date) => dayjs(month).format("YYYYMM");

export function SaveEnergyDetailScreen() {
  const homeId = useAppSelector(({ account }) => account.home?.id);
  return homeId ? <SaveEnergyDetailView homeId={homeId} key={homeId} /> : null;
}

/** Each month is fetched once. The month before the shown one is prefetched, back to when the first hub came. */
function useSaveEnergyDetail(homeId: string) {
  const oldestHub = useAppSelector((state) =>
    Math.min(...getAccountDashboard(state).devices.map(({ createdAt }) => createdAt.getTime())),
  );
  const [month, setMonth] = useState(() => monthAfter(new Date(clock.now()), 0));
  const [costs, setCosts] = useState<Record<string, MonthlySavedCost | undefined>>({});

  const fetchMonth = async (key: string) => {
    if (costs[key]) return;
    const cost = await client.GetMonthlySaveAcEnergySavedCost(homeId, key);
    setCosts((known) => ({ ...known, [key]: cost }));
  };
  const wanted = oldestHub < month.getTime() ? [month, monthAfter(month, -1)] : [month];
  useLoad(() => Promise.all(wanted.map(keyOf).map(fetchMonth)), { key: keyOf(month), overlay: "late" });

  const stepBy = (count: number) => {
    const other = monthAfter(month, count);
    return costs[keyOf(other)] && (() => setMonth(other));
  };
  return { month, cost: costs[keyOf(month)], onPrevPressed: stepBy(-1), onNextPressed: stepBy(1) };
}

function SaveEnergyDetailView({ homeId }: { homeId: string }) {
  const { month, cost, onPrevPressed, onNextPressed } = useSaveEnergyDetail(homeId);
  return (
    <Screen>
      <View style={{ flexDirection: "row", alignItems: "center", marginVertical: 10, marginHorizontal: 8 }}>
        <PrevNextButton onPress={onPrevPressed} />
        <BodyText style={{ flex: 1, textAlign: "center" }}>{yyyymmFormat(month)}</BodyText>
        <PrevNextButton isNext onPress={onNextPressed} />
      </View>
      <SavedAmountCard amount={cost?.saved_cost ?? 0} month={month} remark={i18n.t("you have saved.")} />
      <CellGroup title={i18n.t("BREAK DOWN")}>
        {cost?.appliance_saved_costs?.map(({ appliance, triggered_count, saved_cost }, index) => (
          <TwoLineCell
            description={i18n.t("Activated {{count}} times", { count: triggered_count })}
            key={index}
            label={appliance.nickname}
            leftElement={<ApplianceIconView name={appliance.image} size={32} />}
            rightElement={<BodyBoldText>{`¥${toYen(saved_cost)}`}</BodyBoldText>}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

function PrevNextButton({ isNext, onPress }: { isNext?: boolean; onPress?: () => void }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TouchableButton
      accessibilityLabel={i18n.t(isNext ? "Next" : "Back")}
      disabled={!onPress}
      hitSlop={8}
      onPress={onPress}
      style={[{ padding: 16 }, isNext && { transform: [{ rotate: "180deg" }] }]}
    >
      <Icon color={onPress ? primary.highEmphasis : primary.disabled} name={IconName.Arrow} size={13} />
    </TouchableButton>
  );
}
