/*
 * Shows the player's own card, with portrait, name and three facts, above buttons for portrait and
 * code and two sound switches. The root is a plain screen holding a 720 by 680 box, so that two
 * more buttons can stand beside the popup's own content without being its children.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  Heading,
  IconButton,
  Image,
  ink,
  Paper,
  PaperText,
  Popup,
  Portrait,
  piece,
  Screen,
  Text,
} from '@content/kit';
import { mainPicture } from './pieces';

/**
 * Caption and id of the value beside it. The rows stand 50 apart, at y 106, 156 and 206 of the
 * paper.
 */
const FACTS = [
  ['战力：', 'labelPower'],
  ['等级：', 'labelLevel'],
  ['宗门：', 'labelSect'],
];

/**
 * The tick lies exactly over the empty box picture, so showing or hiding `tickId` alone flips the
 * switch. The captions speak of turning sound off, so a visible tick reads as muted.
 */
const Switch = ({ id, tickId, caption, x }: Record<'id' | 'tickId' | 'caption', string> & { x: number }) => (
  <Box id={id} at={[x, 492, 200, 60]}>
    <Image skin={piece('check-off')} at={[8, 11, 38, 38]} />
    <Image id={tickId} skin={piece('check-on')} at={[8, 11, 38, 38]} />
    <Text text={caption} fontSize={26} x={58} centerY={0} />
  </Box>
);

/**
 * The service and OK buttons are 158 wide at x 171 and 391, which puts them evenly about 360, the
 * middle of the box.
 */
export default (
  <Screen id="UserInfoView" script="game/module/main/UserInfoViewScript">
    <Box size={[720, 680]} centered>
      <Popup title="角色信息" size={[620, 680]}>
        <Paper at={[20, 58, 580, 272]}>
          <Portrait id="imageHead" at={[26, 50]} scale={1.5} />
          <HBox at={[220, 22, 340, 56]} gap={12} align="center">
            <PaperText id="labelName" literal fontSize={34} bold />
            <IconButton id="btnReName" skin={mainPicture('btn-rename')} size={[56, 56]} />
          </HBox>
          <Box fill={`${ink.quietOnPaper}59`} at={[220, 88, 332, 2]} />
          {FACTS.map(([caption, id], index) => (
            <Box at={[220, 106 + index * 50]}>
              <PaperText text={caption} fontSize={26} color={ink.quietOnPaper} />
              <PaperText id={id} literal fontSize={26} bold shrink x={84} width={248} />
            </Box>
          ))}
        </Paper>
        <DarkButton id="btnChangeHead" caption="更改头像" width={240} centerX={-135} y={350} />
        <DarkButton id="btnCode" caption="兑换码" width={240} centerX={135} y={350} />
        <Heading text="声音设置" left={40} right={40} y={448} />
        <Switch id="boxMusic" tickId="tickMusic" caption="关闭音乐" x={84} />
        <Switch id="boxSound" tickId="tickSound" caption="关闭音效" x={354} />
      </Popup>
      <DarkButton id="btnService" caption="客服" width={158} at={[171, 578]} />
      <GoldButton id="btnOk" caption="确定" width={158} at={[391, 578]} />
    </Box>
  </Screen>
);
