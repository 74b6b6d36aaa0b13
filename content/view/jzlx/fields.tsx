/** What the sect war's four map screens are made of. */
import {
  AutoTicks,
  Box,
  type Children,
  Countdown,
  EventScreen,
  FIELD,
  FieldRanks,
  Glass,
  HBox,
  IconButton,
  Image,
  ink,
  MedalButton,
  type PropsOf,
  piece,
  RimText,
  Text,
} from '@content/kit';
import { Effect } from '../../prefab/equip/pieces';
import { warPicture, warScript } from './pieces';

/** The player's own title bar is hidden there, and the higher the panels stand, the fewer faces they cover. */
const TOP = 76;

/** The time left over the count of foes, which `caption` names. */
export const Tally = ({ caption, children, ...box }: { caption: string } & PropsOf<typeof Glass>) => (
  <Glass size={[196, 130]} centerX={0} y={TOP} touch="none" {...box}>
    <Countdown id="labSubTime" fontSize={28} centerX={0} y={10} />
    {children}
    <HBox left={0} right={0} bottom={12} align="center" justify="center">
      <Text text={caption} fontSize={22} />
      <Text id="labSubMonsterNum" bold color={ink.badOnLacquer} />
    </HBox>
  </Glass>
);

/** The film of a victory and the picture of a defeat. */
export const Outcome = () => (
  <>
    <Effect id="boxEffect" file="gongluecg" centerY={-120} />
    <Image
      id="imageFail"
      skin="atlas/battle/wz_gongluesb.png"
      anchor={[0.5, 0.5]}
      centerX={0}
      centerY={-120}
      visible={false}
    />
  </>
);

export const RewardButton = (button: PropsOf<typeof MedalButton>) => (
  <MedalButton
    id="imageReward"
    skin={warPicture('medal-reward')}
    caption="奖励"
    left={24}
    bottom={FIELD.bottom}
    {...button}
  />
);

/** Lies over a panel's head, and opens its whole list. */
const More = ({ id }: { id: string }) => (
  <IconButton id={id} size={[64, 52]} right={0} top={0}>
    <Image skin={piece('arrow-next')} size={[36, 20]} centered />
  </IconButton>
);

const ownLine = (line: number) =>
  ({ at: [16, 46 + 32 * line, 216, 32], fontSize: 20, valign: 'middle', shrink: true }) as const;

/** The screen of a battle through waves. */
export const assaultScreen = (script: string, more?: Children) => (
  <EventScreen script={warScript(script)}>
    <FieldRanks id="ranks" title="宗门排名" size={[246, 154]} left={8} right={undefined} y={TOP}>
      <More id="imageSectRank" />
    </FieldRanks>
    <Tally caption="剩余怪物：">
      <RimText id="labMonsterNum" fontSize={24} color={ink.title} centerX={0} y={50} />
    </Tally>
    <Glass size={[246, 154]} right={8} y={TOP}>
      <Text text="我的宗门" bold color={ink.heading} centerX={0} y={12} />
      <Box inset={0} touch="none">
        <Text id="labSectBattleNum" {...ownLine(0)} />
        <Text id="labSectScore" {...ownLine(1)} />
        <Text id="labMayScore" color={ink.goodOnLacquer} {...ownLine(2)} />
      </Box>
      <More id="imageMemberRank" />
    </Glass>
    <AutoTicks />
    {more}
    <Outcome />
  </EventScreen>
);
