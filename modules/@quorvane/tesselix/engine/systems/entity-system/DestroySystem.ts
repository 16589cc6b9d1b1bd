import type { Component } from '../../components/Component';
import type { RenderComponent } from '../../components/RenderComponent';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { DestroyRecord } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';

const RENDER: ComponentKey<RenderComponent> = ComponentKeys.render;
const ANIMATION: ComponentKey<Component & { readonly settled: PromiseLike<unknown> }> =
  ComponentKeys.animation;
const STATE_REMOVE: StateKey<DestroyRecord[]> = SystemKeys.RemoveSystem.STATE;

/** Takes the views of entities that left the board away, each after its last animation has settled. */
export class DestroySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<DestroySystem> = SystemKeys.DestroySystem.KEY;
  static readonly STATE_DESTROY: StateKey<DestroyRecord[]> = SystemKeys.DestroySystem.STATE_DESTROY;

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const removed = this._world.getRecords(STATE_REMOVE);
    const destroyed = this._world.getRecords(DestroySystem.STATE_DESTROY);
    for (const entity of new Set([...removed, ...destroyed].map((record) => record.entity))) {
      this._destroyView(entity);
    }
    return false;
  }

  private _destroyView(entity: Entity): void {
    const node = entity.getEnabledComponent(RENDER)?.node;
    if (!node) return;
    const destroy = () => {
      if (node.isValid !== false) node.destroy();
    };
    // A failed animation must not leave its node behind.
    Promise.resolve(entity.getEnabledComponent(ANIMATION)?.settled).then(destroy, destroy);
  }
}
