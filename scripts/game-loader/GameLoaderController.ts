import { EventObject } from '@quorvane/corebits';
import { bundles } from '@quorvane/stage';
import type { SceneManagerContext } from '#scripts/scene-manager/SceneManagerContext';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { StateMachineController } from '#scripts/utils/state-machine/StateMachineController';
import type { GameLoaderContext } from './GameLoaderContext';
import { Prefetcher } from './Prefetcher';
import { INTERFACE_RESOURCES } from './states/InterfaceState';
import { PRECISE_THROW } from './states/PreciseThrowState';
import { isTune, roomSounds } from './states/soundLists';

interface Collaborators {
  context: GameLoaderContext;
  stateMachine: StateMachineController<GameLoaderContext>;
}

/** Loads what the next scene needs, step by step. */
export class GameLoaderController extends EventObject {
  /** Loads ahead while no scene change is under way. */
  readonly lookAhead: Prefetcher;
  private readonly context: GameLoaderContext;
  private readonly stateMachine: StateMachineController<GameLoaderContext>;
  private fetchedRoomId: number | null = null;

  constructor({ context, stateMachine }: Collaborators) {
    super();
    this.context = context;
    this.lookAhead = new Prefetcher(context);
    this.stateMachine = stateMachine;
    stateMachine.start();
  }

  /**
   * Starts to load the latest open room, where the game begins, its sounds and what every scene uses, while
   * services start and the curtain closes. What fails is requested again when its step comes.
   */
  async fetchAhead(): Promise<void> {
    const { roomMetaHelper, soundManager, config } = this.context;
    const roomId = roomMetaHelper.getLastOpenRoom()?.roomId ?? 0;
    if (roomId === this.fetchedRoomId) return;
    this.fetchedRoomId = roomId;
    const resources = await bundles.load('resources');
    const effects = roomSounds(roomId).filter((name) => !isTune(name));
    const sounds = effects.map((name) => resources.preload(`sounds/${soundManager.format}/${name}`));
    const folders = [
      `scenes/${SceneName.Main}`,
      config.merge.itemsViewsPath,
      config.meta.taskIconPath,
      INTERFACE_RESOURCES,
      PRECISE_THROW,
    ];
    const parts = folders.map((folder) => resources.preloadFolder(folder));
    await Promise.allSettled([roomMetaHelper.fetchRoom(roomId), ...parts, ...sounds]);
  }

  async doLoad(sceneManagerContext: SceneManagerContext): Promise<void> {
    this.lookAhead.stop();
    this.context.setSceneManagerContext(sceneManagerContext);
    try {
      await this.stateMachine.next();
    } catch (error) {
      // The next load must begin with the first step.
      await this.stateMachine.recover();
      throw error;
    }
  }
}

declare module '#scripts/common/services' {
  interface Services {
    GameLoader: GameLoaderController;
  }
}
