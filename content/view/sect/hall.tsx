/*
 * Lays out the sect's front page: a sheet of facts at the top, a picture with six houses that
 * serve as buttons in the middle, and the notice at the bottom. `House` and `Fact` carry the
 * repeated shapes, so the page itself mostly gives ids, captions and places. The scene runs from
 * 180 to 820, leaving 12 to the sheets above and below it.
 */
import {
  GoldButton,
  IconButton,
  Image,
  ink,
  PAGE_WIDTH,
  Page,
  Panel,
  Paper,
  PaperText,
  type PropsOf,
  piece,
  RedDot,
  RimText,
  Stage,
} from '@content/kit';
import { Line, QuietLine, SectFlag, sectPicture, sectScript } from './pieces';

/**
 * The caption comes with the button's own props, so it isn't declared again here.
 */
interface HouseProps extends PropsOf<typeof IconButton> {
  /**
   * The bare name: `party` becomes `atlas/zongmen/pic_party.png`.
   */
  picture: string;
  /**
   * Left out, the house gets no dot at all, as with the shop.
   */
  redId?: number;
  /** Names a line under its name. */
  noteId?: string;
}

/**
 * The caption is taken out of the props before the rest are passed on, since the pill draws it and
 * not the button. The rest are spread after `size`, so a caller may give another size. Both
 * optional parts are compared with `undefined`, so a red id of 0 would still get its dot. The note
 * starts at 184, just under the pill, which ends at 182.
 */
const House = ({ picture, caption, redId, noteId, ...button }: HouseProps) => (
  <IconButton size={[190, 200]} {...button}>
    <Image skin={sectPicture(`pic_${picture}`)} at={[0, 0, 190, 184]} />
    <Image skin={piece('pill')} size={[132, 38]} centerX={0} y={144}>
      <RimText text={caption} fontSize={24} color={ink.title} centered />
      {redId !== undefined && <RedDot redId={redId} />}
    </Image>
    {noteId !== undefined && <RimText id={noteId} fontSize={18} centerX={0} y={184} />}
  </IconButton>
);

/**
 * The value is a child of the caption, so its place counts from the caption's corner: the wealth
 * at x 140 has its number at 206. Moving the caption moves both.
 */
const Fact = ({
  id,
  caption,
  x,
  y,
  width,
}: {
  /**
   * Goes to the value; the caption has no id.
   */
  id: string;
  caption: string;
  x: number;
  y: number;
  /**
   * Room for the value alone; the caption keeps its 70.
   */
  width: number;
}) => (
  <QuietLine text={caption} at={[x, y, 70, 34]}>
    <Line id={id} fontSize={22} bold at={[66, 0, width, 34]} />
  </QuietLine>
);

/**
 * The red ids are given one by one because they don't follow the order of the houses. Two houses
 * also name a note, whose label has no words here.
 */
export const hallPage = (
  <Page id="hall" script={sectScript('SectHallScript')}>
    <Paper at={[0, 0, PAGE_WIDTH, 168]}>
      <SectFlag at={[24, 24]} />
      <Line id="labelName" fontSize={34} bold at={[140, 20, 250, 48]} />
      <Line id="labelLevel" fontSize={26} bold color={ink.accentOnPaper} at={[400, 22, 90, 48]} />
      <Fact id="labelLeader" caption="门主：" x={140} y={74} width={180} />
      <Fact id="labelMembers" caption="成员：" x={400} y={74} width={120} />
      <Fact id="labelWealth" caption="资金：" x={140} y={112} width={280} />
      <GoldButton id="btnUpgrade" plate="s" caption="升级" right={22} y={18} />
    </Paper>
    <Stage picture="bg_zongmen.jpg" height={640} y={180}>
      <House id="btnParty" picture="party" caption="蟠桃会" redId={400101} at={[108, 190]} />
      <House
        id="btnBeast"
        picture="beast"
        caption="神兽"
        redId={400102}
        noteId="labelBeastOpen"
        at={[328, 108]}
      />
      <House id="btnShop" picture="shop" caption="宗门商店" at={[548, 190]} />
      <House id="btnTreasury" picture="treasury" caption="宗门宝库" redId={400301} at={[104, 476]} />
      <House
        id="btnEscort"
        picture="escort"
        caption="三界行镖"
        redId={400104}
        noteId="labelEscortTime"
        at={[328, 526]}
      />
      <House id="btnTask" picture="task" caption="宗门任务" redId={400105} at={[552, 476]} />
    </Stage>
    <Paper at={[0, 832, PAGE_WIDTH, 192]}>
      <PaperText text="宗门公告" fontSize={26} bold color={ink.accentOnPaper} at={[26, 18]} />
      <Panel at={[26, 60, 530, 116]}>
        <PaperText id="labelNotice" width={530} leading={8} wrap />
      </Panel>
      <IconButton id="btnNotice" skin={sectPicture('btn-notice')} size={[66, 68]} right={18} bottom={18} />
    </Paper>
  </Page>
);
