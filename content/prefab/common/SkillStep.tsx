/*
 * A bare markup line that takes its whole style from the skill card.
 */
import { Markup } from '@content/kit';
import { SKILL_TEXT } from '../../view/common/skillCard';

export default <Markup {...SKILL_TEXT} />;
