export type TutorialType = "appliance" | "home_location" | "automation" | "scene" | "smart_meter";

declare module "@/navigation/params" {
  interface ScreenParams {
    SetupRoot: ScreenTarget<"LoginEmailSent" | "CreateAccountEmailSent"> | undefined;
    Welcome: undefined;
    Login: undefined;
    Agreements: undefined;
    LoginEmailSent: { email?: string; token?: string } | undefined;
    CreateAccount: undefined;
    CreateAccountEmailSent: { email?: string } | undefined;
    UpdateEmail: undefined;
    UpdateEmailSent: { email?: string } | undefined;

    BottomTabControl: undefined;
    BottomTabDiscover: undefined;
    Discover: undefined;
    DiscoverNews: undefined;
    RootSetupChecklist: undefined;
    SetupChecklist: undefined;
    SetupTutorial: { tutorialType: TutorialType };
    InAppHelp: { title: string; description: string; onDismissPressed?: () => void };
    RootServerMessage: undefined;
    ServerMessage: undefined;
  }
}
