import type { Home } from "@/model/home";
import type { SelectedTheme } from "@/store/rootState";

declare module "@/navigation/params" {
  interface ScreenParams {
    RootSettings: ScreenTarget | undefined;
    HomeLocationSettings: ScreenTarget | undefined;
    RootTutorialHomeLocation: ScreenTarget | undefined;
    RootVoiceAssistant: ScreenTarget | undefined;
    RootAlexaAppToTaveloAppLinking: ScreenTarget | undefined;
    RootZeelLinking: ScreenTarget | undefined;
    RootPelmoriaGlimmoraStartup: ScreenTarget | undefined;

    Settings: undefined;
    Licenses: undefined;
    SettingsAccount: undefined;
    ConfirmDeleteAccount: undefined;
    Theme: { originalSelectedTheme: SelectedTheme };
    HomeSetting: { home: Home };
    CreateHome: undefined;
    SelectAlexaHomes: undefined;
    SelectGoogleHomes: undefined;
    SelectAppleSiri: undefined;
  }
}
