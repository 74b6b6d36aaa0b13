/*
 * Lets the player choose what becomes of an item: put it up for auction or keep it for use. The
 * starting price and the buyout price stand beside the icon to help with the choice.
 */
import { DarkButton, GoldButton, ItemIcon, Paper, PaperText, Popup } from '@content/kit';
import { Ingots } from './pieces';

export default (
  <Popup title="提示" script="game/module/market/MarketUseTips">
    <Paper at={[24, 62, 552, 256]}>
      <PaperText text="请选择将该物品上架拍卖行或领取自己使用" centerX={0} y={28} />
      <ItemIcon id="goods" at={[104, 92]} nameRoom={50} />
      <PaperText text="起拍价：" at={[260, 104]} />
      <Ingots id="labelFloor" at={[360, 100]} />
      <PaperText text="一口价：" at={[260, 154]} />
      <Ingots id="labelPrice" at={[360, 150]} />
    </Paper>
    <DarkButton id="btnSell" caption="拿去拍卖" x={88} bottom={28} />
    <GoldButton id="btnUse" caption="自己使用" right={88} bottom={28} />
  </Popup>
);
