/*
 * Lays out a small menu that starts hidden. Both guess buttons sit at y 78, so only one of them
 * may be visible at a time.
 */
import { DarkButton, Lacquer } from '@content/kit';

const button = { plate: 's', width: 156, x: 16 } as const;

/**
 * Width 188 leaves 16 on each side of the 156 wide buttons.
 */
export default (
  <Lacquer
    size={[188, 150]}
    touch="catch"
    visible={false}
    script="game/module/wudaohui/sub/WudaohuiOperateScript"
  >
    <DarkButton id="btnFlower" caption="送花" y={16} {...button} />
    <DarkButton id="btnGuessTop8" caption="预测八强" y={78} visible={false} {...button} />
    <DarkButton id="btnGuessKing" caption="预测冠军" y={78} {...button} />
  </Lacquer>
);
