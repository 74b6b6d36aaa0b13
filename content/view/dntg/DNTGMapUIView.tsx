/*
 * Lays out what lies over the map during the event: progress and time left on one side, the three
 * best scores and the player's own on the other, a skill icon with its description, and a reward
 * button. Heights count from `FIELD`, so the parts follow the field's edges.
 */
import {
  AutoTicks,
  Box,
  Countdown,
  EventScreen,
  FIELD,
  Glass,
  IconButton,
  ink,
  Label,
  ProgressBar,
  RimText,
  refs,
  Script,
  Text,
} from '@content/kit';
import { Link } from '../boss/parts';

/**
 * The places count from 0 and feed both the labels and the script's references, so the two lists
 * stay in step.
 */
const PLACES = [0, 1, 2];
/**
 * Lines are 32 apart from 46 on: 46, 78 and 110 for the three places. Names shrink to fit, as a
 * wrap would run into the next line.
 */
const lineOf = (index: number) =>
  ({ y: 46 + 32 * index, height: 32, fontSize: 20, valign: 'middle', shrink: true }) as const;
/**
 * The references are built from the same ids as the labels below; renaming a label means changing
 * it here too.
 */
const script = (
  <Script
    of="game/module/dntg/DNTGMapUIScript"
    labelRankInfos={refs(...PLACES.map(place => `rankName${place}`))}
    labelScores={refs(...PLACES.map(place => `rankScore${place}`))}
  />
);

export default (
  <EventScreen id="DNTGMapUIView" scripts={script}>
    <Glass at={[8, FIELD.top + 12, 400, 150]}>
      <Label id="labelNumDay" font="Brush" fontSize={40} color={ink.title} at={[20, 10]} />
      <Link
        id="labelRule"
        text="玩法说明"
        fontSize={22}
        size={[120, 56]}
        right={4}
        y={6}
        align="center"
        valign="middle"
      />
      <ProgressBar
        id="imageBar"
        colour="gold"
        labelId="labelScoreBar"
        width={360}
        height={28}
        x={20}
        y={66}
      />
      <Text text="剩余时间：" fontSize={22} at={[20, 108]} />
      <Countdown id="labelSubTime" fontSize={22} stroke={0} at={[132, 108]} />
    </Glass>
    <Glass size={[290, 190]} right={8} y={FIELD.top + 12}>
      <Text text="积分排名：" bold color={ink.heading} x={14} y={12} />
      {PLACES.map(place => [
        <Text id={`rankName${place}`} x={14} width={186} {...lineOf(place)} />,
        <Text id={`rankScore${place}`} right={14} width={72} align="right" bold {...lineOf(place)} />,
      ])}
      <Box fill="#E8BA5A59" left={12} right={12} y={lineOf(3).y} height={2} />
      <Text id="labelUserScore" x={14} width={260} color={ink.goodOnLacquer} {...lineOf(3.1)} />
    </Glass>
    <IconButton id="imageSkillIcon" skin="atlas/dntg/tb_buff.png" left={16} top={FIELD.top + 174}>
      <RimText id="labelSkillLevel" fontSize={18} centerX={0} bottom={-10} />
    </IconButton>
    <Glass id="imageSkillDes" at={[100, FIELD.top + 172, 308, 116]} visible={false}>
      <Text text="奋战" bold color={ink.heading} at={[16, 10]} />
      <Text id="labelSkillDes" fontSize={20} at={[16, 48]} width={276} leading={4} wrap />
    </Glass>
    <RimText
      id="labelMonsterTips"
      fontSize={32}
      color={ink.title}
      centerX={0}
      y={FIELD.top + 310}
      visible={false}
    />
    <IconButton id="imageReward" skin="atlas/dntg/tb_jiangli.png" left={24} bottom={FIELD.bottom} />
    <AutoTicks />
  </EventScreen>
);
