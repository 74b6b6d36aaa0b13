/*
 * Lets the player choose two pets and sends them off to be merged or previewed. A tap on a head
 * opens the selection window, whose choice comes back as a service event and is stored under the
 * head being picked. Each choice redraws the heads from the stored uids, and the answer to the
 * merge closes the window and shows the resulting pet.
 */
import { GetHeroViewType } from '@/core/const/battle/battle';
import { LocationIds } from '@/core/const/LocationIds';
import { PetsServiceEvents } from '@/core/events/lineup/PetsServiceEvents';
import { Node, node, nodes } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CommonViewUtil } from '@/game/view/CommonViewUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { showFigure } from '../../kit/showFigure';
import { MergeHeadScript } from './MergeHeadScript';

const [MAIN, SECOND, RESULT] = [0, 1, 2];

/** Merges a second pet into a main one. */
export class PetMergeMainScript extends ViewScriptBase {
  heads = nodes(MergeHeadScript, 3);
  boxModel = node(MovieClipScript);
  labelHint = node(Node);
  btnPreview = node(Node);
  btnMerge = node(Node);

  /** The uids of the main and the second pet; 0 for none. */
  readonly #headMap = [0, 0];
  /**
   * The selection event carries just a uid, so the head it is meant for has to be remembered while
   * the other window is open.
   */
  #picking = MAIN;

  override onAwake(): void {
    for (const head of [MAIN, SECOND]) this.onClick(this.heads[head].node, this.#pick, head);
    this.onClick(this.btnMerge, () =>
      this.#withBoth((main, second) => ServiceCenter.petService.petMerge(main, second)),
    );
    this.onClick(this.btnPreview, () =>
      this.#withBoth((mainPetUid, uid) =>
        LocationUtil.shared.showLocationView(LocationIds.Pet.PetMergePreView, { mainPetUid, uid }),
      ),
    );
  }

  override onEnable(): void {
    this.listen(ServiceCenter.petService, PetsServiceEvents.PetSelectItem, ({ data: uid }) => {
      this.#headMap[this.#picking] = uid;
      this.#draw();
    });
    this.listen(ServiceCenter.petService, PetsServiceEvents.PetMergeEvent, ({ data: { uid } }) => {
      this.close();
      CommonViewUtil.showCommonGetPetView(GetHeroViewType.ChongWuHuode, uid);
    });
    this.#draw();
  }

  #pick(head: number): void {
    const { petService } = ServiceCenter;
    // SECOND - head gives the opposite index: 1 for the main head and 0 for the second.
    const other = this.#headMap[SECOND - head];
    // One pet cannot fill both heads. Once a main pet is chosen, the pet that is put on is also
    // left out of the choices for the second. A 0 in this list bars no pet.
    const barred = [other, head === SECOND && other ? petService.getPutOnPetUid() : 0];
    const uids = petService.getUserPetList().filter(uid => !barred.includes(uid));
    this.#picking = head;
    LocationUtil.shared.showLocationView(LocationIds.Pet.PetMergeSelectView, { uids });
  }

  /**
   * Runs nothing until both heads are filled, as an empty one holds 0.
   */
  #withBoth(run: (main: number, second: number) => void): void {
    const [main, second] = this.#headMap;
    if (main && second) run(main, second);
  }

  #draw(): void {
    const [main, second] = this.#headMap.map(uid => ServiceCenter.petService.getUserPetByUid(uid));
    this.heads[MAIN].show(main);
    this.heads[SECOND].show(second);
    // The result looks like the main pet, but just when a second one is there too.
    this.heads[RESULT].show(second && main);
    this.labelHint.visible = !main;
    if (main) showFigure(this.boxModel, main.define);
  }
}
