/*
 * Lays out the window for sending partners on a task: the goals and three seats on a sheet, four
 * filters, and the partners to choose from.
 */
import {
  Box,
  DarkButton,
  GoldButton,
  HBox,
  HeroFace,
  Image,
  PAGE_WIDTH,
  Paper,
  PaperText,
  piece,
  VirtualList,
  Window,
} from '@content/kit';

/**
 * One id names three nodes: `Quality` gives `boxQuality`, `labelQuality` and `tickQuality`.
 * Without an id the names would end in `undefined`. The children come first, so the icon leads the
 * row.
 */
const Goal = ({ id, children }: Parameters<typeof HBox>[0]) => (
  <HBox id={`box${id}`} height={40} gap={8} align="center">
    {children}
    <PaperText id={`label${id}`} fontSize={26} bold />
    <Image id={`tick${id}`} skin={piece('tb_gou')} size={[28, 24]} />
  </HBox>
);

/**
 * Filters are 160 apart, at 36, 196, 356 and 516, and their marks start hidden. Seats, filters and
 * marks repeat their ids, so order tells them apart. The two buttons at the foot share one place,
 * with the dispatch button on top, so they are meant to be shown in turn.
 */
export default (
  <Window title="派遣伙伴" script="game/module/task/OfferDispatchViewScript">
    <Paper at={[18, 58, PAGE_WIDTH, 280]}>
      <PaperText id="labelDes" bold centerX={0} y={26} />
      {[126, 276, 426].map(x => (
        <HeroFace id="seats" at={[x, 80]} />
      ))}
      <HBox left={0} right={0} y={216} height={40} gap={60} justify="center">
        <Goal id="Quality">
          <Image id="imageQuality" />
        </Goal>
        <Goal id="Stars">
          <Image skin={piece('tb_star1')} size={[32, 32]} />
        </Goal>
      </HBox>
    </Paper>
    {['N', 'R', 'SR', 'SSR'].map((caption, index) => (
      <DarkButton id="filters" plate="s" caption={caption} width={140} at={[36 + 160 * index, 352]}>
        <Box id="filterMarks" size={[28, 24]} x={12} centerY={0} visible={false}>
          <Image skin={piece('tb_gou')} inset={0} />
        </Box>
      </DarkButton>
    ))}
    <VirtualList
      id="list"
      item="prefab/task/OfferTaskHeroItem"
      cell={[104, 104]}
      columns={5}
      gap={[26, 26]}
      margin={[4, 18]}
      side={16}
      select="none"
      at={[18, 420, PAGE_WIDTH, 632]}
    />
    <GoldButton id="btnFill" plate="l" caption="一键上阵" centerX={0} bottom={20} />
    <GoldButton id="btnDispatch" plate="l" caption="派 遣" centerX={0} bottom={20} />
  </Window>
);
