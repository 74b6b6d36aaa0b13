/*
 * Builds a small title plate at the upper right that opens a list of characters beneath it.
 * `BoxContaner` starts hidden and squeezed to no height, and the script receives it along with
 * both arrows and the entry prefab.
 */
import {
  Box,
  Image,
  ink,
  Lacquer,
  Note,
  piece,
  prefab,
  RedDot,
  Screen,
  Script,
  Text,
  VBox,
} from '@content/kit';
import { fieldsFor, mainPicture } from '../main/pieces';

/**
 * Both arrows take the same place; `scaleY={-1}` turns the second upside down, so showing one and
 * hiding the other marks the list as open or closed.
 */
const Arrow = (props: { id: string; scaleY?: number }) => (
  <Image skin={piece('arrow-drop')} anchor={[0.5, 0.5]} at={[106, 21, 16, 14]} {...props} />
);

/**
 * The list starts at y 92, the height of `BoxMain`, so it unfolds downwards from the plate's lower
 * edge.
 */
export default (
  <Screen id="NpcFindView">
    <Script
      of="game/module/maincopy/NpcFindViewScript"
      entryPrefab={prefab('prefab/core/main/NpcFindPrefab')}
      {...fieldsFor('BoxMain', 'BoxTitle', 'ImageJt0', 'ImageJt1', 'LabelName', 'ImageIcon', 'BoxContaner')}
    />
    <Box id="BoxMain" right={4} top={55} size={[184, 92]}>
      <Lacquer id="BoxTitle" at={[60, 12, 124, 82]}>
        <Note text="NPC一览" fontSize={18} color={ink.heading} bold x={14} y={11} />
        <Arrow id="ImageJt0" />
        <Arrow id="ImageJt1" scaleY={-1} />
        <Image id="ImageIcon" skin={mainPicture('btn-find')} at={[10, 34, 36, 36]} />
        <Text
          id="LabelName"
          text="寻人"
          fontSize={22}
          bold
          at={[46, 34, 70, 36]}
          align="center"
          valign="middle"
        />
        <RedDot redId={700100} right={undefined} x={-10} />
      </Lacquer>
      <Box id="BoxContaner" y={92} width={184} scaleY={0} visible={false} touch="catch">
        <Lacquer inset={[0, 0, -14, 0]} />
        <VBox id="boxEntries" at={[8, 8]} />
      </Box>
    </Box>
  </Screen>
);
