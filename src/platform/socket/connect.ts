import type { Socket, SocketHandlers } from "./contract";

export function connect(socket: WebSocket, handlers: SocketHandlers): Socket {
  socket.onopen = () => handlers.onOpen();
  socket.onmessage = ({ data }) => handlers.onMessage(String(data));
  socket.onerror = () => handlers.onError();
  socket.onclose = () => handlers.onClose();
  return { send: (text) => socket.send(text), close: () => socket.close() };
}
