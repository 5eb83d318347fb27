import type { MyNativeHttpsClientModule } from "./contract";

export type { MyNativeHttpsClientModule };

/** A browser judges certificates by itself. */
export const hubHttps: MyNativeHttpsClientModule | undefined = undefined;
