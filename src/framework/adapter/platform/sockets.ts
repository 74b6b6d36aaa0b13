export interface SocketListener {
  onOpen(): void;
  onMessage(bytes: Uint8Array): void;
  onError(): void;
  /** `code` is what the other side gave as the reason, where the runtime tells it. */
  onClose(code?: number): void;
}

export interface OpenSocket {
  send(bytes: Uint8Array): void;
  /** The listener hears nothing more afterwards, not even of the closing. */
  close(): void;
}

export const sockets = {
  /** Starts opening a binary socket. Throws when the address isn't one. */
  open(url: string, listener: SocketListener): OpenSocket {
    const socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => listener.onOpen();
    socket.onerror = () => listener.onError();
    socket.onclose = ({ code }) => listener.onClose(code);
    socket.onmessage = ({ data }) => {
      if (typeof data !== 'string') listener.onMessage(new Uint8Array(data));
    };
    return {
      send: bytes => socket.send(bytes as Uint8Array<ArrayBuffer>),
      close() {
        socket.onopen = socket.onerror = socket.onclose = socket.onmessage = null;
        socket.close();
      },
    };
  },
};
