import type { StoryChapterDefine, StoryStageDefine } from '@/config/rows/copy';
import type { msgStory } from '@/generated/messages';
import { ServiceCenter } from '../ServiceCenter';

type Place = Pick<msgStory.SCStoryQuery, 'chapterId' | 'idx' | 'killNum' | 'chapterPass'>;

/** Where the player stands in the story. */
export class MainCopyInfo {
  chapterId = 0;
  /** Of the stage in its chapter, from 0. */
  idx = 0;
  /** The fights won in this stage. */
  killNum = 0;
  /** The chapter's last boss has fallen. */
  chapterPass = false;
  passIds: readonly number[] = [];
  claimIds: readonly number[] = [];

  /** The fights still to be won before the boss shows itself; 0 or less once it does. */
  get killsToGo(): number {
    return this.getCurrentStateDefine().cfgData.kill - this.killNum;
  }

  get canFightBoss(): boolean {
    return this.killsToGo <= 0 && !this.chapterPass;
  }

  /** Nothing is left to do in this chapter, and another follows. */
  get leadsOn(): boolean {
    return this.chapterPass && (this.getCurrentChapterDefine()?.cfgData.nest ?? 0) > 0;
  }

  parse(reply: msgStory.SCStoryQuery): this {
    this.moveTo(reply);
    this.passIds = reply.passIds;
    this.claimIds = reply.claimIds;
    return this;
  }

  moveTo({ chapterId, idx, killNum, chapterPass }: Place): void {
    Object.assign(this, { chapterId, idx, killNum, chapterPass });
  }

  /** None while the server hasn't told. */
  getCurrentChapterDefine(): StoryChapterDefine | undefined {
    return ServiceCenter.cfgService.copyContainer.getStoryChapterDefine(this.chapterId);
  }

  /** Throws where the server and the tables disagree. */
  getCurrentStateDefine(): StoryStageDefine {
    const id = this.getCurrentChapterDefine()?.cfgData.stage[this.idx];
    const row = ServiceCenter.cfgService.copyContainer.getStroyStateDefine(id);
    if (row) return row;
    console.error('getCurrentStateDefine', id);
    throw new Error(String(id));
  }
}
