export type IntentExtras = Record<string, string | string[]>;

/** Android only. Every operation fails when the system finds nobody to serve it. */
export interface Intents {
  sendIntent(action: string, extras: IntentExtras, data: string | undefined, flags: number): Promise<void>;
  sendIntentWithNewTask(action: string): Promise<void>;
  launchOtherApplication(packageName: string, activityName: string): Promise<void>;
  launchOtherApplicationWithScheme(uri: string): Promise<void>;
}
