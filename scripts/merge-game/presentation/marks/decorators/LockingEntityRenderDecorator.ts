import type { Node } from '@quorvane/stage';
import { type Entity, UnlockByEntityComponent, type World } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, type PrefabRenderDecoratorOptions } from '@quorvane/tesselix/view';
import type { MergeItemDefinitions } from '../../../../legacy/components/services/MergeItemDefinition';
import { gridOf } from '../../toolkit/boardPlaces';
import { LockingEntityViewComponent } from '../LockingEntityViewComponent';

export interface LockingEntityOptions extends PrefabRenderDecoratorOptions {
  world: World;
  linesConfig: MergeItemDefinitions;
}

/** Shows on an item who is waiting for it. */
export class LockingEntityRenderDecorator extends PrefabRenderDecorator {
  private readonly _world: World;
  private readonly _linesConfig: MergeItemDefinitions;

  constructor({ world, linesConfig, ...options }: LockingEntityOptions) {
    super(options);
    this._world = world;
    this._linesConfig = linesConfig;
  }

  protected override _prepareDecorator(_name: string, node: Node, { type }: Entity): void {
    const waits = (item: Entity): boolean =>
      item.getEnabledComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds.includes(type) === true;
    const waiting = gridOf(this._world)?.filterEntities(waits)[0];
    const view = node.getComponent(LockingEntityViewComponent);
    if (waiting) view?.setIcon(this._linesConfig[waiting.type]?.entityLine ?? '');
    else if (view) node.active = false;
  }
}
