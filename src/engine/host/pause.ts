/** Gives the page its turn. While it is hidden, its timers are held back for seconds and more, but not its messages. */
export function pause(): Promise<void> {
  return new Promise(resolve => {
    if (!globalThis.document?.hidden) {
      setTimeout(resolve);
      return;
    }
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(0);
  });
}
