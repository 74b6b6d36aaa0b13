/*
 * Rows for maps, the NPCs on them and the entrance icons of the main screen. A map lists its NPCs
 * by id and position, and both NPCs and entrances can name a location to open. The getters build
 * file paths from the short names in `cfgData`, and several put an empty default in place of an
 * absent column, so that callers need not test for it.
 */
import { ResPath } from '@/core/const/ResPath';
import { row } from '../CfgDefine';
import { each, file, list, num, opt, ref, shape, text } from '../column';
import { hero, location, openArgs, point } from './common';
import { atlasPicture, commonSkeleton } from './paths';

/**
 * Shared by the NPC pictures and the entrance icons, so a change of folder here moves both.
 */
const mainIcon = (res: string) => atlasPicture(`main/${res}`);

export class MapDefine extends row(
  {
    id: num,
    name: opt(text),
    type: opt(num),
    resId: num,
    bgm: opt(file<string>(name => `${ResPath.SoundBase}music/${name}`)),
    ...each(['direction', 'synchro', 'randomPlayerPos', 'click', 'pk', 'ai'], opt(num)),
    aiMove: opt(list(point)),
    npcs: opt(list(shape({ id: ref('cfgNpc'), x: num, y: num }))),
    grabHero: opt(list(shape({ t: num, x: num, y: num }))),
    cameraPos: opt(point),
    /** The cells on which players appear. */
    bron: opt(list(point)),
  },
  'ai',
  'bron',
) {
  get smallUrl(): string {
    // The folder goes by `resId`, not `id`, so several maps can share one set of files.
    return `${ResPath.MapBase}${this.cfgData.resId}/small.jpg`;
  }

  get mapJson(): string {
    return `${ResPath.MapBase}${this.cfgData.resId}/map.json`;
  }

  get npcs() {
    return this.cfgData.npcs ?? [];
  }
}

export class NpcDefine extends row(
  {
    id: num,
    type: num,
    name: opt(text),
    avatar: opt(num),
    /** The NPC takes this hero's figure, name and colour. */
    heroId: opt(hero),
    scale: opt(num),
    direction: opt(num),
    posOffset: opt(point),
    openParam: opt(shape({ loc: opt(location), param: opt(openArgs), evt: opt(text) })),
    info: opt(shape({ nameRes: opt(file(mainIcon)), titleRes: opt(file(mainIcon)) })),
    findPathInfo: opt(shape({ name: text, res: file(mainIcon), rid: num })),
    exitImg: opt(text),
  },
  'openParam',
) {
  get avatarRes(): string {
    const { avatar } = this.cfgData;
    // Tested against undefined, so avatar 0 still gets a path, ending in `avatar_0.sk`.
    return avatar === undefined ? '' : `${ResPath.DragonboneBase}avatar/avatar_${avatar}.sk`;
  }

  get posOffset() {
    return this.cfgData.posOffset ?? { x: 0, y: 0 };
  }
}

/** An entrance icon of the main screen. */
export class MainEnterDefine extends row({
  id: num,
  iconRes: text,
  sort: num,
  layout: num,
  name: opt(text),
  mcType: opt(num),
  mc: opt(text),
  mcPos: opt(point),
  condition: opt(shape(each(['level', 'vip', 'task', 'taskAct', 'actEnterId', 'competition'], opt(num)))),
  redBall: opt(ref('cfgRedBall')),
  openParam: opt(shape({ loc: opt(location), act: opt(num) })),
}) {
  get conditon() {
    return this.cfgData.condition ?? {};
  }

  get openParam() {
    return this.cfgData.openParam ?? {};
  }

  get iconRes(): string {
    // The full path; `cfgData.iconRes` stays the short name, and only that may be passed to
    // `mainIcon`.
    return mainIcon(this.cfgData.iconRes);
  }

  get mcRes(): string | undefined {
    return this.cfgData.mc ? commonSkeleton(this.cfgData.mc) : undefined;
  }
}
