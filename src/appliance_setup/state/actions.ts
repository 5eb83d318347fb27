import { type ApplianceCreation, client } from "@/api/client";
import type { InfraredSignal } from "@/api/infraredSignal";
import type { ApplianceModel, IrApplianceType } from "@/model/appliance";
import type { Device } from "@/model/device";
import { Actions } from "@/store/action";
import { asFormStep } from "@/store/actions/failures";
import type { AppThunk, QrioLock } from "@/store/rootState";

import { applianceOnceFor } from "./registrations";

/** Starts a flow. No other action clears what the previous flow has left. */
export const init = (applianceType: string, icon: string) =>
  Actions.AddApplianceInit({ applianceType, icon });

export const initConfirmation = (name: string, placeholder = name) =>
  Actions.ConfirmApplianceInit({ name, placeholder });
export const updateConfirmation = (name: string) => Actions.ConfirmApplianceUpdate({ name });
export const checkApplianceDevice = (device: Device) => Actions.CheckApplianceDevice({ device });
export const detectSignal = (signal: InfraredSignal, device: Device) =>
  Actions.DetectSignal({ signal, device });
export const selectAppliance = (model: ApplianceModel) => Actions.SelectAppliance({ model });
export const selectApplianceIcon = (icon: string) => Actions.SelectApplianceIcon({ icon });
export const switchDetectIrApplianceType = (applianceType: string) =>
  Actions.SwitchDetectIrApplianceType({ applianceType });
export const initSelectedQrioList = (qrio_locks: QrioLock[]) => Actions.InitSelectedQrioList({ qrio_locks });
export const updateSelectedQrio = (lock: QrioLock) => Actions.UpdateSelectedQrio({ lock });

const detection =
  (request: (signal: InfraredSignal, device: Device) => Promise<ApplianceModel[]>) =>
  (signal: InfraredSignal, device: Device): AppThunk<Promise<ApplianceModel[]>> =>
  async (dispatch) => {
    const candidates = await asFormStep(request(signal, device));
    dispatch(Actions.DetectAppliance({ device, signal, candidates }));
    return candidates;
  };

export const detectAppliance = detection(async (signal, device) =>
  (await client.DetectAppliance(signal, device)).map(({ model }) => model),
);
export const detectTVAppliance = detection((signal, device) => client.DetectTVAppliance(signal, device));
export const detectLightAppliance = detection((signal, device) =>
  client.DetectLightAppliance(signal, device),
);

const modelList =
  (request: (device?: Device) => Promise<ApplianceModel[]>) => (): AppThunk => async (dispatch, getState) => {
    const models = await asFormStep(request(getState().addAppliance.device), "failed to fetch models:");
    dispatch(Actions.AirConModels({ models }));
  };

export const fetchAirconModels = modelList((device) => client.GetAirconModels(device));
export const fetchTVModels = modelList((device) => client.GetTVModels(device));
export const fetchLightModels = modelList((device) => client.GetLightModels(device));
export const fetchLightProjectorModels = modelList(() => client.GetLightProjectorModels());

export const createAppliance = (found: object, request: ApplianceCreation) => {
  const { info, device, scanResponse } = request;
  const { type: model_type, name: nickname, icon } = info;
  const body = {
    model_type,
    device: device.id,
    nickname,
    image: icon.name,
    echonetlite: scanResponse?.payload,
  };
  return applianceOnceFor(found)(body, () => client.CreateAppliance(request));
};

/** Creates the infrared appliance that the flow describes, or renames the one that it has created before. */
export const saveInfraredAppliance =
  (type: IrApplianceType, name: string): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { device, selectedModel, signal, icon, created } = getState().addAppliance;
    const model = type === "IR" ? undefined : selectedModel;
    if (!device) throw new Error("The flow has no hub");
    const isCreated =
      created?.type === type && created.deviceId === device.id && created.modelId === model?.id;
    if (isCreated && (created.name !== name || created.icon !== icon)) {
      await asFormStep(client.UpdateAppliance(created.id, name, icon));
    }
    const info = { type, name, icon: { name: icon } };
    const found = model ?? signal ?? device;
    const { id } = isCreated ? created : await dispatch(createAppliance(found, { model, device, info }));
    dispatch(
      Actions.NewApplianceCreated({
        created: { id, type, deviceId: device.id, modelId: model?.id, name, icon },
      }),
    );
    return id;
  };

export const scanZarovuRorues =
  (device: Device, integrationCode: string): AppThunk =>
  async (dispatch) => {
    dispatch(Actions.ZarovuRoruScanRequested());
    const res = await client.DeviceScanZarovuRoru(device, integrationCode);
    dispatch(Actions.InitAddZarovuRoruAppliance({ device, integrationCode, res }));
  };
