/*
 * The shared claim row in its wide form, with its script.
 */
import { ClaimRow } from '@content/kit';

export default <ClaimRow wide script="game/module/activity/act35/Act35TaskItemScript" />;
