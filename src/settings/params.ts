export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootSettings: ScreenTarget | undefined;
    HomeLocationSettings: ScreenTarget | undefined;
    RootTutorialHomeLocation: ScreenTarget | undefined;
    RootVoiceAssistant: ScreenTarget | undefined;
    RootAlexaAppToTaveloAppLinking: ScreenTarget | undefined;
    RootZeelLinking: ScreenTarget | undefined;
    RootPelmoriaGlimmoraStartup: ScreenTarget | undefined;
  }
}
