import { connect } from "./connect";
import type { OpenSocket } from "./contract";

export type { Socket, SocketHandlers } from "./contract";

/** A page cannot set request headers; the token travels in the list of subprotocols. */
export const openSocket: OpenSocket = (url, accessToken, handlers) =>
  connect(new WebSocket(url, ["tavelo", accessToken]), handlers);
