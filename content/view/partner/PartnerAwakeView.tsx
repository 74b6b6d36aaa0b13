/*
 * Lays out the awakening of a partner: the stars and the skill before and after, the gains, the
 * materials and the button. The script fills both sides of the comparison.
 */
import { GoldButton, HBox, Image, ink, Paper, PaperText, piece, SkillSlot, Window } from '@content/kit';
import { PartnerTopInfo } from '@content/prefab/partner/PartnerTopInfoPrefab';
import { CostSlots, RiteMask } from './pieces';

/**
 * The three stars of a row share one id, so the row is told from the other by `starsNow` or
 * `starsNext`, and a single star by its position.
 */
const stars = (id: string) => [0, 1, 2].map(() => <Image id={id} size={[40, 40]} />);
/**
 * This arrow has no position of its own, as the row places it; the one between the skills needs an
 * `at`.
 */
const arrow = <Image skin={piece('arrow-next')} />;

/**
 * Called as a plain function, it returns two elements that become direct children of the paper, so
 * their positions count from the paper's corner. The value sits 2 higher than its caption to
 * offset its larger font: for `y` 98 it is at 96.
 */
const Gain = ({ caption, id, y }: { caption: string; id: string; y: number }) => [
  <PaperText text={caption} color={ink.quietOnPaper} at={[388, y]} />,
  <PaperText id={id} bold fontSize={26} color={ink.goodOnPaper} right={44} y={y - 2} />,
];

/**
 * `RiteMask` has to stay last, so that it lies over the rest when it is shown.
 */
export default (
  <Window id="PartnerAwakeView" script="game/module/partner/PartnerAwakeViewScript" title="觉醒">
    <PartnerTopInfo picture="bg_awaken.jpg" />
    <Paper at={[18, 592, 656, 226]}>
      <HBox at={[0, 18, 656, 44]} gap={12} align="center" justify="center">
        {stars('starsNow')}
        {arrow}
        {stars('starsNext')}
      </HBox>
      <SkillSlot id="skillNow" onPaper at={[48, 86]} />
      <Image skin={piece('arrow-next')} at={[158, 118]} />
      <SkillSlot id="skillNext" onPaper at={[230, 86]} />
      {Gain({ caption: '基础属性', id: 'labelBaseGain', y: 98 })}
      {Gain({ caption: '速度', id: 'labelSpeedGain', y: 150 })}
    </Paper>
    <CostSlots heading="觉醒材料" y={834} />
    <GoldButton id="btnAwaken" plate="l" caption="觉 醒" centerX={0} bottom={36} />
    <RiteMask />
  </Window>
);
