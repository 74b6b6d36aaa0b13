import { MainCopyEvents } from '@/core/events/adventure/MainCopyEvents';
import { msgStory } from '@/generated/messages';
import { BattleState } from '../battle/BattleState';
import { ServiceBase } from '../ServiceBase';
import { registerService, ServiceCenter } from '../ServiceCenter';
import { MainCopyInfo } from './MainCopyInfo';

/** The heroes that can be caught on the story map, by the `grabIdx` of the NPC that carries them. */
type GrabDict = Readonly<Record<number, number>>;

/** The story copy, and the heroes to be caught on its map. */
export class MainCopyService extends ServiceBase {
  readonly #records = this.perLogin(() => ({
    info: new MainCopyInfo(),
    hook: undefined as msgStory.Hook | undefined,
    grabDict: {} as GrabDict,
  }));
  /** Outlives a restart, so that a lost line doesn't stop the march. */
  #autoFight = false;

  override init(): void {
    super.init();
    this.onNotice('SCSceneGrabChange', ({ grabDict }) => this.updateGrabDict(grabDict));
    this.startQuery(msgStory.CSStoryQuery, undefined, reply => this.parse(reply));
    this.startQuery(msgStory.CSSceneGrabQuery, undefined, ({ grabDict }) => {
      this.#records.grabDict = grabDict;
    });
  }

  override clear(): void {
    super.clear();
    BattleState.getInstance().exit();
  }

  parse(reply: msgStory.SCStoryQuery): void {
    this.#records.info = new MainCopyInfo().parse(reply);
    this.#records.hook = reply.hook ?? undefined;
  }

  get mainCopyInfo(): MainCopyInfo {
    return this.#records.info;
  }

  /** What the player earned while he was away, if anything. */
  get hook(): msgStory.Hook | undefined {
    return this.#records.hook;
  }

  /** Whether each boss is fought as soon as it shows itself. */
  get autoFight(): boolean {
    return this.#autoFight;
  }

  set autoFight(isOn: boolean) {
    this.#autoFight = isOn;
    if (isOn) ServiceCenter.taskService.storyAutoBattle();
  }

  isNewChapterOpen(): boolean {
    const info = this.mainCopyInfo;
    const nextId = info.getCurrentChapterDefine()?.cfgData.nest;
    const next = ServiceCenter.cfgService.copyContainer.getStoryChapterDefine(nextId)?.cfgData;
    return info.chapterPass && next !== undefined && ServiceCenter.playerService.userInfo.level >= next.level;
  }

  // ---- the story

  /** Any chapter but the present one means the next. */
  enter(chapterId: number) {
    const isNext = chapterId !== this.mainCopyInfo.chapterId;
    return this.ask(msgStory.CSStoryEnter, { isNext }, reply => {
      this.mainCopyInfo.moveTo(reply);
      // The dot of the new chapter must go out now, not with the first fight there.
      if (isNext) this.dispatchEvent(MainCopyEvents.UpdateChapter);
    });
  }

  quit(): void {
    this.tell(msgStory.CSStoryQuit);
  }

  startBattle(isBoss = false) {
    return this.ask(msgStory.CSStoryBattleBegin, { isBoss });
  }

  /** Reports a won fight. */
  endBattle() {
    return this.ask(msgStory.CSStoryBattleEnd, undefined, reply => {
      this.mainCopyInfo.moveTo(reply);
      this.mainCopyInfo.passIds = reply.passIds;
      this.dispatchEvent(MainCopyEvents.UpdateChapter);
    });
  }

  claimAward(stageId: number) {
    return this.ask(msgStory.CSStoryClaim, { stageId }, reply => {
      this.mainCopyInfo.claimIds = reply.claimIds;
      this.dispatchEvent(MainCopyEvents.ClamRewards);
      this.dispatchEvent(MainCopyEvents.UpdateChapter);
    });
  }

  // ---- heroes to be caught

  getGrabDict(): GrabDict {
    return this.#records.grabDict;
  }

  updateGrabDict(grabDict: GrabDict): void {
    this.#records.grabDict = grabDict;
    this.dispatchEvent(MainCopyEvents.GrabChange);
  }

  catchHero(npcUid: number) {
    return this.ask(msgStory.CSSceneGrab, { npcUid });
  }

  catchEnd() {
    return this.ask(msgStory.CSSceneGrabEnd, undefined, ({ grabDict }) => this.updateGrabDict(grabDict));
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mainCopyService: MainCopyService;
  }
}
registerService('mainCopyService', MainCopyService, { place: 27 });
