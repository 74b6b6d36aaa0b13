/*
 * Stacks the looping parts of a full figure at one origin and hands its script a reference to
 * each.
 */
import { Box, ref, Script } from '@content/kit';
import { LoadGroup } from '@/core/const/LoadGroup';
import { FigurePart } from './figurePart';

/**
 * 'Wing' yields both the field boxWing and the id BoxWing; the order is also the drawing order.
 */
const PARTS = ['Wing', 'MountBody', 'ClothesBody', 'MountHead', 'Weapon', 'Sprite', 'Title'];

/** Its origin is where the feet stand; the figure is 300 high. */
export default (
  <Box size={[0, 0]} touch="none">
    <Script
      of="game/module/common/CommonPlayerShowPrefabScript"
      {...Object.fromEntries(PARTS.map(part => [`box${part}`, ref(`Box${part}`)]))}
    />
    {PARTS.map(part => (
      <FigurePart id={`Box${part}`} group={LoadGroup.AvataModelShow} />
    ))}
  </Box>
);
