import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';

export interface TrackSessionScenesOpenedOptions extends ActionOptions {
  userSessionStorage: Pick<UserSessionStorage, 'getParam' | 'setParam'>;
  metaHelper: Pick<MetaHelper, 'getLocation'>;
}

const COUNTERS = 'trackSessionScenesCounters';
const LAST = 'lastTrackedScene';

/** Counts how often the player comes into each scene. Scenes run it again and again. */
export class TrackSessionScenesOpened extends Action {
  private readonly options: TrackSessionScenesOpenedOptions;

  constructor(options: TrackSessionScenesOpenedOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { userSessionStorage, metaHelper } = this.options;
    const scene = metaHelper.getLocation();
    const counters = userSessionStorage.getParam<Record<string, number>>(COUNTERS) ?? {};
    if (userSessionStorage.getParam(LAST) !== scene) {
      counters[scene] = (counters[scene] ?? 0) + 1;
      userSessionStorage.setParam(LAST, scene);
    }
    userSessionStorage.setParam(COUNTERS, counters);
  }
}
