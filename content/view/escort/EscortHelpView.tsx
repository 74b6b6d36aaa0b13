/*
 * Shows a message and the goods that can be won back, with a button to send it to the sect.
 */
import { GoldButton, Heading, ink, Markup, Paper, Popup } from '@content/kit';
import { escortScript, Load } from './parts';

/**
 * Load keeps its default cell of 84, so it is 3 * 84 + 24 = 276 wide.
 */
export default (
  <Popup title="求助" size={[560, 480]} script={escortScript('EscortHelp')}>
    <Paper at={[20, 62, 520, 140]}>
      <Markup id="htmlTxt" color={ink.onPaper} size={[443, 120]} centered valign="middle" />
    </Paper>
    <Heading text="求助者可夺回" at={[30, 218]} width={500} />
    <Load centerX={0} y={268} />
    <GoldButton id="btnSend" caption="发送到宗门" width={230} centerX={0} bottom={28} />
  </Popup>
);
