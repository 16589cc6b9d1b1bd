import { DI, DIInjectRegistry, Inject, ObjectFactory, type RegistrationTable } from '@quorvane/corebits';
import { Action, ActionManager, type ActionOptions } from '@quorvane/playrig';
import { director, Scene } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { vi } from 'vitest';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { SceneManagerActionsConfig } from './SceneManagerActionsConfig';
import { SceneManagerDIConfig } from './SceneManagerDIConfig';

type Run = (options: Record<string, unknown>) => unknown;

export interface TestGame {
  stage: TestStage;
  di: DI;
  actions: ActionManager;
  /** The calls to the services and scenes, in order. */
  log: string[];
  /** Scenes that can't be loaded. */
  lostScenes: Set<string>;
  /** What the connection-error window does. */
  connectionWindow: { run: Run };
  /** Lets frames and promises run until the work is done. */
  until<T>(work: Promise<T>): Promise<T>;
}

class StubAction extends Action<ActionOptions & { play: Run }> {
  override async run(): Promise<void> {
    await this.options.play({ ...this.options });
  }
}

/** Opens a game whose services only log their calls, except for those in `table`. */
export function openGame(table: RegistrationTable = {}): TestGame {
  const stage = createStage();
  const log: string[] = [];
  const lostScenes = new Set<string>();
  const connectionWindow: TestGame['connectionWindow'] = { run: () => {} };
  const note = (entry: string) => () => void log.push(entry);
  const action = (run: Run) => DI.instance(StubAction, { play: DI.raw(run) });

  const di: DI = new DI({
    ...SceneManagerDIConfig,
    ActionManager: DI.singleton(ActionManager, DI.cfg('ActionFactory')),
    ActionFactory: DI.closure(
      () =>
        new ObjectFactory(di, {
          ...SceneManagerActionsConfig,
          // Each scene change asks for two ads: by the scene's name, and by `isFirstLoad`.
          [ACTIONS.SHOW_INTERSTITIAL_AD]: action(({ data }) => log.push(`ad ${data}`)),
          [ACTIONS.SHOW_CONNECTION_ERROR_WINDOW]: action((options) => {
            log.push('connection window');
            return connectionWindow.run(options);
          }),
        }),
    ),
    AssetsManager: DI.value(
      new AssetsManager({ defaultResolverKey: '', defaultStrategyKey: '', resolvers: {}, strategies: {} }),
    ),
    FaderManager: DI.value({
      lookFor: () => ({ content: {} }),
      prepare: vi.fn(async () => {}),
      closeCurtain: async () => log.push('curtain closed'),
      untilMinimumTime: async () => log.push('minimum time is over'),
      fadeOut: async () => log.push('curtain open'),
      reset: () => {},
      updateProgress: vi.fn(),
      startFakeProgress: note('fake progress'),
      setCallbackProgress: () => {},
      disableLogo: note('no logo'),
      disableVersion: () => {},
    }),
    GameLoader: DI.value({
      doLoad: async () => log.push('load'),
      lookAhead: { begin: () => {}, isReady: () => false },
    }),
    NeedAgeRating: DI.value({ get: () => true }),
    sdks: DI.value({
      platform: {
        hasLoadingProgress: () => true,
        setLoadingProgress: () => {},
        completeLoading: async () => log.push('platform done'),
      },
      analytics: { event: (name: string, { type }: { type?: string }) => log.push(`${name} ${type}`) },
    }),
    ...table,
  });
  Inject.setRegistry(new DIInjectRegistry(di));
  director.setSceneSource({
    load: async (name) => {
      if (lostScenes.has(name)) throw new Error(`${name} is lost`);
      return () => {
        log.push(`scene ${name}`);
        return new Scene(name);
      };
    },
  });
  return {
    stage,
    di,
    log,
    lostScenes,
    connectionWindow,
    actions: di.create<ActionManager>('ActionManager'),
    async until(work) {
      let isOver = false;
      const end = (): void => {
        isOver = true;
      };
      work.then(end, end);
      for (let frame = 0; !isOver && frame < 2000; frame++) await stage.play(1 / 60);
      if (!isOver) throw new Error(`Still waiting after: ${log.join(', ')}`);
      return work;
    },
  };
}
