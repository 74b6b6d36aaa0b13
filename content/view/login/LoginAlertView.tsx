/*
 * A dimmed question with a cancel and a confirm button. It has no close button, so those two are
 * the ways out that it offers.
 */
import { DarkButton, GoldButton, Paper, PaperText, Popup } from '@content/kit';
import { Dimmed } from './pieces';

export default (
  <Dimmed script="game/login/script/LoginAlertViewScript">
    <Popup title="提示" close={false} size={[560, 360]}>
      <Paper inset={[60, 22, 116, 22]}>
        <PaperText id="labelDes" fontSize={26} inset={20} wrap leading={8} align="center" valign="middle" />
      </Paper>
      <DarkButton id="btnCancel" caption="取消" centerX={-116} bottom={26} />
      <GoldButton id="btnOk" caption="确定" centerX={116} bottom={26} />
    </Popup>
  </Dimmed>
);
