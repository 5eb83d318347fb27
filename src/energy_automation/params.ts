export {};

declare module "@/navigation/params" {
  interface ScreenParams {}
}
