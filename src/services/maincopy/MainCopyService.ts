import { msgStory } from '@/generated/messages';
import { ServiceBase } from '../ServiceBase';
import { registerService } from '../ServiceCenter';

/** The story copy, and the heroes to be caught on its map. */
export class MainCopyService extends ServiceBase {
  readonly #story = this.startRecord(msgStory.CSStoryQuery);
  readonly grab = this.startRecord(msgStory.CSSceneGrabQuery);

  get mainCopyInfo(): msgStory.SCStoryQuery {
    return this.#story.value;
  }
}

declare module '@/services/ServiceCenter' {
  interface Services {
    mainCopyService: MainCopyService;
  }
}
registerService('mainCopyService', MainCopyService, { place: 27 });
