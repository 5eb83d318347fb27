import { logFailure } from "@/api/errors";

/** Some failed loads are only logged, because the screen can keep showing what it has. */
export const logFetchFailure = logFailure("the energy data was not fetched:");
