import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useRequest } from "@/ui/bound";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

import { PrefectureNames } from "./prefectures";

export function SelectPrefectureScreen({
  params: { home },
  navigation,
}: ScreenProps<"SelectHomeTownPrefecture">) {
  const { run } = useRequest();
  const openTowns = (prefectureCode: number) =>
    void run({
      write: () => client.GetWeatherPointsByPrefecture(prefectureCode),
      leave: (locations) => navigation.navigate("SelectHomeTown", { home, prefectureCode, locations }),
    });
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        {PrefectureNames.map(({ code, name }) => (
          <OneLineTouchableCell
            itemId={GAScreenItemID.Prefecture_Item_Cell}
            key={code}
            label={i18n.t(name)}
            onPress={() => openTowns(code)}
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}
