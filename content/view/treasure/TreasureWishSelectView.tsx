/*
 * Offers a list of blessings from which one is chosen and confirmed, or refreshed at a cost.
 */
import { CostLine, DarkButton, GoldButton, Popup, Text } from '@content/kit';
import { Wishes } from './wishes';

/**
 * The usual close control is turned off, which leaves the two buttons. The cost stands directly
 * above btnRefresh, at the same x and width.
 */
export default (
  <Popup
    title="选择祝福"
    size={[640, 680]}
    close={false}
    script="game/module/treasure/TreasureWishSelectScript"
  >
    <Text text="选择下列深海祝福的其中一个获得：" centerX={0} y={66} />
    <Wishes y={112} height={412} select="single" />
    <CostLine id="cost" onLacquer width={200} x={84} bottom={102} />
    <DarkButton id="btnRefresh" caption="刷新" width={200} x={84} bottom={30} />
    <GoldButton id="btnOk" caption="确定" width={200} right={84} bottom={30} />
  </Popup>
);
