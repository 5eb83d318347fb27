import { useAppSelector } from "@/store/hooks";

import { HubPicture } from "./HubPicture";
import type { HubState } from "./lights";

/** The picture shows the model that is being set up. Its colour is known once its advertising was heard. */
export function ChosenHub({ state }: { state: HubState }) {
  const model = useAppSelector(({ setup }) => setup.selectDeviceModel);
  const heard = useAppSelector(({ setup }) => setup.advertisingParsedData);
  const color = state !== "setup" && heard?.type === "ovra_blufi" ? heard.color : "white";
  return <HubPicture color={color} model={model} state={state} />;
}
