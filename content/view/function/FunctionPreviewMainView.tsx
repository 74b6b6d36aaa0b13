/*
 * Lists the functions still to open, under a banner and above a back button, with rows taken from
 * the FunctionPreviewItem prefab.
 */
import { DarkButton, TopBanner, VirtualList, Window } from '@content/kit';

/**
 * Cells are as wide as the list, so they form one column; a row takes 128 + 6 = 134.
 */
export default (
  <Window title="即将开启" script="game/module/functionopen/FunctionPreviewMainScript">
    <TopBanner
      picture="bg_yugao.jpg"
      title="仙途漫漫，步步新境"
      note="每开启一项玩法，都有元宝相赠"
      at={[18, 56]}
    />
    <VirtualList
      id="list"
      item="prefab/function/FunctionPreviewItem"
      sign="FunctionPreviewItem"
      cell={[656, 128]}
      gap={[0, 6]}
      select="none"
      at={[18, 286, 656, 786]}
    />
    <DarkButton id="btnBack" caption="返回" centerX={0} bottom={22} />
  </Window>
);
