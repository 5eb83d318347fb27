import { perform } from "../recorder";
import type { Review } from "./contract";

export const review: Review = {
  isAvailable: async () => false,
  request: () => perform("review", "request"),
};
