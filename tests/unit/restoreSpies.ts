import { afterAll, vi } from "vitest";

// The next file of this worker gets the same modules.
afterAll(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});
