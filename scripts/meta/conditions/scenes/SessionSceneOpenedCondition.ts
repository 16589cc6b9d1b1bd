import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { type Bounds, boundsOf, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds<'counter'> {
  sessionStorage: Pick<UserSessionStorage, 'getParam'>;
  sceneName: string;
}

/** How often the player has come into a scene since the start. */
export class SessionSceneOpenedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { sessionStorage, sceneName } = this.options;
    const counters = sessionStorage.getParam<Record<string, number>>('trackSessionScenesCounters');
    const count = counters?.[sceneName];
    return typeof count === 'number' && isWithin(count, boundsOf('counter', this.options));
  }
}
