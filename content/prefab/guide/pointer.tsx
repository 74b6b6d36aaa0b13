import { Box, type Children, Image, ink, RimText, ref, Script } from '@content/kit';

export const TIP = { width: 380, height: 92 };
export const ARROW_LENGTH = 64;

/** Its point lies at x and y; unturned, it points down. */
export const Arrow = (props: { id?: string; angle?: number; at?: readonly [number, number] }) => (
  <Image skin="atlas/xinshou/pic_jiantou.png" size={[60, ARROW_LENGTH]} anchor={[0.5, 1]} {...props} />
);

interface PointerProps {
  /** The corner of the words, from the point that is meant. */
  tip: readonly [x: number, y: number];
  /** An arrow that belongs to the words. */
  tail?: Children;
  children?: Children;
}

export const Pointer = ({ tip, tail, children }: PointerProps) => (
  <Box size={[0, 0]}>
    <Script
      of="game/module/guide/GuideArrawTipsScript"
      imageTips={ref('ImageTips')}
      imageArraw={tail ? ref('ImageArraw') : undefined}
    />
    <Image id="ImageTips" skin="atlas/xinshou/p9g_tishi.png" at={[...tip, TIP.width, TIP.height]}>
      <RimText
        id="labelDes"
        fontSize={24}
        color={ink.title}
        stroke={0}
        wrap
        leading={4}
        align="center"
        x={22}
        width={TIP.width - 44}
        centerY={-2}
      />
      {tail}
    </Image>
    {children}
  </Box>
);
