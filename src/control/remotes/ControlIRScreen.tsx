import { i18n } from "@/i18n";
import type { ApplianceIr } from "@/model/appliance";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { ControlTitle } from "../shared/controlStack";
import { SignalGridContainer } from "./SignalGridContainer";
import { useSignalEditing } from "./useSignalEditing";

export function ControlIRScreen({ appliance }: { appliance: ApplianceIr }) {
  const { edit, buttons } = useSignalEditing(appliance);
  const { nickname } = appliance;
  const title = edit ? i18n.t("Edit {{applianceNickname}}", { applianceNickname: nickname }) : nickname;
  useHeader({ title: <ControlTitle title={title} />, left: edit ? "none" : "close", right: buttons });
  return (
    <Screen scroll={false}>
      <SignalGridContainer appliance={appliance} edit={edit} />
    </Screen>
  );
}
