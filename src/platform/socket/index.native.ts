import { connect } from "./connect";
import type { OpenSocket } from "./contract";

export type { Socket, SocketHandlers } from "./contract";

/** React Native's WebSocket accepts request headers, which the standard type doesn't declare. */
const PhoneWebSocket = WebSocket as unknown as new (
  url: string,
  protocols: undefined,
  options: { headers: Record<string, string> },
) => WebSocket;

export const openSocket: OpenSocket = (url, accessToken, handlers) =>
  connect(new PhoneWebSocket(url, undefined, { headers: { "X-Access-Token": accessToken } }), handlers);
