import { device } from '../platform/device';
import { type HttpReply, type HttpRequest, http } from '../platform/http';
import { type PageError, page } from '../platform/page';
import { release } from '../platform/release';
import { outcomeOf } from '../platform/runtime';
import { type OpenSocket, type SocketListener, sockets } from '../platform/sockets';
import { storage } from '../platform/storage';
import type { HostApi } from './HostApi';
import { onUncaught } from './onUncaught';

/** Has a mini-game runtime serve what the game otherwise asks of a page: web, sockets, storage, device and errors. */
export function hostGame(api: HostApi): void {
  http.send = request => send(api, request);
  sockets.open = (url, listener) => openSocket(api, url, listener);
  useStorage(api);
  describeDevice(api);

  let onError: ((error: PageError) => void) | undefined;
  onUncaught(api, error => onError?.({ message: error.message, source: '', line: 0, column: 0, error }));
  page.onError = handler => {
    onError = handler;
  };
  page.showFailure = content => api.showModal({ content, showCancel: false });
  followUpdates(api);
}

/** The runtime fetches a newer package by itself, and starts it when it is told to. */
function followUpdates(api: HostApi): void {
  const updates = api.getUpdateManager?.();
  let isReady = false;
  updates?.onUpdateReady(() => {
    isReady = true;
  });
  release.isOutdated = async () => isReady;
  release.renew = () => updates?.applyUpdate();
}

async function send(api: HostApi, { url, method, headers, body }: HttpRequest): Promise<HttpReply> {
  const { statusCode, data } = await outcomeOf<{ statusCode: number; data: string }>(outcome =>
    api.request({ url, method, header: headers, data: body, dataType: 'text', ...outcome }),
  );
  return { status: statusCode, text: data };
}

function openSocket(api: HostApi, url: string, listener: SocketListener): OpenSocket {
  let hearer: SocketListener | undefined = listener;
  const socket = api.connectSocket({ url, fail: () => hearer?.onError() });
  socket.onOpen(() => hearer?.onOpen());
  socket.onError(() => hearer?.onError());
  socket.onClose(closing => hearer?.onClose(closing?.code));
  socket.onMessage(({ data }) => {
    if (typeof data !== 'string') hearer?.onMessage(new Uint8Array(data));
  });
  return {
    // The runtime sends whole buffers, and the bytes may be a part of one.
    send: bytes => socket.send({ data: bytes.slice().buffer }),
    close() {
      hearer = undefined;
      socket.close({});
    },
  };
}

function useStorage(api: HostApi): void {
  storage.get = key => {
    // A key that was never set reads as empty text.
    const value = api.getStorageSync(key);
    return typeof value === 'string' && value ? value : undefined;
  };
  storage.set = (key, value) => {
    try {
      api.setStorageSync(key, value);
    } catch (error) {
      console.warn(`could not store "${key}"`, error);
    }
  };
}

function describeDevice(api: HostApi): void {
  const { platform, screenWidth, screenHeight, pixelRatio } = api.getSystemInfoSync();
  device.isIOS = () => platform === 'ios';
  device.isAndroid = () => platform === 'android';
  device.isMobile = () => device.isIOS() || device.isAndroid();
  device.screenSize = () => ({
    width: Math.trunc(screenWidth * pixelRatio),
    height: Math.trunc(screenHeight * pixelRatio),
  });
  // The player may have set the clock, and there is no other here.
  api.onShow(() => device.onDoubt());
}
