/*
 * Uses the stack card as it is, with nothing below the story.
 */
import { StackCard } from './pieces';

export default <StackCard script="game/module/package/PackageItemShowView" />;
