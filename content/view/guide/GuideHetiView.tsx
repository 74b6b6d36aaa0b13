/*
 * Explains the merging of partners in four captioned pictures, read in a circle with arrows
 * between them, above a speech text and one button.
 */
import { Box, GoldButton, Image, Paper, PaperText, Popup, piece, RimText } from '@content/kit';

/** Each picture by its middle: they are read like a page, and the arrows stand between them. */
const PICTURES = [
  { at: [170, 200], caption: '结识伙伴', heroes: [2002] },
  { at: [490, 200], caption: '集齐同道', heroes: [2002, 2006] },
  { at: [490, 510], caption: '灵力相融', heroes: [2002, 2006], isGlowing: true },
  { at: [170, 510], caption: '强者降临', heroes: [2012], isGlowing: true },
] as const;

/**
 * Middle x, middle y and angle, in the order of the steps: right, down, left. Each lies halfway
 * between two pictures, as 330 is between 170 and 490.
 */
const ARROWS = [
  [330, 200, 0],
  [490, 355, 90],
  [330, 510, 180],
];

/**
 * Not every picture has isGlowing, so the key is tested with "in" before the rays are drawn.
 */
export default (
  <Popup title="伙伴合成" size={[660, 920]} close={false} script="game/module/guide/GuideHetiScript">
    {PICTURES.map(({ at, caption, heroes, ...look }) => (
      <Box id="pictures" at={at} size={[256, 250]} anchor={[0.5, 0.5]}>
        <Image skin={piece('panel-glass')} inset={0} />
        {'isGlowing' in look && <Image skin={piece('fx-rays')} size={[240, 240]} centered />}
        {heroes.map((hero, index) => {
          // Two heroes are drawn smaller to fit side by side: 96 apart and 156 wide they take 252
          // of the 256.
          const size = heroes.length > 1 ? 156 : 200;
          // Puts a pair at -48 and 48 from the middle. The sum is made for two, and a third would
          // land at 144, outside the box.
          const centerX = heroes.length > 1 ? index * 96 - 48 : 0;
          return (
            <Image
              skin={`texture/icon/half/Half_${hero}.png`}
              size={[size, size]}
              centerX={centerX}
              bottom={44}
            />
          );
        })}
        <RimText text={caption} fontSize={24} centerX={0} bottom={12} />
      </Box>
    ))}
    {ARROWS.map(([x, y, angle]) => (
      <Image id="arrows" skin={piece('arrow-next')} at={[x, y, 50, 24]} anchor={[0.5, 0.5]} angle={angle} />
    ))}
    <Paper id="imageSpeech" at={[24, 654, 612, 132]}>
      <PaperText id="labDes" leading={8} wrap x={28} width={556} centerY={-2} />
    </Paper>
    <GoldButton id="btnOk" plate="l" caption="我知道了" centerX={0} bottom={24} />
  </Popup>
);
