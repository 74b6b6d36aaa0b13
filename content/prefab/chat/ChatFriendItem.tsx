/*
 * Lays out one friend row that serves several lists, with the portrait, name, level, power and
 * time on the left and the possible actions on the right.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  IconButton,
  Image,
  PAGE_WIDTH,
  PaperNote,
  PaperText,
  Portrait,
  Power,
  Row,
} from '@content/kit';

export const FRIEND_ROW = [PAGE_WIDTH, 112] as const;

/**
 * Puts the action buttons in one spot, so only those that fit the list should be visible.
 */
const action = { plate: 's', centerY: 0, right: 20 } as const;

/**
 * btnRefuse sets right after the spread, so 142 wins over 20 and it stands left of btnAgree.
 */
export default (
  <Box size={FRIEND_ROW} script="game/module/chat/ChatFriendItemScript">
    <Row id="imageRow" inset={[0, 0, -4, 0]}>
      <Portrait id="imageHead" at={[16, 11]} scale={0.8} />
      <HBox x={120} y={14} height={38} gap={12} align="center">
        <PaperText id="labelName" fontSize={26} bold />
        <PaperNote id="labelLevel" />
      </HBox>
      <Power x={118} y={58} justify="start" scale={0.8} />
      <PaperText id="labelTime" fontSize={22} right={116} centerY={-2} />
      <Image id="chatIcon" skin="atlas/chat/tb_unread.png" at={[76, 6, 40, 41]} />
    </Row>
    <IconButton id="giveIcon" skin="atlas/main/tb_gift0.png" size={[80, 82]} right={20} centerY={0} />
    <GoldButton id="btnApply" caption="添加" {...action} />
    <GoldButton id="btnAgree" caption="同意" {...action} />
    <DarkButton id="btnRefuse" caption="拒绝" {...action} right={142} />
    <DarkButton id="btnUnblock" caption="删除" {...action} />
  </Box>
);
