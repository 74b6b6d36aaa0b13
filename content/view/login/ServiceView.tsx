/*
 * A popup with the customer service account, two ways to reach it and a word to tap for copying.
 */
import { HBox, ink, Paper, PaperText, Popup } from '@content/kit';
import { Dimmed } from './pieces';

/**
 * Joined by line breaks into one text, so a third way would need more room above the account at
 * 200.
 */
const WAYS = [
  '方法一：复制下方的账号，在微信中搜索并关注。',
  '方法二：截图保存客服号的二维码，用微信扫一扫。',
];

export default (
  <Dimmed script="game/login/script/ServiceScript">
    <Popup title="微信客服" size={[640, 380]}>
      <Paper inset={[60, 22, 24, 22]}>
        <PaperText text="关注客服号" fontSize={30} bold centerX={0} y={26} />
        <PaperText text={WAYS.join('\n')} fontSize={22} leading={14} at={[44, 92]} />
        <HBox gap={28} align="center" centerX={0} y={200}>
          <PaperText id="labAccount" fontSize={32} bold />
          <PaperText id="btnCopy" text="复制" color={ink.goodOnPaper} underline height={56} valign="middle" />
        </HBox>
      </Paper>
    </Popup>
  </Dimmed>
);
