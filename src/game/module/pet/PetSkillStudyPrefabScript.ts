import type { PetSkillDefine } from '@/config/rows/pet';
import { Image, Label, Node, node, Script } from '@/engine';
import { MaterialUtil } from '@/services/bag/MaterialUtil';
import { knowsAsMuch } from '@/services/pet/formulas';
import { ServiceCenter } from '@/services/ServiceCenter';

/** Who shows books, and hears which is tapped. */
export interface BookReader {
  readonly selectSkillId: number;
  studySkillIconClicked(skillId: number): void;
}

/** A skill book, dimmed where there is none of it or it has nothing to teach the selected pet. */
export class PetSkillStudyPrefabScript extends Script {
  boxBook = node(Node);
  imageIcon = node(Image);
  imageFrame = node(Image);
  imageMask = node(Node);
  imageLearned = node(Node);
  imageSelect = node(Node);
  labelCount = node(Label);

  #choose: (() => void) | undefined;

  override onAwake(): void {
    this.onClick(this.node, () => this.#choose?.());
  }

  /** Without a reader it is only looked at. */
  updateView(reader: BookReader | undefined, book: PetSkillDefine | undefined): void {
    this.#choose = book && (() => reader?.studySkillIconClicked(book.cfgData.id));
    this.boxBook.visible = Boolean(book);
    if (!book) return;
    const { cfgService, petService } = ServiceCenter;
    const owned = MaterialUtil.getMeterialCount(book.bookItem);
    this.imageIcon.skin = book.itemIconPath;
    this.imageFrame.skin = book.qualityIconPath;
    this.labelCount.text = owned;
    this.imageLearned.visible = knowsAsMuch(cfgService, petService.selectedPet?.baseSkills ?? [], book);
    this.imageMask.visible = owned === 0 || this.imageLearned.visible;
    this.imageSelect.visible = reader?.selectSkillId === book.cfgData.id;
  }
}
