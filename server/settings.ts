/** What may differ from one installation of the local world to the next. */
export interface Settings {
  /** The connection constant that client and world share for the handshake. */
  connectKey: string;
  /** Opens the prepared accounts, which have the GM right; without it they stay shut. */
  preparedPassword: string | undefined;
  /** The address to listen on. */
  host: string;
  /** Believes any platform login and any word of a payment, as the fake platforms of development need it. */
  trustsPlatforms?: boolean;
  /** Delivers every order after a moment, without money. */
  creditsOrders?: boolean;
}

export const DEVELOPMENT_SETTINGS = {
  connectKey: '5d0c7be1a94f4e28b36a81d7c2f09e4b6a13d875',
  preparedPassword: 'vantreth',
  host: '127.0.0.1',
} as const satisfies Settings;

/** Whether only this machine can reach what listens on that address. */
export function isPrivate(host: string): boolean {
  return ['127.0.0.1', '::1', 'localhost'].includes(host);
}

/** Reads CONNECT_KEY, PREPARED_PASSWORD and HOST. */
export function readSettings(env: Record<string, string | undefined> = process.env): Settings {
  const host = env.HOST || DEVELOPMENT_SETTINGS.host;
  // Everybody knows the development password, so it holds only while no other machine can reach the world.
  return {
    host,
    connectKey: env.CONNECT_KEY || DEVELOPMENT_SETTINGS.connectKey,
    preparedPassword:
      env.PREPARED_PASSWORD || (isPrivate(host) ? DEVELOPMENT_SETTINGS.preparedPassword : undefined),
  };
}

/** The client's "env.json" for a page that plays against this world. */
export function localEnv(settings: Settings, origin: string): object {
  return {
    centerUrl: `${origin}/`,
    launchUrl: origin,
    connectKey: settings.connectKey,
    serviceAccount: 'vantreth',
    gmPhrase: '/gm',
    initBgRes: 'bg_login.jpg',
    loadingBgRes: 'bg_loading.jpg',
  };
}
