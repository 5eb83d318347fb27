import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { AREAS } from "@/model/values";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import type { ScreenParams, ScreenProps } from "@/navigation/params";
import { HelpLink } from "@/tariffs/shared/HelpLink";
import { AddCell } from "@/ui/buttons";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { NotLoaded, Screen } from "@/ui/screen";

import { useCatalogueOf } from "./usePlanForm";

export const EnergyPriceSettingAreaScreen = ({ params }: ScreenProps<"EnergyPriceSettingAreaScreen">) => (
  <Screen>
    <Choices
      chosenName={AREAS.find(({ value }) => value === params.initialArea)?.name}
      entries={AREAS}
      itemId="EnergyPlaceArea_Item_Cell"
      onPick={params.setArea}
    />
  </Screen>
);

export function EnergyPriceCompanyListScreen({ params }: ScreenProps<"EnergyPriceCompanyList">) {
  const load = useCatalogueOf(params);
  return (
    <Screen>
      {load.data ? (
        <Choices
          chosenName={params.retailer?.name}
          entries={load.data}
          itemId="EnergyPlaceCompany_Item_Cell"
          onPick={({ name, slug }) => params.setRetailer({ name, slug })}
        />
      ) : (
        <NotLoaded {...load} />
      )}
      <ManualSettingListFooter
        initialManualSetting={params.manualSetting ?? {}}
        setManualSetting={params.setManualSetting}
      />
    </Screen>
  );
}

export function EnergyPriceCompanyPlanListScreen({ params }: ScreenProps<"EnergyPriceCompanyPlanList">) {
  const { retailer } = params;
  const load = useCatalogueOf(params);
  return (
    <Screen>
      {load.data ? (
        <Choices
          chosenName={params.plan?.name}
          entries={load.data.find(({ slug }) => slug === retailer?.slug)?.plans ?? []}
          itemId="EnergyPlaceCompany_Plan_Cell"
          onPick={params.setPlan}
        />
      ) : (
        <NotLoaded {...load} />
      )}
      <ManualSettingListFooter
        initialManualSetting={params.manualSetting ?? { retailer_name: retailer?.name ?? "" }}
        setManualSetting={params.setManualSetting}
      />
    </Screen>
  );
}

interface ChoicesProps<Entry> {
  entries: Entry[];
  chosenName: string | undefined;
  itemId: string;
  onPick: (entry: Entry) => void;
}

function Choices<Entry extends { name: string }>({
  entries,
  chosenName,
  itemId,
  onPick,
}: ChoicesProps<Entry>) {
  const navigation = useScreenNavigation();
  const pick = (entry: Entry) => {
    if (navigation.isFocused()) onPick(entry);
    leaveOnce(navigation);
  };
  return (
    <CellGroup style={{ marginTop: 16 }}>
      {entries.map((entry, index) => (
        <ChoiceCell
          isSelected={entry.name === chosenName}
          itemId={itemId}
          key={index}
          label={entry.name}
          onPress={() => pick(entry)}
        />
      ))}
    </CellGroup>
  );
}

function ManualSettingListFooter(params: ScreenParams["EnergyPriceCustomEdit"]) {
  const navigation = useScreenNavigation();
  return (
    <CellGroup
      note={i18n.tt("For more information about manual setup, click {{here}}", {
        here: <HelpLink url={URLs.AboutElectricityChargeManualSetting} />,
      })}
      title={i18n.t("OTHER POWER COMPANY")}
    >
      <AddCell
        isInsideCellContainer={false}
        itemId="ManualSetting_SetupManually_Button"
        label={i18n.t("Set up manually")}
        onPress={() => navigation.navigate("EnergyPriceCustomEdit", params)}
      />
    </CellGroup>
  );
}
