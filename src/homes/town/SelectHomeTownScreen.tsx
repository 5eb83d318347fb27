import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import type { WeatherPoint } from "@/api/client";
import { closeStack } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { updateHomeTown } from "@/store/actions/editing";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { SaveButton } from "@/ui/header";
import { useLeaveQuestion } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

export function SelectHomeTownScreen({
  params: { home, locations },
  navigation,
}: ScreenProps<"SelectHomeTown">) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const [chosen, setChosen] = useState<WeatherPoint>();
  const selectedId = (chosen ?? home.town)?.id;

  const save = () => {
    if (!chosen) return;
    void run({
      write: () => dispatch(updateHomeTown(home, chosen, true)),
      // The guide and the prefectures close, too.
      leave: () => closeStack(navigation),
    });
  };
  // Choosing the estimated town confirms it, so that can be saved though it changes nothing here.
  useHeader({ right: <SaveButton disabled={!chosen} onPress={save} /> });
  useLeaveQuestion(selectedId !== home.town?.id);

  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        {locations.map((point) => (
          <ChoiceCell
            isSelected={point.id === selectedId}
            itemId={GAScreenItemID.Town_Item_Cell}
            key={point.id}
            label={point.name}
            onPress={() => setChosen(point)}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}
