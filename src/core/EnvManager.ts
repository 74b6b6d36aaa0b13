import { page } from '@/framework/adapter/platform/page';
import { type LangType, OsType } from './const/platform';

/** The settings of a deployment. Every one is optional; a platform adapter declares those of its own SDK. */
export interface Settings {
  platform: string;
  /** "dev" switches on `device`, `testItemID` and `testRMB`. */
  env: string;
  device: keyof typeof OsType;
  lang: LangType;
  version: string;
  mockSdk: boolean;
  /** Where the launch service is, when not at the page's own origin. */
  launchUrl: string;
  /** Where the gate is. */
  centerUrl: string;
  /** Where a mini-game finds the resources that its package doesn't hold. */
  basePath: string;
  /** Shared with the game server, for the handshake. */
  connectKey: string;
  /** The code file that a page with only the entry package loads later. */
  mainJs: string;
  initBgRes: string;
  loadingBgRes: string;
  shareList: { title: string; imgUrl: string }[];
  getPayUrl: string;
  /** Whether WeChat's players may pay on iOS. */
  rechargeable: boolean;
  testItemID: string;
  testRMB: number;
  debugID: string;
  debugSecret: string;
  debugChannel: string;
  blockChat: boolean;
  /** The WeChat official account of the customer service. */
  serviceAccount: string;
}

/** The settings: what the page gives wins over "env.json", and that over the launch reply. Lives as long as the page. */
export class EnvManager {
  static #instance?: EnvManager;

  static getInstance(): EnvManager {
    EnvManager.#instance ??= new EnvManager();
    return EnvManager.#instance;
  }

  #jsonData: Partial<Settings> = {};

  /** Adds the keys that aren't known yet. */
  parseJson(settings: Partial<Settings>): void {
    this.#jsonData = { ...settings, ...this.#jsonData };
  }

  /** A page value of false, 0 or empty text hides nothing. */
  get<Key extends keyof Settings>(key: Key): Settings[Key] | undefined {
    const ofPage = page.global('gEnv') as Partial<Settings> | undefined;
    return ofPage?.[key] || this.#jsonData[key];
  }

  /** Only the page can switch it on. */
  get debug(): boolean {
    return Boolean(page.global('gEnv')?.debug);
  }

  get publishDate() {
    return page.global('gDate');
  }

  get env(): string {
    return this.get('env') || 'product';
  }

  get device(): OsType | undefined {
    const name = this.get('device');
    return name && OsType[name];
  }

  get mockSdk(): boolean {
    return this.get('mockSdk') ?? false;
  }

  get platform() {
    return this.get('platform');
  }

  get lang() {
    return this.get('lang');
  }

  get version() {
    return this.get('version');
  }

  get centerUrl() {
    return this.get('centerUrl');
  }

  get basePath() {
    return this.get('basePath');
  }

  get initBgRes() {
    return this.get('initBgRes');
  }

  get loadingBgRes() {
    return this.get('loadingBgRes');
  }

  get shareList() {
    return this.get('shareList');
  }

  get getPayUrl() {
    return this.get('getPayUrl');
  }

  get testItemID() {
    return this.get('testItemID');
  }

  get testRMB() {
    return this.get('testRMB');
  }

  get debugID() {
    return this.get('debugID');
  }

  get debugSecret() {
    return this.get('debugSecret');
  }

  get debugChannel() {
    return this.get('debugChannel');
  }

  get blockChat() {
    return this.get('blockChat');
  }
}
