import { expect, test, vi } from "vitest";

import { connect } from "./connect";

test("a connection that was closed too early for the phone is closed once it stands", () => {
  const close = vi.fn();
  const phoneSocket = { close } as unknown as WebSocket;
  const handlers = { onOpen: vi.fn(), onMessage: vi.fn(), onError: vi.fn(), onClose: vi.fn() };
  connect(phoneSocket, handlers).close();
  phoneSocket.onopen?.(new Event("open"));
  expect(close).toHaveBeenCalledTimes(2);
  expect(handlers.onOpen).not.toHaveBeenCalled();
});
