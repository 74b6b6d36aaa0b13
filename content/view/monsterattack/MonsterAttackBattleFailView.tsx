/*
 * Lays out the banner for a lost battle: a markup text, a coin amount, ways to grow and the claim
 * button.
 */
import { HBox, Image, Markup, piece, RimText, ref, Script } from '@content/kit';
import { Banner, ClaimButton, WaysToGrow } from '../common/banner';

/**
 * The path in `ref` starts with the claim button's id, so the script's `label` depends on
 * `buttonQueding` keeping that id.
 */
export default (
  <Banner
    height={560}
    title="atlas/battle/wz_woyaobq.png"
    lost
    scripts={
      <Script of="game/module/monstattack/MonsterAttackFailViewScript" label={ref('buttonQueding/label')} />
    }
  >
    <Markup id="htmlDiv" width={640} fontSize={26} align="center" centerX={0} y={160} />
    <HBox left={0} right={0} y={208} height={44} gap={6} align="center" justify="center">
      <Image skin={piece('coin-cash')} />
      <RimText id="labCoinNum" fontSize={26} />
    </HBox>
    <WaysToGrow y={346} />
    <ClaimButton id="buttonQueding" width={264} />
  </Banner>
);
