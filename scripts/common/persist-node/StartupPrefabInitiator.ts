import { Component, component, instantiate, type Node, type Prefab } from '@quorvane/stage';

/** Puts prefabs under its node as soon as it loads. */
@component('StartupPrefabInitiator', { menu: 'StartupPrefabInitiator' })
export class StartupPrefabInitiator extends Component {
  _startupPrefabs: Prefab[] = [];

  override onLoad(): void {
    for (const prefab of this._startupPrefabs) this._instantiatePrefab(prefab);
  }

  _instantiatePrefab(prefab: Prefab): Node {
    const instance = instantiate(prefab);
    this.node.addChild(instance);
    return instance;
  }
}
