import { Script } from '@/engine';
import type { UserFabaoEquip } from '@/services/fabao/UserFabaoEquip';

/** A tab of the treasure window. */
export abstract class FabaoPageBase extends Script {
  abstract show(seat: number, piece: UserFabaoEquip | null): void;
}
