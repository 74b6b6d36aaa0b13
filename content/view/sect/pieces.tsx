/*
 * Gives the sect's views their shared paths, row sizes and small parts. Text builds up in layers:
 * `Line` fits words to their box, and `QuietLine` adds a smaller size and a quiet colour. In these
 * parts the caller's props are spread last and so win over the defaults, while `BoxRow` puts the
 * caller's children after its own.
 */
import { Box, Countdown, Image, ink, PAGE_WIDTH, PaperText, type PropsOf, RimText, Row } from '@content/kit';

/**
 * Takes the name without folder or ending: `pic_clock` gives `atlas/zongmen/pic_clock.png`.
 */
export const sectPicture = (name: string) => `atlas/zongmen/${name}.png`;
/**
 * A subfolder belongs to the name, as in `sub/SectFlagScript`, and no ending is added.
 */
export const sectScript = (name: string) => `game/module/sect/${name}`;

/**
 * Width, then height. The lists use it as their cell and `BoxRow` as its size, so both change
 * together.
 */
export const SECT_ROW = [PAGE_WIDTH, 116] as const;
export const GUARD_ROW = [560, 132] as const;
/**
 * Narrower by 32 because the guest log sits inside an inset of 16 on either side.
 */
export const LOG_ROW = [PAGE_WIDTH - 32, 40] as const;

/** A sect's flag with its character, 96 by 120; a script binds it with `node(SectFlagScript)`. */
export const SectFlag = (box: PropsOf<typeof Box>) => (
  <Box id="flag" size={[96, 120]} script={sectScript('sub/SectFlagScript')} {...box}>
    <Image id="imageFlag" inset={0} />
    <RimText
      id="labelFlagName"
      fontSize={34}
      color={ink.title}
      at={[24, 29, 48, 48]}
      align="center"
      valign="middle"
      shrink
    />
  </Box>
);

/** Words on a sheet that keep to their box. */
export const Line = (label: PropsOf<typeof PaperText>) => <PaperText valign="middle" shrink {...label} />;

export const QuietLine = (label: PropsOf<typeof PaperText>) => (
  <Line fontSize={22} color={ink.quietOnPaper} {...label} />
);

/** A box of the treasury; its `script` extends `SectBoxRowBase`. */
export const BoxRow = ({ children, ...box }: PropsOf<typeof Box>) => (
  <Box size={SECT_ROW} {...box}>
    <Row inset={[0, 0, -4, 0]} />
    <Image id="imageFrame" at={[18, 14, 88, 88]}>
      <Image id="imageIcon" inset={5} />
    </Image>
    <Line id="labelName" fontSize={26} bold at={[122, 10, 370, 38]} />
    <QuietLine id="labelNote" at={[122, 48, 370, 28]} />
    <Countdown
      id="countdown"
      pattern="倒计时：{p0}"
      fontSize={20}
      stroke={0}
      bold={false}
      color={ink.goodOnPaper}
      at={[122, 78]}
    />
    {children}
  </Box>
);
