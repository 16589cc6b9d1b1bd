import type { ActionManager } from '@quorvane/playrig';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import type { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { GameHelper } from '#scripts/legacy/components/services/gameHelper';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { TimerHelper } from '#scripts/legacy/components/services/timerHelper';
import type { SceneManagerContext } from '#scripts/scene-manager/SceneManagerContext';
import type { Sdks } from '#scripts/sdks/sdks';
import { StateMachineContext } from '#scripts/utils/state-machine/BaseState';

interface Collaborators {
  actionManager: ActionManager;
  assetsManager: AssetsManager;
  roomMetaHelper: MetaHelper;
  soundManager: { readonly format: string };
  userStorage: UserStorage;
  timerHelper: TimerHelper;
  gameHelper: GameHelper;
  config: typeof config;
  sdks: Pick<Sdks, 'analytics'>;
}

/** What the steps of loading work with. */
export class GameLoaderContext extends StateMachineContext {
  /** The first load since the game was started. */
  isFirstLoad = true;
  readonly actionManager: ActionManager;
  readonly assetsManager: AssetsManager;
  readonly roomMetaHelper: MetaHelper;
  readonly soundManager: { readonly format: string };
  readonly userStorage: UserStorage;
  readonly timerHelper: TimerHelper;
  readonly gameHelper: GameHelper;
  readonly config: typeof config;
  readonly sdks: Pick<Sdks, 'analytics'>;
  private sceneManagerContext: SceneManagerContext | null = null;

  constructor(collaborators: Collaborators) {
    super();
    this.actionManager = collaborators.actionManager;
    this.assetsManager = collaborators.assetsManager;
    this.roomMetaHelper = collaborators.roomMetaHelper;
    this.soundManager = collaborators.soundManager;
    this.userStorage = collaborators.userStorage;
    this.timerHelper = collaborators.timerHelper;
    this.gameHelper = collaborators.gameHelper;
    this.config = collaborators.config;
    this.sdks = collaborators.sdks;
  }

  setSceneManagerContext(context: SceneManagerContext): void {
    this.sceneManagerContext = context;
    this.isFirstLoad = context.loadSceneOptions?.isFirstLoad ?? false;
  }

  /** The change of scene for which everything is loaded. */
  getSceneManagerContext(): SceneManagerContext | null {
    return this.sceneManagerContext;
  }

  /** Loading doesn't wait for the report. */
  asyncEmitAnalyticsEvent(name: string, type: string, onlyFirstLoad = true): void {
    const { isFirstLoad } = this;
    if (onlyFirstLoad && !isFirstLoad) return;
    this.sdks.analytics.event(name, { type, isFirstLoad });
  }

  override reset(): void {
    super.reset();
    this.sceneManagerContext = null;
  }
}
