/*
 * Asks for an exchange code of at most 24 characters through `InputPopup`.
 */
import { InputPopup } from './pieces';

export default (
  <InputPopup
    id="UserExchangeCodeView"
    script="game/module/main/UserExchangeCodeScript"
    title="兑换码"
    prompt="请输入兑换码"
    maxLength={24}
    size={[600, 296]}
  />
);
