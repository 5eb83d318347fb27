/*
 * Lets the user reach a preset's power test by choosing a manufacturer and then a model. The
 * appliance type in the store selects an entry of KINDS, which gives the action that fetches the
 * models and the test screen to open. The first list groups the models in the store by
 * manufacturer and passes the matching ones on as parameters; the second shows whatever models it
 * is given, so it also serves the candidates from the help screen.
 */
import { FlatList } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import type { IrApplianceType } from "@/model/appliance";
import { userCountryName } from "@/model/home";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { CellGroup, CellGroupRow, OneLineTouchableCell, TwoLineTouchableCell } from "@/ui/cells";
import { CheckIcon, ChevronIcon } from "@/ui/icons";
import { NotLoaded, Screen, useListStyles } from "@/ui/screen";

import {
  fetchAirconModels,
  fetchLightModels,
  fetchLightProjectorModels,
  fetchTVModels,
} from "../state/actions";

// These lists serve every kind of preset, whatever their names say.

const KINDS = {
  AC: { fetchModels: fetchAirconModels, check: "CheckAppliance" },
  TV: { fetchModels: fetchTVModels, check: "CheckTVAppliance" },
  LIGHT: { fetchModels: fetchLightModels, check: "CheckLightAppliance" },
  LIGHT_PROJECTOR: { fetchModels: fetchLightProjectorModels, check: "CheckLightProjectorAppliance" },
} as const satisfies Record<Exclude<IrApplianceType, "IR">, object>;

/**
 * IR is left out of KINDS, so the result is undefined for it; callers check this before they fetch
 * or navigate.
 */
function useKind() {
  const type = useAppSelector(({ addAppliance }) => addAppliance.type);
  return Object.hasOwn(KINDS, type) ? KINDS[type as keyof typeof KINDS] : undefined;
}

export function ListAirconManufacturerScreen({ params, navigation }: ScreenProps<"ListAirconManufacturer">) {
  const dispatch = useAppDispatch();
  const kind = useKind();
  const allModels = useAppSelector(({ addAppliance }) => addAppliance.allModels);
  // Models already in the store are not fetched again, and without a kind nothing is fetched.
  const load = useLoad(async () => {
    if (kind && allModels.length === 0) await dispatch(kind.fetchModels());
  });

  // The current model passes through unchanged, so the model list can still mark it after the
  // detour over the manufacturers.
  const open = (maker: string) =>
    navigation.navigate("ListAirconModel", {
      models: allModels.filter(({ manufacturer }) => manufacturer === maker),
      current: params?.current,
    });

  // The set drops repeated names and keeps the order of first appearance: makers A, B, A give the
  // rows A, B.
  return (
    <Screen>
      {allModels.length === 0 && <NotLoaded {...load} />}
      <CellGroup style={{ marginTop: 24 }}>
        {[...new Set(allModels.map(({ manufacturer }) => manufacturer))].map((maker) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.ListAirConSection_Item_Cell}
            key={maker}
            label={maker}
            onPress={() => open(maker)}
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

/**
 * The current model affects the icon alone: its row has the check mark but still opens the power
 * test.
 */
export function ListAirconModelScreen({
  params: { models, current },
  navigation,
}: ScreenProps<"ListAirconModel">) {
  const kind = useKind();
  const listStyles = useListStyles(24);
  return (
    <Screen scroll={false}>
      <FlatList
        {...listStyles}
        data={models}
        renderItem={({ item: model, index }) => (
          <CellGroupRow count={models.length} index={index}>
            <TwoLineTouchableCell
              description={`${model.remoteName} / ${userCountryName(model.country)}`}
              itemId={GAScreenItemID.ListAirConModel_Cell}
              label={model.name}
              onPress={() => kind && navigation.navigate(kind.check, { model })}
              rightElement={model.id === current?.id ? <CheckIcon /> : <ChevronIcon />}
            />
          </CellGroupRow>
        )}
      />
    </Screen>
  );
}
