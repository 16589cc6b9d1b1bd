import { Inject } from '@quorvane/corebits';
import { component, director, type Node, type Prefab } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import type { AssetsManagerResource } from '#scripts/assets-manager/AssetsManagerResource';
import { AssetsManagerBundleStrategy } from '#scripts/assets-manager/strategies/AssetsManagerBundleStrategy';
import type { PersistNodePresenter } from './PersistNodePresenter';
import { StartupPrefabInitiator } from './StartupPrefabInitiator';

/** Makes its node outlive the scenes, with everything under it. */
@component('PersistNodeController', { menu: 'PersistNodeController' })
export class PersistNodeController extends StartupPrefabInitiator {
  @Inject('PersistNodePresenter') private readonly presenter!: PersistNodePresenter;
  @Inject('AssetsManager') private readonly assetsManager!: AssetsManager;

  override onLoad(): void {
    director.addPersistentRoot(this.node);
    void this.presenter.setPersistNodeController(this);
    super.onLoad();
  }

  async loadPrefab(options: AssetsManagerResource): Promise<Node> {
    const request = { strategy: AssetsManagerBundleStrategy.KEY, options };
    const prefab = this.assetsManager.hasAsset(request)
      ? this.assetsManager.getAsset<Prefab>(request)
      : await this.assetsManager.loadAsset<Prefab>(request);
    return this._instantiatePrefab(prefab!);
  }
}
