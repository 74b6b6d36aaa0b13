/*
 * Shows a speaker's half-length picture beside his words and the task reward. The words and the
 * caption of btnTake are empty here and come from the script; the text column runs from 258 to
 * 633, inside the sheet.
 */
import { GoldButton, Image, ink, Markup, Paper, PaperText, Popup } from '@content/kit';

export default (
  <Popup title="神秘仙人" anyWords size={[692, 480]} script="game/module/vip/VipTalkView">
    <Paper at={[18, 62, 656, 300]}>
      <Image skin="texture/icon/half/Half_2027.png" size={[280, 280]} x={-10} bottom={8} />
      <Markup id="htmlTalk" color={ink.onPaper} width={375} leading={8} at={[258, 30]} />
      <PaperText text="任务奖励：" bold color={ink.accentOnPaper} at={[258, 226]} />
      <Image skin="atlas/vip/wz_vip1.png" x={384} centerY={90} />
    </Paper>
    <GoldButton id="btnTake" centerX={0} bottom={26} />
  </Popup>
);
