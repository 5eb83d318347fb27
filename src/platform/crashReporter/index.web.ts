import { record } from "../recorder";
import { makeCrashReporter } from "./reporter";

export const crashReporter = makeCrashReporter((report) => record("crashReporter", report.level, report));
