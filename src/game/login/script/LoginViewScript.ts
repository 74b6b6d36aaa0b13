import { LocalStorageKey } from '@/core/const/login';
import { Button, node, Script, TextInput } from '@/engine';
import { storage } from '@/framework/adapter/platform/storage';
import { GameManager } from '@/game/GameManager';
import { LoginLogic } from '@/services/login/LoginLogic';

/** The account form. It remembers the account; the password goes to the gate and is forgotten. */
export class LoginViewScript extends Script {
  inputAccount = node(TextInput);
  inputPassword = node(TextInput);
  btnLogin = node(Button);

  override onEnable(): void {
    this.inputAccount.text = storedAccount();
    this.onClick(this.btnLogin, this.#send);
    this.listen(this.inputAccount, 'enter', () => this.inputPassword.focus());
    this.listen(this.inputPassword, 'enter', this.#send);
  }

  async #send(): Promise<void> {
    if (this.btnLogin.disabled) return;
    const account = this.inputAccount.text;
    const password = this.inputPassword.text;
    if (!account || !password) {
      console.log('The account or the password is empty');
      return;
    }
    this.inputPassword.blur();
    storage.set(LocalStorageKey.AccountJson, JSON.stringify({ account }));
    const login = LoginLogic.getInstance();
    if (account !== login.userInfo.openId) login.forgetAccount();
    // The next screen may take a while to arrive; this one is usable again only when the gate has refused.
    this.btnLogin.greyedOut = true;
    await GameManager.start(account, { password }).finally(() => this.#allowNextTry());
  }

  #allowNextTry(): void {
    if (this.destroyed) return;
    this.inputPassword.text = '';
    this.btnLogin.greyedOut = false;
  }
}

function storedAccount(): string {
  try {
    const { account } = JSON.parse(storage.get(LocalStorageKey.AccountJson) ?? '{}');
    return typeof account === 'string' ? account : '';
  } catch {
    return '';
  }
}
