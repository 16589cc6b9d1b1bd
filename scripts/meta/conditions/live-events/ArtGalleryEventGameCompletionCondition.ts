import type { DI } from '@quorvane/corebits';
import { MetaCondition } from '../MetaCondition';
import { createEventManager, type EventGame } from '../neighbours';

interface Options {
  di: Pick<DI, 'create'>;
  eventName: string;
}

interface Gallery extends EventGame {
  isLastPainting(): boolean;
  /** For each stage of the present picture, whether its reward has been taken. */
  getRewardsState(): readonly boolean[] | null | undefined;
}

/** The last picture is finished and paid. */
export class ArtGalleryEventGameCompletionCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { di, eventName } = this.options;
    const gallery = createEventManager(di).getEventByName(eventName) as Gallery | null | undefined;
    const stages = gallery?.getRewardsState();
    return Boolean(stages) && gallery!.isLastPainting() && Object.values(stages!).every(Boolean);
  }
}
