/*
 * Fakes the maker's SDK in two shapes: a class whose operations return promises for the mini-game
 * runtimes, and a plain object that keeps the game's callbacks for H5. Operations that need only a
 * fixed answer are generated from lists of names, while those that log in or pay are written out.
 * Both shapes take the player from the desk, which notes each method call.
 */
import { type H5Callbacks, type H5SdkObject, type MiniGameSdkObject, SUCCESS } from '@/game/sdk/vek/api';
import { type Desk, soon } from './Desk';

/** Operations that do nothing but answer. */
function answering(answer: object, names: string): object {
  return Object.fromEntries(names.split(' ').map(name => [name, async () => answer]));
}

const ROLE_REPORTS = 'createRole initServer levelUp';

/** The class of the maker's mini-game SDK. Each runtime's has only its own operations, and its own way to say yes. */
export function fakeVekSdk(desk: Desk, runtime: 'qq' | 'wx'): new () => MiniGameSdkObject {
  const { account, onPaid } = desk.options;
  const yes = runtime === 'qq' ? { code: SUCCESS } : { errno: SUCCESS };
  const pay = async ({ payExt }: { payExt: string }) => onPaid(payExt);
  const shared = answering(yes, `setUID setSessionKey qzMsgCheck shareApp saveAppToDesktop ${ROLE_REPORTS}`);
  const own = {
    qq: {
      ...answering(yes, 'setOpendID subscribeAppMsg recentColorSign'),
      // The account is `data` itself here, but lies one level deeper in the answer of the other
      // runtime's `sLogin`.
      slogin: async () => ({ ...yes, data: account }),
      pay,
    },
    wx: {
      ...answering(yes, 'setOpenID subscribeMessage receiveReport'),
      sLogin: async () => ({ ...yes, data: { data: account } }),
      userpay: pay,
    },
  }[runtime];

  class VekSDk {
    /**
     * `declare` gives only the type; a plain field could put an undefined `init` on each instance
     * and hide the prototype's.
     */
    declare init: MiniGameSdkObject['init'];
  }
  Object.assign(VekSDk.prototype, desk.watch('VekSDk', { init: async () => yes, ...shared, ...own }));
  return VekSDk;
}

/** The maker's H5 SDK. */
export function fakeVekH5(desk: Desk): H5SdkObject {
  const { account, channel, onPaid } = desk.options;
  let game: H5Callbacks;
  return desk.watch('veksdk', {
    ...answering({}, `setUID logActive dataReport report showSVIP ${ROLE_REPORTS}`),
    init(options) {
      game = options;
      soon(() => game.initCallback({ channel }));
    },
    login: () => ({ errno: SUCCESS, data: { data: account } }),
    checkCPS: ({ callback }) => soon(() => callback(0)),
    // `game` is read during the call, so `init` must have run first, or this throws.
    showShare: () => soon(game.showShare),
    showFocus: () => soon(game.showFocus),
    desktop: soon,
    pay(order) {
      onPaid(Reflect.get(order, 'payext'));
      soon(game.pay);
    },
  } satisfies H5SdkObject);
}
