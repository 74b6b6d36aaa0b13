import type { msgBase } from '@/generated/messages';
import type { Fields } from '@/net/codec/MessageType';

/** Which fields of a player's card are asked for. */
export type PlayerFlags = Fields<msgBase.PlayerQuery>;

/** How long a field that the server told is believed. */
const FRESH_MS = 120_000;

/** The fields that remember when they were written, with what they read as before that. */
const STAMPED = {
  sid: '',
  uid: '',
  leadid: 0,
  nick: '',
  vip: 0,
  level: 0,
  power: 0,
  createTime: 0,
  logoutTime: 0,
  isOnline: false,
};
type Stamped = typeof STAMPED;

/** The card's fields that the record keeps under another name. */
const RENAMED: Readonly<Record<string, keyof PlayerInfo>> = {
  title: 'titleId',
  head: 'headId',
  serverName: 'serviceName',
};

/** The fields that a card leaves out when the player has no such thing. */
const LOOKS = [
  'wing',
  'mount',
  'spirit',
  'weaponSkin',
  'armourSkin',
  'title',
  'head',
  'pet',
  'heros',
  'superSpirit',
  'sect',
  'label',
] as const;

/** What is known of a player: the fields of the cards that the server has sent so far. */
export class PlayerInfo {
  declare sid: string;
  declare uid: string;
  /** The sex chosen at creation. */
  declare leadid: number;
  declare nick: string;
  declare vip: number;
  declare level: number;
  declare power: number;
  declare createTime: number;
  declare logoutTime: number;
  declare isOnline: boolean;

  wing?: msgBase.WingData;
  mount?: msgBase.MountData;
  spirit?: msgBase.SpiritData;
  weaponSkin?: number;
  armourSkin?: number;
  titleId?: number;
  headId?: number;
  pet?: msgBase.PetData;
  heros?: msgBase.HerosData;
  superSpirit?: msgBase.SuperSpirit;
  sect?: msgBase.SectData;
  label?: number;
  serverOpenTime = 0;
  /** The name of the player's server. */
  serviceName?: string;

  /** When each stamped field was last written, by the device's clock. */
  readonly timeStampMap = new Map<string, number>();
  readonly #stamped: Record<string, Stamped[keyof Stamped]> = { ...STAMPED };

  static {
    for (const field of Object.keys(STAMPED)) {
      Object.defineProperty(PlayerInfo.prototype, field, {
        get(this: PlayerInfo) {
          return this.#stamped[field];
        },
        set(this: PlayerInfo, value: Stamped[keyof Stamped]) {
          this.#stamped[field] = value;
          this.timeStampMap.set(field, Date.now());
        },
      });
    }
  }

  /** Takes the fields that the card carries and leaves all others as they are. */
  parse(card: Fields<msgBase.PlayerData>): this {
    for (const [field, value] of Object.entries(card)) Reflect.set(this, RENAMED[field] ?? field, value);
    return this;
  }

  /** Whether every field asked for is known, not empty and recent enough to spare a query. */
  propValid(query: PlayerFlags): boolean {
    return Object.entries(query).every(([field, asked]) => !asked || this.#isFresh(field));
  }

  /** Drops the looks that were asked for, or all: no card would ever overwrite one that was taken off. */
  forgetLooks(asked?: PlayerFlags): void {
    for (const field of LOOKS) {
      if (!asked || asked[field]) Reflect.set(this, RENAMED[field] ?? field, undefined);
    }
  }

  #isFresh(field: string): boolean {
    const written = this.timeStampMap.get(field);
    return written !== undefined && Boolean(this.#stamped[field]) && Date.now() - written < FRESH_MS;
  }
}
