export type IntentExtras = Record<string, string | string[]>;

/** Intents exist only on Android. Every operation rejects when no application can handle it. */
export interface Intents {
  sendIntent(action: string, extras: IntentExtras, data: string | undefined, flags: number): Promise<void>;
  sendIntentWithNewTask(action: string): Promise<void>;
  launchOtherApplication(packageName: string, activityName: string): Promise<void>;
  launchOtherApplicationWithScheme(uri: string): Promise<void>;
}
