import { perform } from "../recorder";
import type { Mail } from "./contract";

export const mail: Mail = { openMailer: () => perform("mail", "openMailer") };
