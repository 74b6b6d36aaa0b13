/*
 * Asks the player to confirm an amount of ingots, with a tick to skip the question for the rest of
 * the day. It has no close button, so the player answers through cancel or OK.
 */
import { CheckBox, DarkButton, GoldButton, Paper, PaperText, Popup } from '@content/kit';
import { Ingots } from './pieces';

export default (
  <Popup title="提示" close={false} script="game/module/market/MarketTips">
    <Paper at={[24, 62, 552, 196]}>
      <PaperText
        id="labelQuestion"
        fontSize={26}
        at={[24, 20, 504, 96]}
        align="center"
        valign="middle"
        wrap
      />
      <Ingots id="labelMoney" fontSize={34} left={0} right={0} y={124} justify="center" />
    </Paper>
    <CheckBox id="tick" caption="今日不再提示" centerX={0} y={274} />
    <DarkButton id="btnCancel" caption="取消" x={88} bottom={28} />
    <GoldButton id="btnOk" caption="确定" right={88} bottom={28} />
  </Popup>
);
