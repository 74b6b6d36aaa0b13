import type { msgTitle } from '@/generated/messages';

/** The owned titles, the worn one, and the progress towards others. */
export class TitleInfo {
  /** Title id to the time of its end; 0 for never. */
  titleDict: Record<number, number> = {};
  taskDict: Record<number, msgTitle.TitleTask> = {};
  titleShow: number | undefined;

  parse(reply: msgTitle.SCTitleQuery): void {
    this.titleDict = reply.titleDict;
    this.taskDict = reply.taskDict;
    this.titleShow = reply.titleShow || undefined;
  }

  owns(id: number): boolean {
    return id in this.titleDict;
  }

  deleteTitle(id: number): void {
    delete this.titleDict[id];
  }
}
