import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";
import { CellGroup, FieldCell } from "@/ui/cells";
import { Screen, ScreenPicture } from "@/ui/screen";
import { BodyText } from "@/ui/text";

import { createHomeOnce } from "../state";
import { MyHome } from "./MyHome";

export function CreateHomeScreen() {
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest();
  const [create] = useState(createHomeOnce);
  const [name, setName] = useState("");
  return (
    <Screen
      footer={
        <Button
          disabled={busy || !name}
          itemId={GAScreenItemID.CreateHome_Button}
          label={i18n.t("Create Home")}
          onPress={() => void run({ write: () => dispatch(create(name)), leave: true })}
        />
      }
    >
      <BodyText style={{ marginVertical: 24, marginHorizontal: 16 }} tone="secondary">
        {i18n.t("Set up a home for your new Ovra. Once you set up a home, you can set up a new Ovra.")}
      </BodyText>
      <ScreenPicture height={160} width={260}>
        <MyHome />
      </ScreenPicture>
      <CellGroup
        note={i18n.t("A home can house multiple Ovras. You can add more homes from the setting page.")}
        title={i18n.t("HOME NAME")}
      >
        <FieldCell
          aria-label={i18n.t("HOME NAME")}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={20}
          onChangeText={setName}
          placeholder={i18n.t("Your home name")}
          textContentType="name"
          value={name}
        />
      </CellGroup>
    </Screen>
  );
}
