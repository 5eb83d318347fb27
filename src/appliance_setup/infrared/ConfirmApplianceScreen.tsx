/*
 * Asks for the name of a new infrared appliance and saves it. The type, hub and model come from
 * the store, where the earlier steps of the flow put them. A learned appliance goes on to the
 * editor of its first button, while other types are created at once and lead to the Matter offer.
 */
import { IrApplianceTypeHelper } from "@/model/appliance";
import { closeFlow } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { refreshed } from "@/store/actions/failures";
import { fetchAutomations, fetchDashboard } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

import { useMatterOffer } from "../matter/useMatterOffer";
import { ConfirmApplianceView } from "../shared/confirm/ConfirmApplianceView";
import { useFlowIcon } from "../shared/confirm/NameAndIcon";
import { useCreation } from "../shared/confirm/useCreation";
import { saveInfraredAppliance, updateConfirmation } from "../state/actions";

export function ConfirmApplianceScreen({ navigation }: ScreenProps<"ConfirmAppliance">) {
  const dispatch = useAppDispatch();
  const { type, device, selectedModel } = useAppSelector(({ addAppliance }) => addAppliance);
  const icon = useFlowIcon();
  const create = useCreation();
  const prepareMatterOffer = useMatterOffer();

  const save = (name: string) => {
    // Without a hub or an infrared type, saving does nothing. The test also narrows both types for
    // the calls below.
    if (!device || !IrApplianceTypeHelper.isIrAppliance(type)) return;
    // A learned appliance is created together with its first button.
    if (type === "IR") {
      dispatch(updateConfirmation(name));
      return navigation.navigate("EditSignalButton", {});
    }
    create({
      write: () => dispatch(saveInfraredAppliance(type, name)),
      isRepeatable: true,
      // The requests run one after the other. The dashboard's is awaited without a wrapper, so its
      // failure rejects refresh and is left to the caller.
      async refresh() {
        await refreshed(dispatch(fetchAutomations()), "failed to fetch automations:");
        await dispatch(fetchDashboard());
      },
      leave: prepareMatterOffer(device, () => closeFlow(navigation)),
    });
  };

  return (
    <ConfirmApplianceView
      applianceType={type}
      initialName={icon.displayName}
      model={selectedModel}
      onSave={save}
    />
  );
}
