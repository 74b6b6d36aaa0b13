/*
 * Lays out the screen of the monster attack map: round and time at the top left, the player's
 * damage below them, and the damage ranking on the right. A round announcement and a revive panel
 * lie over the middle and start hidden. One script drives it all, and it gets the ranking lines as
 * an array of refs.
 */
import {
  AutoTicks,
  Digits,
  EventScreen,
  FIELD,
  Glass,
  GoldButton,
  HBox,
  Image,
  ink,
  Label,
  Markup,
  piece,
  RimText,
  refs,
  Script,
  Text,
} from '@content/kit';
import { GameConst } from '@/core/const/GameConst';
import { Link } from '../boss/parts';

/**
 * Both the ids of the ranking texts and the script's `arrayLabRank` come from this list, so array
 * order and screen order can't drift apart.
 */
const LINES = [0, 1, 2, 3, 4].map(place => `rankLine${place}`);
/**
 * The left and right panels share this top edge. The damage panel starts at `TOP + 72`, which is
 * the first panel's 64 and a gap of 8.
 */
const TOP = FIELD.top + 12;
/**
 * Stretching the row from edge to edge keeps its content centred however wide the numbers in it
 * get.
 */
const centredLine = { left: 0, right: 0, gap: 6, align: 'center', justify: 'center' } as const;
const brushed = { font: 'Brush', fontSize: 72, color: ink.title, stroke: 4, strokeColor: ink.rim } as const;

/**
 * The ranking panel is filled exactly: the fifth line starts at 46 + 32 * 4 = 174 and ends at 206,
 * where the 52 high link begins in a height of 258. `fontClipLastTime` has the same right edge as
 * `boxCneterTopLabels` and starts hidden, as the two would overlap. The revive price is read from
 * `GameConst` when the view is built.
 */
export default (
  <EventScreen
    id="MonsterAttackMapUIView"
    scripts={<Script of="game/module/monstattack/MonstAttackMapUIScript" arrayLabRank={refs(...LINES)} />}
  >
    <Glass at={[8, TOP, 450, 64]}>
      <Text id="labMonsterRound" fontSize={28} bold color={ink.heading} x={20} centerY={0} />
      <HBox id="boxCneterTopLabels" right={20} centerY={0} gap={6} align="center">
        <Text text="剩余时间:" fontSize={22} />
        <Text id="labLastTime" bold color={ink.goodOnLacquer} />
      </HBox>
      <Digits id="fontClipLastTime" skin={piece('digits-power')} right={20} centerY={0} visible={false} />
    </Glass>
    <Glass at={[8, TOP + 72, 450, 116]}>
      <Image id="imgSkillIcon" skin="atlas/dntg/tb_buff.png" x={14} centerY={0} />
      <Text text="我的伤害:" fontSize={22} at={[100, 12]} />
      <Text id="labHurt" fontSize={22} bold color={ink.heading} at={[204, 12]} />
      <Text id="labGrow" fontSize={22} bold color={ink.goodOnLacquer} at={[100, 44]} />
      <Markup id="htmlDiv" fontSize={20} color={ink.quietOnLacquer} at={[100, 76]} width={340} />
    </Glass>
    <Glass size={[240, 258]} right={8} y={TOP}>
      <Text text="伤害排行:" bold color={ink.heading} x={14} y={12} />
      {LINES.map((id, place) => (
        <Text id={id} fontSize={20} at={[14, 46 + 32 * place, 212, 32]} valign="middle" shrink />
      ))}
      <Link
        id="btnRank"
        text="查看详情"
        fontSize={22}
        size={[240, 52]}
        bottom={0}
        align="center"
        valign="middle"
      />
    </Glass>
    <Glass id="boxCenterRound" size={[480, 110]} centerX={0} centerY={120} touch="none" visible={false}>
      <HBox height={110} {...centredLine}>
        <Label text="第" {...brushed} />
        <Digits id="fontClipRoundEffect" skin={piece('digits-power')} />
        <Label text="波来袭" {...brushed} />
      </HBox>
    </Glass>
    <Glass
      id="boxRelive"
      size={[380, 210]}
      centerX={0}
      bottom={FIELD.bottom + 100}
      touch="catch"
      visible={false}
    >
      <HBox y={20} height={40} {...centredLine}>
        <Text id="labReliveTime" fontSize={30} bold color={ink.heading} />
        <Text text="后满血复活" />
      </HBox>
      <HBox y={72} height={40} {...centredLine}>
        <Image skin={piece('coin-gold')} />
        <RimText id="labReliveMoney" text={String(GameConst.gongcheng_revive_cost.n)} />
      </HBox>
      <GoldButton id="btnRelive" caption="立即复活" width={220} centerX={0} bottom={20} />
    </Glass>
    <AutoTicks />
  </EventScreen>
);
