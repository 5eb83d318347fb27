import { useRef, useState } from "react";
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
import { NotLoaded, Screen } from "@/ui/screen";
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
  const [current] = useState(() => monthAfter(new Date(clock.now()), 0));
  const [month, setMonth] = useState(current);
  const [costs, setCosts] = useState<Record<string, MonthlySavedCost | undefined>>({});

  const fetches = useRef<Record<string, Promise<void> | undefined>>({});

  const request = async (key: string) => {
    try {
      const cost = await client.GetMonthlySaveAcEnergySavedCost(homeId, key);
      setCosts((known) => ({ ...known, [key]: cost }));
    } catch (failure) {
      fetches.current[key] = undefined;
      throw failure;
    }
  };
  const fetchMonth = (key: string) => (fetches.current[key] ??= request(key));
  const hasEarlier = oldestHub < month.getTime();
  const wanted = hasEarlier ? [month, monthAfter(month, -1)] : [month];
  const load = useLoad(() => Promise.all(wanted.map(keyOf).map(fetchMonth)), { key: keyOf(month) });

  const stepBy = (count: number) => () => setMonth(monthAfter(month, count));
  return {
    month,
    cost: costs[keyOf(month)],
    load,
    onPrevPressed: hasEarlier ? stepBy(-1) : undefined,
    onNextPressed: month < current ? stepBy(1) : undefined,
  };
}

function SaveEnergyDetailView({ homeId }: { homeId: string }) {
  const { month, cost, load, onPrevPressed, onNextPressed } = useSaveEnergyDetail(homeId);
  return (
    <Screen>
      <View style={{ flexDirection: "row", alignItems: "center", marginVertical: 10, marginHorizontal: 8 }}>
        <PrevNextButton onPress={onPrevPressed} />
        <BodyText style={{ flex: 1, textAlign: "center" }}>{yyyymmFormat(month)}</BodyText>
        <PrevNextButton isNext onPress={onNextPressed} />
      </View>
      {cost ? <MonthView cost={cost} month={month} /> : <NotLoaded {...load} />}
    </Screen>
  );
}

const MonthView = ({ cost, month }: { cost: MonthlySavedCost; month: Date }) => (
  <>
    <SavedAmountCard amount={cost.saved_cost} month={month} remark={i18n.t("you have saved.")} />
    <CellGroup title={i18n.t("BREAK DOWN")}>
      {cost.appliance_saved_costs?.map(({ appliance, triggered_count, saved_cost }, index) => (
        <TwoLineCell
          description={i18n.t("Activated {{count}} times", { count: triggered_count })}
          key={index}
          label={appliance.nickname}
          leftElement={<ApplianceIconView name={appliance.image} size={32} />}
          rightElement={<BodyBoldText>{`¥${toYen(saved_cost)}`}</BodyBoldText>}
        />
      ))}
    </CellGroup>
  </>
);

function PrevNextButton({ isNext, onPress }: { isNext?: boolean; onPress?: () => void }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TouchableButton
      accessibilityLabel={i18n.t(isNext ? "Next" : "Previous")}
      disabled={!onPress}
      hitSlop={8}
      onPress={onPress}
      style={[{ padding: 16 }, isNext && { transform: [{ rotate: "180deg" }] }]}
    >
      <Icon color={onPress ? primary.highEmphasis : primary.disabled} name={IconName.Arrow} size={13} />
    </TouchableButton>
  );
}
