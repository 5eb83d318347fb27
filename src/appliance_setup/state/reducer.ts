import "./payloads";
import type { ActionOf, AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import {
  type AddApplianceState as State,
  type DetectApplianceAndScanResponse as Candidate,
  initialAddApplianceState,
  type ZarovuRoruReport,
} from "@/store/rootState";

export const addApplianceReducer: AppReducer<State> = (state = initialAddApplianceState, action) => {
  switch (action.type) {
    case ActionType.AddApplianceInit:
      return { ...initialAddApplianceState, type: action.applianceType, icon: action.icon };
    case ActionType.ConfirmApplianceInit:
      return { ...state, confirmData: { name: action.name, placeholder: action.placeholder } };
    case ActionType.ConfirmApplianceUpdate:
      return { ...state, confirmData: { ...state.confirmData, name: action.name } };
    case ActionType.CheckApplianceDevice:
      return { ...state, device: action.device };
    case ActionType.DetectSignal:
      return { ...state, device: action.device, signal: action.signal };
    case ActionType.DetectAppliance: {
      // A new signal may come from a second appliance of the same model. A learned one still waits for its first button.
      const created = state.created?.type === "IR" ? state.created : undefined;
      return {
        ...state,
        device: action.device,
        signal: action.signal,
        candidates: action.candidates,
        created,
      };
    }
    case ActionType.AirConModels:
      return { ...state, allModels: action.models };
    case ActionType.SelectAppliance:
      return { ...state, selectedModel: action.model };
    case ActionType.SelectApplianceIcon:
      return { ...state, icon: action.icon };
    case ActionType.SwitchDetectIrApplianceType:
      return { ...state, type: action.applianceType };
    case ActionType.NewApplianceCreated:
      return { ...state, created: action.created };

    case ActionType.InitScanEchonetLiteAppliance: {
      const { elScanHubs, elScanProgress, elLeftScans } = state;
      const isSameHub = action.hubId === elScanHubs[0];
      return {
        ...state,
        detectedEchonetLiteDetectApplianceAndScanResponseList: [],
        selectedEchonetLiteDetectApplianceAndScanResponseList: [],
        elScanProgress: {},
        elScanHubs: action.hubId ? [...new Set([action.hubId, ...elScanHubs])] : [],
        elLeftScans: isSameHub ? elLeftScans : [...elLeftScans, ...Object.keys(elScanProgress)],
        elUnidentified: 0,
      };
    }
    case ActionType.IdentifyEchonetLiteAppliance:
      return { ...state, elUnidentified: state.elUnidentified + 1 };
    case ActionType.DetectEchonetLiteAppliance:
      return withDetected(
        { ...state, elUnidentified: state.elUnidentified - 1 },
        action.detectApplianceAndScanResponse,
      );
    case ActionType.SelectedEchonetLiteDetectApplianceAndScanResponseList:
      return withSelected(state, action.detectApplianceAndScanResponseList);
    case ActionType.UpdateSelectedEchonetLiteDetectApplianceAndScanResponse:
      return withEdited(state, action.detectApplianceAndScanResponse);
    case ActionType.UpdateELScanProgress: {
      const { tracking_id = "", event = "", progress = 0 } = action;
      if (state.elLeftScans.includes(tracking_id)) return state;
      return { ...state, elScanProgress: { ...state.elScanProgress, [tracking_id]: { event, progress } } };
    }

    case ActionType.ZarovuRoruScanRequested:
      return { ...state, earlyZarovuRoruReports: [] };
    case ActionType.InitAddZarovuRoruAppliance:
      return withUnits(state, action);
    case ActionType.FoundZarovuRoru:
      return withReport(state, { unit: action.device });
    case ActionType.ZarovuRoruComplete:
      return withReport(state, { errors: [] });
    case ActionType.ZarovuRoruErrors:
      return withReport(state, { errors: Array.isArray(action.errors) ? action.errors : [] });

    case ActionType.InitSelectedQrioList:
      // The flow before may have left the type of a learned appliance.
      return { ...state, type: initialAddApplianceState.type, selectedQrioList: action.qrio_locks };
    case ActionType.UpdateSelectedQrio: {
      const { lock } = action;
      const selectedQrioList = state.selectedQrioList.map((other) =>
        other.master_key.id === lock.master_key.id ? lock : other,
      );
      return { ...state, selectedQrioList };
    }
    default:
      return state;
  }
};

const isSame = (listed: Candidate, other: Candidate) => listed.detectResponse.isSame(other.detectResponse);

function withDetected(state: State, found: Candidate | undefined): State {
  const listed = state.detectedEchonetLiteDetectApplianceAndScanResponseList;
  if (!found || listed.some((other) => isSame(other, found))) return state;
  return { ...state, detectedEchonetLiteDetectApplianceAndScanResponseList: [...listed, found] };
}

const withSelected = (state: State, selected: Candidate[]): State => ({
  ...state,
  selectedEchonetLiteDetectApplianceAndScanResponseList: selected,
});

const withEdited = (state: State, edited: Candidate): State =>
  withSelected(
    state,
    state.selectedEchonetLiteDetectApplianceAndScanResponseList.map((other) =>
      isSame(other, edited) ? edited : other,
    ),
  );

function withUnits(
  state: State,
  { device, integrationCode, res }: ActionOf<"InitAddZarovuRoruAppliance">,
): State {
  // A hub that is asked once more may still be at its first scan, and reports no unit twice.
  const goesOn =
    state.device?.id === device.id &&
    state.zarovuRoruIntegrationCode === integrationCode &&
    !state.zarovuRoruComplete &&
    state.zarovuRoruErrors.length === 0;
  const reached = goesOn ? state.scanedZarovuRorues : [];
  const addressOf = (id: string) => reached.find((unit) => unit.id === id)?.bt_address ?? "";
  const listed: State = {
    ...state,
    device,
    type: "MORNIN_PLUS",
    icon: "ico_curtain",
    earlyZarovuRoruReports: undefined,
    scanedZarovuRorues: res.mornin_pluses.map((unit) => ({ ...unit, bt_address: addressOf(unit.id) })),
    zarovuRoruIntegrationCode: integrationCode,
    zarovuRoruSharingVersion: res.sharing_version,
    zarovuRoruErrors: [],
    zarovuRoruComplete: false,
  };
  return (state.earlyZarovuRoruReports ?? []).reduce(withReport, listed);
}

function withReport(state: State, report: ZarovuRoruReport): State {
  if (state.earlyZarovuRoruReports) {
    return { ...state, earlyZarovuRoruReports: [...state.earlyZarovuRoruReports, report] };
  }
  if ("errors" in report) {
    const { errors } = report;
    return errors.length > 0
      ? { ...state, zarovuRoruErrors: errors }
      : { ...state, zarovuRoruComplete: true };
  }
  const { id, bt_address } = report.unit;
  const scanedZarovuRorues = state.scanedZarovuRorues.map((unit) =>
    unit.id === id ? { ...unit, bt_address } : unit,
  );
  return { ...state, scanedZarovuRorues };
}
