import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import { MetaCondition } from '../MetaCondition';
import { getCurrentRoomId } from './currentRoomId';

interface Options {
  sceneFaderContext: Pick<SceneFaderContext, 'sceneIsChanging'>;
  userStorage: Pick<UserStorage, 'getParam'>;
  roomConfigId: number;
}

/** The player is in the room. On the way to another scene he is nowhere. */
export class CurrentRoomCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { sceneFaderContext, userStorage, roomConfigId } = this.options;
    return !sceneFaderContext.sceneIsChanging() && getCurrentRoomId(userStorage) === roomConfigId;
  }
}
