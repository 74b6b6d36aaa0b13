/*
 * The login form, with account, password and one button, in a popup that can't be closed, between
 * the logo and the health note.
 */
import { Field, GoldButton, ink, Note, Popup, Screen, Text } from '@content/kit';
import { Foreground, HealthyNote, Logo } from './pieces';

/**
 * The popup's middle lies at 639 + 402 = 1041 of Foreground, so it ends at 1214 and leaves 22
 * above the health note.
 */
export default (
  <Screen script="game/login/script/LoginViewScript">
    <Foreground>
      <Logo />
      <Popup title="游戏登录" close={false} size={[540, 346]} centerY={402}>
        <Text text="账号" bold color={ink.heading} at={[44, 74]} />
        <Field id="inputAccount" prompt="请输入账号" maxLength={32} at={[112, 58, 384, 62]} />
        <Text text="密码" bold color={ink.heading} at={[44, 146]} />
        <Field id="inputPassword" prompt="请输入密码" password maxLength={64} at={[112, 130, 384, 62]} />
        <Note text="login.registerHint" centerX={0} y={202} />
        <GoldButton id="btnLogin" plate="l" caption="登 录" centerX={0} y={238} />
      </Popup>
      <HealthyNote />
    </Foreground>
  </Screen>
);
