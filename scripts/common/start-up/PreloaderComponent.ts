import { bundles, Component, component, globals, Prefab, reportError, system } from '@quorvane/stage';
import { launchScene, preloadScene } from '#scripts/scene-manager/launchScene';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { showConnectionError } from '#scripts/scene-manager/showConnectionError';
import { service } from '../services';
import { bringUpServices } from './bringUpServices';
import { reportErrors } from './errorReports';

/** Sounds and effects, which outlive the scenes. */
const LOADER_COMPONENTS = {
  type: Prefab,
  isDir: false,
  bundle: 'resources',
  path: 'prefabs/general/loaderComponents',
};

/** In the launch scene: starts the game's services and goes on to the scene that loads the first room. */
@component('preloader')
export class PreloaderComponent extends Component {
  override onLoad(): void {
    globals.startGameTime = Date.now();
    reportErrors(service('userStorage'));
  }

  /** The game can't begin without this, so a failure offers a restart. */
  override async start(): Promise<void> {
    try {
      await this.startUp();
    } catch (error) {
      reportError(error);
      if (await this.#hasWords()) await showConnectionError(service('ActionManager'), service('sdks'));
      // The page has its own message for a lost connection.
      else system.restart(true);
    }
  }

  /** Whether there are texts to show. When the player's language is missing, the default one is loaded. */
  async #hasWords(): Promise<boolean> {
    const languages = service('languageHelper');
    if (!languages.isLocalesLoaded())
      await languages.setLanguage(languages.defaultLanguageLocale).catch(reportError);
    return languages.isLocalesLoaded();
  }

  private async startUp(): Promise<void> {
    // The bundle's index is long, so it is fetched while the services start. If that fails,
    // `requirePrefabInstance` tries again.
    const { bundle, path } = LOADER_COMPONENTS;
    bundles
      .load(bundle)
      .then((resources) => resources.preload(path))
      .catch(() => {});
    await bringUpServices();
    // Nothing in the game changes the speed; testers can store one by hand.
    const speed = Number(service('storage').get('animation-speed') ?? 0);
    if (speed) service('metaHelper').setAnimationSpeed(speed);
    await service('PersistNodePresenter').requirePrefabInstance(LOADER_COMPONENTS);
    await preloadScene(SceneName.Loader, () => {});
    await launchScene(SceneName.Loader);
  }
}
