/*
 * Shows a wing equipment skill on the shared skill card, naming the card's icon, name and kind
 * through `ids`.
 */
import { Markup, Text } from '@content/kit';
import { SKILL_TEXT, SkillCard } from '../common/skillCard';

export default (
  <SkillCard
    id="RideSkillInfo"
    ids={{ icon: 'imageIcon', name: 'labelName', kind: 'labelKind' }}
    script="game/module/general/wing/GeneralWingEquipSkillInfo"
  >
    <Markup id="textDes" {...SKILL_TEXT} />
    <Text id="labelLimit" bold />
    <Text id="labelCondition" bold />
  </SkillCard>
);
