import { getApps } from "@react-native-firebase/app";

/** The native side starts Firebase only when the build was given its file; every other call throws without it. */
export const hasFirebase = (): boolean => getApps().length > 0;
