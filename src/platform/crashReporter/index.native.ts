import { makeCrashReporter } from "./reporter";

export const crashReporter = makeCrashReporter();
