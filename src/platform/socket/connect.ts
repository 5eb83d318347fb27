import type { Socket, SocketHandlers } from "./contract";

export function connect(socket: WebSocket, handlers: SocketHandlers): Socket {
  let isClosed = false;
  // Android ignores a close while the connection is still being made, so it is closed again once it stands.
  socket.onopen = () => (isClosed ? socket.close() : handlers.onOpen());
  socket.onmessage = ({ data }) => handlers.onMessage(String(data));
  socket.onerror = () => handlers.onError();
  socket.onclose = () => handlers.onClose();
  return {
    send: (text) => socket.send(text),
    close() {
      isClosed = true;
      socket.close();
    },
  };
}
