export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootIntroduceAirConAutomation: ScreenTarget | undefined;
    RootAddAutomation: ScreenTarget | undefined;
    RootTutorialAutomation: ScreenTarget | undefined;
    RootStackAutomationReorder: ScreenTarget | undefined;
    RootAutomationSharedLanding: ScreenTarget | undefined;
    InvalidLink: ScreenTarget | undefined;
    AutomationAdd: ScreenTarget | undefined;
    AutomationEdit: ScreenTarget | undefined;
    AutomationTutorial: ScreenTarget | undefined;
    AutomationSuggested: ScreenTarget | undefined;
    AutomationEVCD: ScreenTarget | undefined;
    AutomationEcoCute: ScreenTarget | undefined;
    AutomationStorageBattery: ScreenTarget | undefined;
    AutomationJepx: ScreenTarget | undefined;
    AutomationJepxNotification: ScreenTarget | undefined;
  }
}
