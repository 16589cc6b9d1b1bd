import { Inject } from '@quorvane/corebits';
import { Component, component, globals, Prefab, reportError } from '@quorvane/stage';
import { launchScene, preloadScene } from '../../scene-manager/launchScene';
import { SceneName } from '../../scene-manager/SceneName';
import { showConnectionError } from '../../scene-manager/showConnectionError';
import type { PersistNodePresenter } from '../persist-node/PersistNodePresenter';
import '../sceneNotes';
import type { MetaHelper } from '../services/MetaHelper';
import { bringUpServices, type StartUpServices } from './bringUpServices';
import { reportErrors } from './errorReports';

const LOADER_COMPONENTS = {
  type: Prefab,
  isDir: false,
  bundle: 'resources',
  path: 'prefabs/general/loaderComponents',
};

/** In the launch scene: brings the game up and goes on to the scene that loads the first room. */
@component('preloader')
export class PreloaderComponent extends Component {
  @Inject('ActionManager') private readonly actionManager!: StartUpServices['ActionManager'];
  @Inject('DeviceInfo') private readonly deviceInfo!: StartUpServices['DeviceInfo'];
  @Inject('AppUpdateManager') private readonly appUpdateManager!: StartUpServices['AppUpdateManager'];
  @Inject('PaymentService') private readonly paymentService!: StartUpServices['PaymentService'];
  @Inject('EventGameManager') private readonly eventGameManager!: StartUpServices['EventGameManager'];
  @Inject('TaskGameManager') private readonly taskGameManager!: StartUpServices['TaskGameManager'];
  @Inject('AnalyticsManager') private readonly analyticsManager!: StartUpServices['AnalyticsManager'];
  @Inject('FaderManager') private readonly faderManager!: StartUpServices['FaderManager'];
  @Inject('PersistNodePresenter') private readonly persistNodePresenter!: PersistNodePresenter;
  @Inject() private readonly sdks!: StartUpServices['sdks'];
  @Inject() private readonly userStorage!: StartUpServices['userStorage'];
  @Inject() private readonly metaHelper!: MetaHelper;
  @Inject() private readonly storage!: { get(key: string): unknown };

  override onLoad(): void {
    globals.startGameTime = Date.now();
    reportErrors(this.userStorage);
  }

  /** Without this the game can't begin, so a failure offers to start anew. */
  override async start(): Promise<void> {
    try {
      await this.startUp();
    } catch (error) {
      reportError(error);
      await showConnectionError(this.actionManager, this.sdks);
    }
  }

  private async startUp(): Promise<void> {
    await bringUpServices({
      ActionManager: this.actionManager,
      DeviceInfo: this.deviceInfo,
      AppUpdateManager: this.appUpdateManager,
      PaymentService: this.paymentService,
      EventGameManager: this.eventGameManager,
      TaskGameManager: this.taskGameManager,
      AnalyticsManager: this.analyticsManager,
      FaderManager: this.faderManager,
      sdks: this.sdks,
      userStorage: this.userStorage,
    });
    const speed = Number(this.storage.get('animation-speed') ?? 0);
    if (speed) this.metaHelper.setAnimationSpeed(speed);
    await this.persistNodePresenter.requirePrefabInstance(LOADER_COMPONENTS);
    await preloadScene(SceneName.Loader, () => {});
    await launchScene(SceneName.Loader);
  }
}
