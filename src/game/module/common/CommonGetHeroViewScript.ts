/*
 * Presents a newly gained partner or pet in a popup that closes itself after three seconds.
 * Whichever kind the arguments name is first reduced to one common record, from which the figure,
 * name, grade picture, badge and stars are drawn. When the countdown closes the popup, the disable
 * hook clears the figure's load group and calls the opener back.
 */
import type { HeroDefine } from '@/config/rows/hero';
import type { PetDefine } from '@/config/rows/pet';
import { GetHeroViewType } from '@/core/const/battle/battle';
import { MaterialType } from '@/core/const/items';
import { LocationIds } from '@/core/const/LocationIds';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Image, Label, Node, node } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { TweenUtil } from '@/game/view/TweenUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { ServiceCenter } from '@/services/ServiceCenter';
import { countDown } from '../kit/countDown';
import { showFigure } from '../kit/showFigure';
import { showStars } from '../material/showStars';

export interface GetHeroArgs {
  type: GetHeroViewType;
  /** A partner unless it says otherwise. */
  itemType?: MaterialType;
  /** A partner's id, or the uid of an owned pet. */
  heroId?: number | string;
  /** A pet's kind, for one that the player doesn't own. */
  petCid?: number;
  /** Runs when the popup closes. */
  cb?: (popup: CommonGetHeroViewScript) => void;
}

declare module '@/game/view/ViewArgs' {
  interface ViewArgs {
    [LocationIds.Common.CommonGetHeroView]: GetHeroArgs;
  }
}

/**
 * Common shape for both kinds, so the drawing code need not ask which it has. Optional fields fall
 * back there: scale to 1, stars to 0, and a missing badge hides its picture.
 */
interface Showpiece {
  define: HeroDefine | PetDefine;
  name: string;
  /** The picture of its quality. */
  grade: string;
  scale?: number;
  badge?: string;
  stars?: number;
}

const SECONDS = 3;
const GROUP = 'getHero';
const PARTNER_TITLES: Record<number, string | undefined> = {
  4: 'atlas/battle/wz_srget.png',
  5: 'atlas/battle/wz_ssrget.png',
};

/** Shows off a partner or pet that the player has just got. */
export class CommonGetHeroViewScript extends ViewScriptBase<GetHeroArgs> {
  boxMain = node(Node);
  imageTitle = node(Image);
  imageQue = node(Image);
  labelName = node(Label);
  boxModel = node(MovieClipScript);
  imgKid = node(Image);
  hboxStars = node(Node);
  labelTime = node(Label);

  override onEnable(): void {
    const piece = this.args.itemType === MaterialType.Pet ? this.#pet() : this.#partner();
    // The title is set even when no record was found: the quality is then undefined, and titleOf
    // takes it as 0.
    this.imageTitle.skin = titleOf(this.args.type, piece?.define.cfgData.qual);
    if (piece) this.#show(piece);
    else console.log('合成ID找不到', this.args.heroId);
    TweenUtil.viewPop(this.boxMain);
    countDown(this, {
      from: SECONDS,
      show: seconds => {
        this.labelTime.text = `${seconds}s`;
      },
      end: () => this.close(),
    });
  }

  override onDisable(): void {
    // This must be the group that was passed to showFigure, or the figure's resources would not be
    // among those cleared.
    DragonBonesRes.shared.clearGroup(GROUP);
    this.args.cb?.(this);
  }

  #partner(): Showpiece | undefined {
    const define = ServiceCenter.cfgService.materialContainer.getHeroDefine(Number(this.args.heroId));
    if (!define) return undefined;
    const { name, scale, star } = define.cfgData;
    return { define, name, grade: define.heroQuaTitle, scale, stars: star };
  }

  #pet(): Showpiece | undefined {
    const { petCid, heroId } = this.args;
    // A petCid other than 0 wins over heroId: the pet then comes from the config tables, without
    // scale or badge. Otherwise heroId is read as the uid of a pet that the player owns.
    if (petCid) {
      const define = ServiceCenter.cfgService.materialContainer.getPetInfoById(petCid);
      return define && { define, name: define.cfgData.name, grade: define.petGrowQuaPath };
    }
    const pet = ServiceCenter.petService.getUserPetByUid(Number(heroId));
    if (!pet) return undefined;
    const { define, name } = pet;
    return { define, name, grade: pet.skinQua, scale: define.cfgData.scale, badge: pet.skinKid };
  }

  #show({ define, name, grade, scale = 1, badge, stars = 0 }: Showpiece): void {
    showFigure(this.boxModel, define, { scale, group: GROUP });
    this.imageQue.skin = grade;
    this.labelName.text = name;
    this.imgKid.skin = badge;
    this.imgKid.visible = Boolean(badge);
    showStars(this.hboxStars, stars);
  }
}

/**
 * The type decides first, and the quality counts just for the remaining types: quality 5 gives the
 * ssrget picture, while quality 3 has no entry in PARTNER_TITLES and gets the general partner
 * title.
 */
function titleOf(type: GetHeroViewType, quality = 0): string {
  if (type === GetHeroViewType.ZhuBuChengGong) return 'atlas/battle/wz_zhuabucg.png';
  if (type === GetHeroViewType.ChongWuHuode) return 'atlas/battle/wz_petget.png';
  return PARTNER_TITLES[quality] ?? 'atlas/battle/wz_huobanhd.png';
}
