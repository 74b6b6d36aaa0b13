/*
 * Shows one pet for display: the header, a short block of properties, the skill grid and a button
 * to the full properties. The header is asked not to offer renaming, and the page holds no pet
 * data itself; the window script works with the parts that carry ids.
 */
import { GoldButton, Heading, PropertyRows, Window } from '@content/kit';
import { PetSkillGrid } from '@content/prefab/pet/PetSkillShowPrefab';
import { PetTopInfo } from '@content/prefab/pet/PetTopInfoPrefab';

export default (
  <Window id="PetShowView" script="game/module/pet/PetShowMainScript" title="宠物展示" height={1056}>
    <PetTopInfo at={[18, 58]} renames={false} />
    <PropertyRows id="rows" rows={2} columns={2} at={[18, 558]} />
    <Heading text="技能" at={[30, 690]} width={632} />
    <PetSkillGrid y={734} />
    <GoldButton id="btnDetails" caption="详细属性" width={220} centerX={0} bottom={28} />
  </Window>
);
