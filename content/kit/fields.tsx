/** What the screens of bosses and events are made of; their scripts extend `EventMapBase`. */
import { IconButton } from './buttons';
import { refs, Script } from './element';
import { Box, Image, type PropsOf } from './elements';
import { Glass, Screen } from './frames';
import { ink } from './look';
import { Portrait } from './stages';
import { RimText, Text } from './texts';
import { CheckBox, ProgressBar } from './widgets';

type BoxProps = PropsOf<typeof Box>;

/** Below the main title, and above the chat's lines. */
export const FIELD = { top: 140, bottom: 236 };

/** Its children keep to the edges of the screen, over the mask that keeps a dead player from the map. */
export const EventScreen = ({ children, ...root }: BoxProps) => (
  <Screen {...root}>
    <Box id="maskBox" inset={0} fill="#00000099" touch="catch" visible={false} />
    {children}
    <IconButton id="backImage" skin="atlas/boss/tb_back.png" right={24} bottom={FIELD.bottom} />
  </Screen>
);

/** "checkAutoFight" and "checkAutoRevive", which the base reads; both begin unticked. */
export const AutoTicks = ({ revive = true, ...box }: { revive?: boolean } & BoxProps) => (
  <Glass size={[revive ? 320 : 166, 60]} centerX={0} bottom={FIELD.bottom} touch="catch" {...box}>
    <CheckBox id="checkAutoFight" caption="自动挑战" at={[14, 6]} />
    {revive && <CheckBox id="checkAutoRevive" caption="自动复活" at={[168, 6]} />}
  </Glass>
);

/** A boss's head, name and life: "bossIcon", "bossNameLabel", "bossHpImage" and "bossHpLabel". */
export const BossBar = ({ children, ...box }: BoxProps) => (
  <Box at={[8, FIELD.top, 412, 114]} touch="none" {...box}>
    <Glass at={[56, 12, 356, 90]} />
    <Portrait id="bossIcon" />
    <RimText
      id="bossNameLabel"
      fontSize={26}
      color={ink.title}
      at={[118, 20, 284, 36]}
      valign="middle"
      shrink
    />
    <ProgressBar id="bossHpImage" colour="red" labelId="bossHpLabel" width={281} height={28} x={118} y={60} />
    {children}
  </Box>
);

const RANK_LINE = 32;

interface FieldRanksProps extends BoxProps {
  title?: string;
  rows?: number;
  /** The captions of the player's own lines. */
  own?: readonly string[];
}

/** The leaders of a field; a script binds it with `node(FieldRanksScript)`. */
export function FieldRanks({ title = '伤害排名', rows = 3, own = [], children, ...box }: FieldRanksProps) {
  const places = Array.from({ length: rows }, (_, place) => place);
  const lineOf = (index: number) =>
    ({ y: 46 + index * RANK_LINE, height: RANK_LINE, fontSize: 20, valign: 'middle' }) as const;
  const value = { right: 14, width: 80, align: 'right', bold: true, shrink: true } as const;
  const ids = (name: string, count: number) =>
    refs(...Array.from({ length: count }, (_, index) => name + index));
  return (
    <Glass size={[280, 58 + (rows + own.length) * RANK_LINE]} right={8} y={FIELD.top + 12} {...box}>
      <Script
        of="game/module/kit/FieldRanksScript"
        playerNameLabels={ids('rankName', rows)}
        playerHurtLabels={ids('rankValue', rows)}
        ownLabels={ids('ownValue', own.length)}
      />
      <Text text={title} bold color={ink.heading} centerX={0} y={12} />
      {places.map(place => [
        <Text text={`${place + 1}.`} x={14} bold color={ink.heading} {...lineOf(place)} />,
        <Text id={`rankName${place}`} left={40} right={96} shrink {...lineOf(place)} />,
        <Text id={`rankValue${place}`} {...value} {...lineOf(place)} />,
      ])}
      {own.length > 0 && <Box fill="#E8BA5A59" left={12} right={12} y={lineOf(rows).y} height={2} />}
      {own.map((caption, index) => [
        <Text text={caption} x={14} color={ink.quietOnLacquer} {...lineOf(rows + index)} />,
        <Text id={`ownValue${index}`} color={ink.goodOnLacquer} {...value} {...lineOf(rows + index)} />,
      ])}
      {children}
    </Glass>
  );
}

/** A script binds it with `node(InspireButtonScript)`. */
export const InspireButton = (box: BoxProps) => (
  <IconButton
    size={[80, 108]}
    left={24}
    bottom={FIELD.bottom}
    script="game/module/boss/InspireButtonScript"
    {...box}
  >
    <Image skin="atlas/boss/tb_guwu.png" />
    <ProgressBar
      id="inspireProgress"
      colour="gold"
      labelId="inspireLabel"
      width={78}
      height={24}
      x={1}
      y={84}
    />
  </IconButton>
);
