import { SUCCESS } from './vek/api';

/** Stands in for the maker's SDKs while the setting `mockSdk` is on: it says yes to everything. */
export class MockSdk {
  constructor(readonly account = '--mock-qqmin') {}

  async init() {
    return true;
  }

  async slogin() {
    return { code: SUCCESS, msg: 'succ', data: this.account };
  }

  async sLogin() {
    return this.login();
  }

  login() {
    return { errno: SUCCESS, msg: 'succ', data: { data: this.account } };
  }

  async setUID() {}
  async setSessionKey() {}
  async setOpendID() {}
  initServer() {}

  async pay(order: unknown) {
    console.log(order);
    return { code: SUCCESS, msg: 'succ' };
  }

  async shareApp() {
    console.log('Mock share');
  }

  async saveAppToDesktop() {
    console.log('Mock save');
  }

  async subscribeAppMsg() {
    console.log('Mock subscribe');
  }

  async qzMsgCheck() {
    return { code: SUCCESS, msg: 'succ' };
  }
}
