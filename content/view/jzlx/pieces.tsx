/** What the sect war's windows share. */
import {
  Box,
  bigPicture,
  type Children,
  Image,
  ink,
  MedalButton,
  PAGE_WIDTH,
  Popup,
  type PropsOf,
  piece,
  RANK_ROW,
  RimText,
  Script,
  Text,
  VirtualList,
} from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';
import { WAR_RULES } from '@/core/const/sect/jzlx';

type BoxProps = PropsOf<typeof Box>;

export const warPicture = (name: string) => `atlas/juezhanls/${name}.png`;
export const warScript = (name: string) => `game/module/jzlx/${name}`;

/** A picture that fills its box, in a gold frame. */
export const Sky = ({ file, children, ...box }: { file: string } & BoxProps) => (
  <Box {...box}>
    <Image skin={bigPicture(file)} inset={0} script="game/module/kit/BigPictureScript" />
    <Image skin={piece('picture-frame')} inset={-1} touch="none" />
    {children}
  </Box>
);

/** Two blades that cross where there is fighting to do. */
export const Clash = (box: BoxProps) => (
  <Box id="boxBattleEffect" size={[0, 0]} active={false} touch="none" {...box}>
    <Image skin={warPicture('pic_clash')} at={[-60, -104, 120, 120]} />
    <Box size={[0, 0]}>
      <Script
        of="framework/avatar/MovieClipScript"
        skin="dragonbone/common/jiaozhan.sk"
        group={LoadGroup.CommonEffect}
        loop
      />
    </Box>
  </Box>
);

/** The flag of a holding sect with its character; a script binds it with `node(SectFlagScript)`. */
export const SectFlag = (box: BoxProps) => (
  <Box id="flag" size={[56, 70]} touch="none" script="game/module/sect/sub/SectFlagScript" {...box}>
    <Image id="imageFlag" inset={0} />
    <Image skin={warPicture('pic_flag_seal')} size={[38, 38]} centerX={0} y={14} />
    <Text id="labelFlagName" bold color={ink.title} size={[30, 38]} centerX={0} y={14} {...MIDDLE} />
  </Box>
);

export const MIDDLE = { align: 'center', valign: 'middle', shrink: true } as const;

/** A name on a small board of lacquer. */
export const NamePlate = ({ id, text, children, ...box }: { text?: string } & BoxProps) => (
  <Box size={[136, 44]} {...box}>
    <Image skin={warPicture('p9g_plate')} inset={0} />
    <Text id={id} text={text} bold color={ink.heading} inset={[0, 16, 2, 16]} {...MIDDLE} />
    {children}
  </Box>
);

export const WarRules = (button: PropsOf<typeof MedalButton>) => (
  <MedalButton id="imageTips" skin={piece('medal-rules')} caption="玩法说明" {...button}>
    <Script of="game/module/kit/RuleButtonScript" ruleId={WAR_RULES} />
  </MedalButton>
);

export const LIST_X = 18;

export const ListPopup = (popup: PropsOf<typeof Popup>) => (
  <Popup width={692} height={960} close="imageClose" {...popup} />
);

interface TableProps extends BoxProps {
  item: string;
  /** Over name, value and, where the rows have one, sect. */
  headings: [name: string, value: string, sect?: string];
  empty: string;
  sign?: string;
  children?: Children;
}

/** The width of the sect's column. */
export const SECT_ROOM = 150;

/** Ranked rows, "panelList", under their headings; that over the names is "labTitleName". */
export function RankTable({ item, headings: [name, value, sect], empty, sign, ...box }: TableProps) {
  const heading = { color: ink.heading, stroke: 0, centerY: 0 };
  return (
    <Box x={LIST_X} width={PAGE_WIDTH} {...box}>
      <Box size={[PAGE_WIDTH, 44]} fill="#0B171C80">
        <RimText text="排名" x={34} {...heading} />
        <RimText id="labTitleName" text={name} x={112} {...heading} />
        <RimText text={value} right={(sect ? SECT_ROOM : 0) + 24} {...heading} />
        {sect !== undefined && <RimText text={sect} right={60} {...heading} />}
      </Box>
      <VirtualList
        id="panelList"
        item={`prefab/jzlx/${item}`}
        cell={RANK_ROW}
        select="none"
        sign={sign}
        empty={empty}
        margin={[0, 6]}
        inset={[52, 0, 0, 0]}
      />
    </Box>
  );
}
