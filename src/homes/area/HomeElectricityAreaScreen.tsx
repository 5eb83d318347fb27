import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { AREAS } from "@/model/values";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";
import { Caption1Text } from "@/ui/text";

import { updateHomeArea } from "../state";

export function HomeElectricityAreaScreen({ params, navigation }: ScreenProps<"HomeElectricityArea">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  // No area has the value 0.
  const { copy, change, isChanged, mustSave, onto } = useEditedCopy({ area: params.selectedArea ?? 0 });

  const save = () => {
    if (!mustSave) return leaveOnce(navigation);
    void run({ write: () => dispatch(updateHomeArea(params.homeId, onto().area)), leave: true });
  };
  useHeader({ title: i18n.t("Area"), right: <SaveButton onPress={save} /> });
  useLeaveQuestion(isChanged);

  return (
    <Screen>
      <Caption1Text style={{ margin: 16 }} tone="secondary">
        {i18n.t(
          "Select the area where your home is located. This value will be used to calculate your electricity charges and amount of electricity saved.",
        )}
      </Caption1Text>
      <CellGroup>
        {AREAS.map(({ name, value }) => (
          <ChoiceCell
            disabled={value === copy.area}
            isSelected={value === copy.area}
            itemId={GAScreenItemID.Home_ElectricityArea_Cell}
            key={value}
            label={name}
            onPress={() => change({ area: value })}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}
