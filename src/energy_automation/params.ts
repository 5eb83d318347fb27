import type {
  AutomationEnergyEcoCute,
  AutomationEnergyEVCD,
  AutomationJepxSem,
  AutomationStorageBattery,
  EcoCuteHalfShift,
  JepxNotification,
} from "@/model/energyAutomation";
import type { Home } from "@/model/home";

type EndCondition = NonNullable<NonNullable<EcoCuteHalfShift["abortThreshold"]>["type"]>;

interface NotificationParams {
  selectedHomeId: string;
  /** This is called with each notification that was saved. */
  setJepxNotification?: (notification: JepxNotification) => void;
}

/** The automation may hold edits that were not saved yet. The first editor was opened with `opened`. */
interface EditedEcoCute {
  opened: AutomationEnergyEcoCute;
  automationEcoCute: AutomationEnergyEcoCute;
}

declare module "@/navigation/params" {
  interface ScreenParams {
    AutomationJepx: ScreenTarget<"AutomationEnergyJepxSem">;
    AutomationEnergyJepxSem: { home: Home; automationJepxSem: AutomationJepxSem };

    AutomationEVCD: ScreenTarget<"AutomationEnergyEVCD">;
    AutomationEnergyEVCD: { automationEVCD: AutomationEnergyEVCD };

    AutomationStorageBattery: ScreenTarget<"AutomationEnergyStorageBattery">;
    AutomationEnergyStorageBattery: { automationStorageBattery: AutomationStorageBattery };

    AutomationEcoCute: ScreenTarget<"AutomationEnergyEcoCute">;
    AutomationEnergyEcoCute: { automationEcoCute: AutomationEnergyEcoCute };
    AutomationEnergyEcoCuteAdvanced: EditedEcoCute & {
      afterSavePressed: (automation: AutomationEnergyEcoCute) => void;
    };
    AutomationEnergyEcoCuteCondition: {
      initialEndCondition: EndCondition | undefined;
      setEndCondition: (type: EndCondition) => void;
    };
    AutomationEcoCuteStep: EditedEcoCute;

    AutomationJepxNotification: ScreenTarget<"SettingsMarketNotification">;
    SettingsMarketNotification: NotificationParams;
    SettingsMarketNotificationTarget: NotificationParams & { jepxNotification: JepxNotification };
  }
}
