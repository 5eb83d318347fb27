import { i18n } from "@/i18n";
import type { ApplianceIr } from "@/model/appliance";

import { SignalGridContainer } from "./SignalGridContainer";
import { useRemoteHeader, useSignalEditing } from "./useRemoteHeader";

export function ControlIRScreen({ appliance }: { appliance: ApplianceIr }) {
  const { edit, buttons } = useSignalEditing(appliance);
  const title = edit
    ? i18n.t("Edit {{applianceNickname}}", { applianceNickname: appliance.nickname })
    : undefined;
  useRemoteHeader({ title, canClose: !edit, buttons });
  return <SignalGridContainer appliance={appliance} edit={edit} />;
}
