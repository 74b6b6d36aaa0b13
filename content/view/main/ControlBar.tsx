/*
 * Builds the bar at the foot of the main screen: one great button at the left, a row of five
 * smaller ones from `BUTTONS`, and the experience track along the bottom edge. `fieldsFor` turns
 * node ids into script fields, so each id in `BUTTONS` names both a node and a field of the bar's
 * script.
 */
import {
  Box,
  FunctionGate,
  IconButton,
  Image,
  ink,
  piece,
  prefab,
  RedDot,
  RimText,
  Screen,
  Script,
} from '@content/kit';
import { FloatingGround, fieldsFor, mainPicture, NotchCover } from './pieces';

/**
 * The order here is the order on screen. The x of a button is 196 + index * 113, which gives 196,
 * 309, 422, 535 and 648; a sixth would get 761, outside the 720 wide box. An entry without
 * `funcId` gets no `FunctionGate`.
 */
const BUTTONS = [
  { id: 'ImageJueSe', picture: 'role', redId: 100201 },
  { id: 'ImageDunzao', picture: 'forge', redId: 100101, funcId: 3 },
  { id: 'ImageZhuZhan', picture: 'partner', redId: 100500 },
  { id: 'ImagePet', picture: 'pet', redId: 200001, funcId: 2 },
  { id: 'ImageBag', picture: 'bag', redId: 200201 },
];

/**
 * The city and battle buttons share one place, so just one may be visible at a time; battle starts
 * visible and city hidden.
 */
const GreatButton = ({
  id,
  picture,
  redId,
  visible,
}: {
  id: string;
  picture: string;
  redId: number;
  visible: boolean;
}) => (
  <IconButton id={id} skin={mainPicture(`bar-${picture}`)} at={[72, 52, 132, 136]} visible={visible}>
    <RedDot redId={redId} right={8} top={6} />
  </IconButton>
);

/**
 * `ImageBarBg` comes after `Main`, so the track is drawn over the lowest 20 pixels of the bar.
 */
export default (
  <Screen id="ControlBar">
    <Script
      of="game/module/main/ControlBarScript"
      expPrefab={prefab('prefab/core/main/ExpNumEffect')}
      {...fieldsFor('Main', 'ImageBg', 'ImageMainCity', 'ImageBattle', 'ImageBarBg', 'ImageBar')}
      {...fieldsFor(...BUTTONS.map(({ id }) => id))}
    />
    <NotchCover edge="bottom" fill={ink.rim} />
    <Box id="Main" left={0} right={0} bottom={0} height={140}>
      <FloatingGround left={72} right={6} top={6} bottom={-10} />
      <Image id="ImageBg" skin={piece('hud-foot')} inset={0} touch="catch" />
      <Box size={[720, 140]} centerX={0}>
        <GreatButton id="ImageMainCity" picture="city" redId={700100} visible={false} />
        <GreatButton id="ImageBattle" picture="battle" redId={100001} visible />
        {BUTTONS.map(({ id, picture, redId, funcId }, index) => (
          <IconButton id={id} skin={mainPicture(`bar-${picture}`)} at={[196 + index * 113, 64, 100, 104]}>
            {funcId !== undefined && <FunctionGate funcId={funcId} />}
            <RedDot redId={redId} right={2} top={-2} />
          </IconButton>
        ))}
      </Box>
    </Box>
    <Image id="ImageBarBg" skin={mainPicture('exp-track')} left={0} right={0} bottom={0} height={20}>
      <Image id="ImageBar" skin={mainPicture('exp-bar')} y={3} height={15}>
        <Script of="framework/ui/CustomProgressBar" value={0} />
      </Image>
      <RimText id="labelProgress" fontSize={16} centered />
    </Image>
  </Screen>
);
