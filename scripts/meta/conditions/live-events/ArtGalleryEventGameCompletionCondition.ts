import type { DI } from '@quorvane/corebits';
import type { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { MetaCondition } from '../MetaCondition';

interface Options {
  di: Pick<DI, 'create'>;
  eventName: string;
}

/** The last picture is finished and paid. */
export class ArtGalleryEventGameCompletionCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { di, eventName } = this.options;
    const gallery = di
      .create<EventGameManager>('EventGameManager')
      .getEventByName<ArtGalleryEventGame>(eventName);
    const stages = gallery?.getRewardsState();
    return Boolean(stages) && gallery!.isLastPainting() && Object.values(stages!).every(Boolean);
  }
}
