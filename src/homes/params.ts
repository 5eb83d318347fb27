export {};

declare module "@/navigation/params" {
  interface ScreenParams {
    RootJoinHome: ScreenTarget | undefined;
  }
}
