import { Box, HBox, Image, ink, type PropsOf, piece, prefab, RimText, Script } from '@content/kit';

/** Drops with their badges; a script binds it with `node(BossDropsScript)`. */
export const Drops = ({ middle, ...box }: { middle?: boolean } & PropsOf<typeof Box>) => (
  <Box {...box}>
    <Script
      of="game/module/boss/BossDropsScript"
      cellPrefab={prefab('prefab/boss/BossMaterialIcon')}
      isCentred={middle}
    />
    <Box id="boxCells" size={[0, 0]} />
  </Box>
);

/** Words that can be tapped, on a picture. */
export const Link = (props: PropsOf<typeof RimText>) => (
  <RimText color={ink.goodOnLacquer} underline {...props} />
);

/** The `cell` of the lists of bosses and of series. */
export const BOSS_ROW = [656, 140] as const;
export const SERIES_CARD = [656, 312] as const;

export const REMINDER_ROW = [656, 106] as const;
/** Where the facts of a reminder stand, in its row and over the list. */
export const REMINDER_COLUMNS = {
  name: { x: 132, width: 124 },
  level: { x: 330, width: 110 },
  bell: { x: 490, width: 140 },
} as const;

/** A price in ingots; `labelId` names its figure. */
export const IngotPrice = ({ labelId, ...box }: { labelId: string } & PropsOf<typeof HBox>) => (
  <HBox height={40} gap={4} align="center" justify="center" {...box}>
    <Image skin={piece('coin-gold')} />
    <RimText id={labelId} fontSize={24} />
  </HBox>
);
