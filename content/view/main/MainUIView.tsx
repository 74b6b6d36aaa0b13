/*
 * Sets up the empty frame of the main screen: six anchor boxes along its sides and four full
 * layers above them, all handed to one script as fields.
 */
import { Box, Image, prefab, Screen, Script } from '@content/kit';
import { fieldsFor, mainPicture } from './pieces';

const LAYERS = ['BoxIcon', 'BoxRedBall', 'BoxMoviceClip', 'BoxLabel'];

/**
 * Each key is at once a node id and, with a small first letter, a script field, so the odd
 * spellings must stay as they are.
 */
const CORNERS = {
  LeftTopButtoms: { left: 0, top: 140 },
  LeftUpButtoms: { left: 0, top: 350 },
  LeftBottonButtoms: { left: 0, bottom: 330 },
  RightTopButtoms: { right: -10, top: 150 },
  RightUpButtoms: { right: -10, top: 350 },
  RightBottonButtoms: { right: 90, bottom: 280 },
};

export default (
  <Screen id="MainUIView">
    <Script
      of="game/module/main/MainUIScript"
      enterPrefab={prefab('prefab/core/main/MainEnter')}
      {...fieldsFor(...LAYERS, ...Object.keys(CORNERS))}
    />
    <Image skin={mainPicture('shade-low')} left={0} right={0} bottom={0} height={140} />
    {Object.entries(CORNERS).map(([id, edges]) => (
      <Box id={id} size={[100, 100]} {...edges} />
    ))}
    {LAYERS.map(id => (
      <Screen id={id} />
    ))}
  </Screen>
);
